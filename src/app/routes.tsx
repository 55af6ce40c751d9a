import { css } from '../core_styles/style';
import type { Extra } from './extra';
import type { Route } from './router';
import { landingPath, StudentSession, signOut, UserContext } from './session';

const panel = css({ position: 'absolute', inset: 0, padding: 20, background: 'white' });

function Hello() {
  const { name } = UserContext.use();
  return (
    <div className={panel}>
      <h1>{name}</h1>
      <button type="button" onClick={signOut}>
        Exit
      </button>
    </div>
  );
}
const Home = () => (
  <StudentSession>
    <Hello />
  </StudentSession>
);

const PageNotFound = () => <div className={panel}>Page Not Found</div>;

/** Every address of the client but those of signing in. */
export const createRoutes = ({ store }: Extra): Route[] => [
  { path: '/', onEnter: (_next, replace) => replace(landingPath(store.getState().openId.user)) },
  { path: '/sx/**', component: Home },
  { path: '/tx/**', component: Home },
  { path: '/home', name: 'Page Not Found', component: PageNotFound },
];
