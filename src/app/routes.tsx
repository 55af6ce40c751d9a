import { css } from '../core_styles/style';
import type { Extra } from './extra';
import type { Route } from './router';
import { landingPath } from './session';
import { routes as studentRoutes } from './student/routes';
import { routes as teacherRoutes } from './teacher/routes';

const panel = css({ position: 'absolute', inset: 0, padding: 20, background: 'white' });
const PageNotFound = () => <div className={panel}>Page Not Found</div>;

/** Every address of the client but those of signing in. */
export const createRoutes = (extra: Extra): Route[] => [
  { path: '/', onEnter: (_next, replace) => replace(landingPath(extra.store.getState().openId.user)) },
  ...studentRoutes(extra),
  ...teacherRoutes(extra),
  { path: '/home', name: 'Page Not Found', component: PageNotFound },
];
