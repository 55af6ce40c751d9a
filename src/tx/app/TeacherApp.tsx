import { App, ErrorBoundary, Modal } from '../../app/errors';
import type { RouteProps } from '../../app/router';
import { StudentSession, signOut, UserContext } from '../../app/session';
import { withoutSiteSpinner } from '../../core_styles/siteSpinner';
import { css } from '../../core_styles/style';
import { teacherArea } from '../../core_styles/theme';
import { DocumentTitle } from '../../sx/navigation';
import logo from '../../sx/navigation/pictures/logo.svg';

const frame = css({
  position: 'absolute',
  inset: 0,
  overflow: 'auto',
  background: '#ebf7fb',
  color: '#2a2a2a',
  font: '1rem Roboto, Helvetica, Arial, sans-serif',
});
const bar = css({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 64,
  padding: '0 24px',
  background: '#0288d1',
  color: 'white',
  '& img': { height: 36 },
});
const exit = css({
  marginLeft: 20,
  padding: '8px 18px',
  border: '1px solid white',
  borderRadius: 6,
  background: 'none',
  color: 'white',
  font: 'inherit',
  cursor: 'pointer',
});
const panel = css({
  maxWidth: 880,
  margin: '32px auto',
  padding: 32,
  borderRadius: 6,
  border: '1px solid #a3e0f5',
  background: 'white',
  '& h1': { margin: '0 0 8px', color: '#1e4e83', fontWeight: 400 },
});

function TeacherHome() {
  withoutSiteSpinner.useGlobal();
  const { name, accountName } = UserContext.use();
  return (
    <div className={frame}>
      <header className={bar}>
        <img src={logo} alt="Quorvel" />
        <span>
          {name}
          <button type="button" className={exit} onClick={signOut}>
            Log Out
          </button>
        </span>
      </header>
      <main className={panel}>
        <h1>Welcome, {name}</h1>
        {accountName}
      </main>
    </div>
  );
}

/** The teacher area. Its code loads with its first address. */
export default function TeacherApp({ router }: RouteProps) {
  teacherArea.useGlobal();
  const goHome = () => router.push('/tx/home');
  return (
    <DocumentTitle title="Quorvel">
      <ErrorBoundary onClickHome={goHome}>
        <App>
          <Modal onClickHome={goHome}>
            {() => (
              <StudentSession>
                <DocumentTitle title="Home - Quorvel">
                  <TeacherHome />
                </DocumentTitle>
              </StudentSession>
            )}
          </Modal>
        </App>
      </ErrorBoundary>
    </DocumentTitle>
  );
}
