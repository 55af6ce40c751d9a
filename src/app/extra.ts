import type { ApolloClient } from '@apollo/client';
import type { Reducer, Store, UnknownAction } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { LearningEvents } from './events/LearningEventsContext';
import type { Router } from './router';
import type { UserManager } from './session/userManager';
import type { State } from './store/state';

/** Dispatches asynchronous store actions too, and gives back what they return. */
export type AppDispatch = ThunkDispatch<State, Extra, UnknownAction>;
export type AsyncAction<Result> = ThunkAction<Result, State, Extra, UnknownAction>;

/** What the running client is made of, for route lists and asynchronous store actions. */
export type Extra = {
  history: Router;
  store: Store<State> & { dispatch: AppDispatch };
  userManager: UserManager;
  injectAsyncReducer(name: string, reducer: Reducer): void;
  graphqlClient: ApolloClient;
  learningEvents: LearningEvents;
};
