import type { ApolloClient } from '@apollo/client';
import type { Reducer, Store } from 'redux';
import type { LearningEvents } from './events';
import type { Router } from './router';
import type { UserManager } from './session/userManager';
import type { State } from './store/state';

/** What the running client is made of, for route lists and asynchronous store actions. */
export type Extra = {
  history: Router;
  store: Store<State>;
  userManager: UserManager;
  injectAsyncReducer(name: string, reducer: Reducer): void;
  graphqlClient: ApolloClient;
  learningEvents: LearningEvents;
};
