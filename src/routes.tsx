import type { Extra } from './app/extra';
import { NotFound } from './app/NotFound';
import type { Route } from './app/router';
import { landingPath } from './app/session';
import { routes as studentRoutes } from './sx/routes';
import { routes as teacherRoutes } from './tx/routes';

const PageNotFound = () => <NotFound home="/">Go to the home page</NotFound>;

/** Every address of the client but those of signing in. */
export const createRoutes = (extra: Extra): Route[] => [
  { path: '/', onEnter: (_next, replace) => replace(landingPath(extra.store.getState().openId.user)) },
  ...studentRoutes(extra),
  ...teacherRoutes(extra),
  { path: '/**', name: 'Page Not Found', component: PageNotFound },
];
