import { useSelector } from 'react-redux';
import { App, ErrorBoundary, Modal } from '../app/errors';
import { LocaleOverride } from '../app/locale';
import { dictToQueryString, type RouteProps } from '../app/router';
import { KeyValueContext, StudentSession } from '../app/session';
import type { State } from '../app/store';
import { studentArea } from '../core_styles/theme';
import { Provider as ExperienceProvider } from './app/ExperienceContext';
import { LockedNotice } from './app/LockedNotice';
import { LockGate } from './app/LockGate';
import {
  type Page,
  pageToBackground,
  pageToLayout,
  pageToUrl,
  pathToPage,
  type Redirect,
  toSegments,
} from './app/page';
import { StudentFrame } from './pages/firstPages';
import type { RouteState } from './pages/host';
import { StudentPage } from './pages/StudentPage';

/** Every address of the student area: its page, what the page may call, and the frame round it. */
export function StudentApp({ router, location }: RouteProps) {
  studentArea.useGlobal();
  const userId = useSelector(({ openId }: State) => openId.user?.profile.sub);
  const page = pathToPage(toSegments(location.pathname));
  /** Who has moved on still sees this page until the next one has loaded: it leads them nowhere any more. */
  const redirect: Redirect = (next, how = 'push') => {
    const isLeft = router.getLocation().pathname !== location.pathname;
    if (how === 'push' || !isLeft) router[how](pageToUrl(next));
  };
  const goHome = () => router.push('/'); // a teacher who tries something out has another home
  const navigation = {
    goBack: router.goBack,
    state: location.query,
    redirectWithState: (next: Page, state: RouteState, how: 'push' | 'replace' = 'push') =>
      router[how](pageToUrl(next) + dictToQueryString(state)),
  };
  return (
    <KeyValueContext.Provider>
      <ErrorBoundary userId={userId} onClickHome={goHome}>
        <App address={location.pathname}>
          <Modal onClickHome={goHome}>
            {() => (
              <StudentSession>
                <LocaleOverride>
                  <ExperienceProvider>
                    <LockGate redirect={redirect} page={page}>
                      {({ lockModalOpen, ...lock }) => (
                        <>
                          <StudentFrame
                            page={page}
                            layout={pageToLayout(page)}
                            background={pageToBackground(page)}
                            redirect={lock.redirect}
                            isPageBlacklisted={lock.isPageBlacklisted}
                          >
                            <StudentPage page={page} {...navigation} {...lock} />
                          </StudentFrame>
                          {lockModalOpen && <LockedNotice onClose={lock.onToggleLocked} />}
                        </>
                      )}
                    </LockGate>
                  </ExperienceProvider>
                </LocaleOverride>
              </StudentSession>
            )}
          </Modal>
        </App>
      </ErrorBoundary>
    </KeyValueContext.Provider>
  );
}
