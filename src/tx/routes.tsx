import type { Extra } from '../app/extra';
import { NotFound } from '../app/NotFound';
import type { Route } from '../app/router';
import { landingPath } from '../app/session';
import type { Profile } from '../app/user';

const Page404 = () => <NotFound home="/tx/home">Back to the home page</NotFound>;
export const noMatchRoute: Route = { path: '*', component: Page404, name: 'Page Not Found' };

const mayEnter = ({ user_type, roles = [] }: Profile) =>
  user_type === 'teacher' || roles.includes('parent') || roles.includes('admin');

const getComponent = async () => (await import('./TeacherApp')).default;

/** Every address of the teacher's area. */
export function routes({ store }: Pick<Extra, 'store'>): Route[] {
  /** A courtesy to a child who took a wrong turn; the service itself refuses them what is the teachers'. */
  const sendStudentsHome: Route['onEnter'] = (_next, replace) => {
    const { user } = store.getState().openId;
    if (user && !mayEnter(user.profile)) replace(landingPath(user));
  };
  return [
    { path: '/tx/*', getComponent, onEnter: sendStudentsHome },
    { path: '/tx/**/*', getComponent, onEnter: sendStudentsHome },
    {
      path: '/tx',
      indexRoute: {
        onEnter: (next, replace) => replace(`/tx/home${next.location.search || window.location.search}`),
      },
      childRoutes: [noMatchRoute],
    },
  ];
}
