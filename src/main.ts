import { takeTokens, toHashRoute } from './app/address';
import { createApp } from './app/createApp';
import { postAnswerToPage } from './app/session/hiddenFrame';
import { restoreUser } from './app/session/restoreUser';
import { createRoutes } from './routes';
import { fetchFirstPages } from './sx/pages/firstPages';

/** Failures that say nothing about our code: the network, a browser without WebGL, a page that was left. */
const sentryIgnoreErrors = [
  'WebGLNotSupported',
  /AbortError/,
  /This browser does not support WebGL/,
  'ResizeObserver loop limit exceeded',
  /Loading chunk \d+ failed/,
  /dynamically imported module/,
];

async function start() {
  const { tokens, rest } = takeTokens(location);
  history.replaceState(null, '', toHashRoute(rest));
  const isFirstSight = !location.hash; // it leads to a home, most often a student's
  if (location.hash.includes('/activit'))
    // its code comes while the sign-in is checked
    import('./activities/lazyActivity').then(({ fetchActivityCode }) => fetchActivityCode());
  // a browser that refuses its storage hears of it where it is to sign in
  if (!location.hash.startsWith('#/auth/'))
    await restoreUser(tokens).catch((error: Error) => console.error(error.message));
  createApp(createRoutes, { sentryIgnoreErrors });
  if (isFirstSight) await fetchFirstPages();
}

// A hidden frame renews the tokens: it loads this page only to hand over its address.
if (location.pathname.startsWith('/auth/silent_callback')) postAnswerToPage();
else start();
