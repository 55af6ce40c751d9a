import { ThemeProvider } from '@mui/material/styles';
import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { type ReactNode, useEffect } from 'react';
import { FeatureFlags } from '../../app/features';
import { LocaleOverride } from '../../app/locale';
import { useLocation, useRouter } from '../../app/router';
import { openIdUserManager, UserContext } from '../../app/session';
import { ChatWidget, ProductTour } from '../../app/widgets';
import { withoutSiteSpinner } from '../../core_styles/siteSpinner';
import { css } from '../../core_styles/style';
import { classicUrl, type TeacherPage } from '../app/teacherPage';
import { StudentAssignmentsProvider } from '../assignments/StudentAssignmentsProvider';
import { BARS_HEIGHT, theme, UPRIGHT } from '../theme';
import { placeOf } from './navigation';
import { TeacherHeader } from './TeacherHeader';
import { useScrollPlace } from './useScrollPlace';

const main = css({
  minHeight: '100vh',
  padding: `${BARS_HEIGHT + 30}px 30px 30px`,
  background: 'white',
  [UPRIGHT]: { padding: `${BARS_HEIGHT + 20}px 20px 20px` },
});

/** The classic web application ends the session; here nothing of the user stays. */
async function handleLogout() {
  ChatWidget.shutdown();
  await openIdUserManager.storeUser(null);
  window.location.assign(classicUrl('/logout'));
}

/** A parent has no home page in this area. Back leads to where the parent came from, not here. */
function ToParentArea() {
  useEffect(() => window.location.replace(classicUrl('/parent_admin/')), []);
  return null;
}

/** The frame round every page of the area. */
export function TeacherLayout({ page, children }: { page: TeacherPage; children: ReactNode }) {
  withoutSiteSpinner.useGlobal();
  const { name, userId, accountName, classicUserId = '' } = UserContext.use();
  const { pathname } = useLocation();
  const router = useRouter();
  useScrollPlace(pathname);
  const hasFlag = FeatureFlags.use();

  useEffect(() => {
    ProductTour.identify(classicUserId);
    ChatWidget.boot(classicUserId);
  }, [classicUserId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new path is a new view
  useEffect(() => ProductTour.page(), [pathname]);

  if (hasFlag('IsParent') && placeOf(page)[0] === 'Home') return <ToParentArea />;
  return (
    <ThemeProvider theme={theme}>
      <LocalizationProvider dateAdapter={AdapterLuxon} adapterLocale="en-GB">
        <LocaleOverride>
          <div className="TeacherArea">
            <TeacherHeader
              page={page}
              userName={name}
              schoolName={accountName}
              onLogOut={() => router.leave(handleLogout)}
            />
            <main className={main}>
              <StudentAssignmentsProvider teacherId={userId}>{children}</StudentAssignmentsProvider>
            </main>
          </div>
        </LocaleOverride>
      </LocalizationProvider>
    </ThemeProvider>
  );
}
