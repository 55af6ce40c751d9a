import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { App, ErrorBoundary, Modal } from '../app/errors';
import { DocumentTitle } from '../app/page_frame';
import type { RouteProps } from '../app/router';
import { StudentSession } from '../app/session';
import type { State } from '../app/store';
import { teacherArea } from '../core_styles/theme';
import { pageToUrl, pathToPage } from './app/teacherPage';
import { ErrorModalContent } from './frame/ErrorModalContent';
import { TeacherLayout } from './frame/TeacherLayout';
import { useTabletWidth } from './frame/useTabletWidth';
import { PageRouter } from './pages';
import { areaStyle } from './theme';

/** The teacher area. Its code loads with its first address. */
export default function TeacherApp({ router, location: { pathname } }: RouteProps) {
  teacherArea.useGlobal();
  areaStyle.useGlobal();
  useTabletWidth();
  const page = useMemo(() => pathToPage(pathname), [pathname]);
  const userId = useSelector(({ openId }: State) => openId.user?.profile.sub);
  const goHome = () => router.push(pageToUrl({ name: 'Home' }));
  return (
    <DocumentTitle title="Quorvel">
      <ErrorBoundary userId={userId} errorModal={ErrorModalContent} onClickHome={goHome}>
        <App address={pathname}>
          <Modal errorModal={ErrorModalContent} onClickHome={goHome}>
            {() => (
              <StudentSession>
                <TeacherLayout page={page}>
                  <PageRouter page={page} />
                </TeacherLayout>
              </StudentSession>
            )}
          </Modal>
        </App>
      </ErrorBoundary>
    </DocumentTitle>
  );
}
