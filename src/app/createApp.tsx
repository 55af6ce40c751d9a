import { ApolloProvider } from '@apollo/client/react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import type { Middleware } from 'redux';
import { withExtraArgument } from 'redux-thunk';
import { StyleRoot } from '../core_styles/style';
import { ENVIRONMENT, SENTRY_KEY } from '../settings';
import { askForPictures } from './askForPictures';
import { ErrorBoundary, errorReporting } from './errors';
import { keepErrorPictures } from './errors/pictures';
import { LearningEventsContext } from './events/LearningEventsContext';
import { createLearningEvents } from './events/learningEvents';
import type { Extra } from './extra';
import { createGraphqlClient } from './graphql/client';
import { createUnauthorisedLink } from './graphql/links';
import { createSocket, createSocketMiddleware, tokensOf } from './graphql/socket';
import './presses'; // from the first page on
import { createRouter, type Route, Routes, routing } from './router';
import { mirrorSession, openIdLoadUser, openIdUserManager, renewTokens } from './session/openIdUserManager';
import { sessionRoutes } from './session/pages';
import { beforeSignOut, expel } from './session/signOut';
import { configureStore, oidcPrompt, openId, type State } from './store';

type Options = {
  /** Errors that nobody needs to hear of. */
  sentryIgnoreErrors?: (string | RegExp)[];
  disableWebsockets?: boolean;
  serverUri?: string;
};

// Milliseconds that a sign-out and a page's question wait for unsent work.
const LONGEST_FAREWELL = 2000;
const LONGEST_DELAY = 5000;

function getAppElement() {
  const existing = document.getElementById('app');
  if (existing) return existing;
  const element = document.createElement('div');
  element.id = 'app';
  return document.body.appendChild(element);
}

/** Puts the client together and shows it. Called once for each page load. */
export function createApp(
  routes: Route[] | ((extra: Extra) => Route[]),
  { sentryIgnoreErrors, disableWebsockets = false, serverUri }: Options = {},
): Extra {
  if (SENTRY_KEY && ['production', 'staging'].includes(ENVIRONMENT))
    errorReporting.start({ key: SENTRY_KEY, ignoreErrors: sentryIgnoreErrors });

  const extra = {} as Extra; // asynchronous store actions get it before it is filled
  const history = createRouter();
  const socket = disableWebsockets ? undefined : createSocket(() => tokensOf(extra.store.getState()));
  const initialState: State = { routing: {}, openId: { user: null, isLoadingUser: false }, oidcPrompt: {} };
  const { store, injectAsyncReducer } = configureStore(initialState, {
    reducers: { routing, openId, oidcPrompt },
    middlewares: [
      withExtraArgument(extra) as Middleware,
      history.middleware,
      ...(socket ? [createSocketMiddleware(socket)] : []),
    ],
  });
  const graphqlClient = createGraphqlClient({
    store,
    socket,
    serverUri,
    untilSent: () => learningEvents.whenSent(LONGEST_DELAY),
    unauthorisedLink: createUnauthorisedLink({ renew: renewTokens, onRefused: expel }),
  });
  const learningEvents = createLearningEvents(store, graphqlClient);
  Object.assign(extra, {
    history,
    store,
    injectAsyncReducer,
    userManager: openIdUserManager,
    graphqlClient,
    learningEvents,
  });

  history.mirror(store.dispatch);
  mirrorSession(store, openIdUserManager);
  openIdLoadUser(store, openIdUserManager);
  beforeSignOut(history.leave, () => learningEvents.sendBeforeSignOut(LONGEST_FAREWELL));

  const routeList = typeof routes === 'function' ? routes(extra) : routes;
  createRoot(getAppElement()).render(
    <Provider store={store}>
      <ApolloProvider client={graphqlClient}>
        <LearningEventsContext.Provider value={learningEvents}>
          <StyleRoot>
            <ErrorBoundary onClickHome={() => history.push('/')}>
              <Routes router={history} routes={[...sessionRoutes, ...routeList]} />
            </ErrorBoundary>
          </StyleRoot>
        </LearningEventsContext.Provider>
      </ApolloProvider>
    </Provider>,
  );
  askForPictures();
  setTimeout(keepErrorPictures, 10_000); // once the page has what it needs, on a slow line too
  return extra;
}
