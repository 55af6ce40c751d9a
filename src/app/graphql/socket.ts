import { ApolloLink, CombinedGraphQLErrors } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { type Client, createClient } from 'graphql-ws';
import type { Middleware } from 'redux';
import { retry, tap, throwError, timer } from 'rxjs';
import { BACKEND_URL } from '../../settings';
import { growingPause, wait } from '../growingPause';
import type { State } from '../store/state';

export const tokensOf = ({ openId: { user } }: State) => ({
  accessToken: user?.access_token ?? null,
  idToken: user?.id_token ?? null,
});

const untilOnline = () =>
  new Promise<void>((resolve) => addEventListener('online', () => resolve(), { once: true }));

/**
 * The window tells it when pushes may have been missed: after a break, and now and then for as long as the way stays
 * closed. Some schools' networks let no socket through.
 */
export const PUSHES_MISSED = 'pushes missed';
const tellOfMissedPushes = () => dispatchEvent(new Event(PUSHES_MISSED));
const TELL_AGAIN = 30_000; // milliseconds

/** How often the service is asked whether it still hears, and how long it may take to answer, in milliseconds. */
const ASK_AGAIN = 20_000;
const LONGEST_ANSWER = 10_000;

/**
 * The way for pushes. It connects with the first subscription and comes back by itself after every break, also after one
 * of which nobody told: on a tablet that has slept a dead connection looks open.
 */
export function createSocket(getTokens: () => Record<string, unknown>): Client {
  let patience: ReturnType<typeof setTimeout>;
  let isOpen = false;
  setInterval(() => isOpen || tellOfMissedPushes(), TELL_AGAIN);
  const socket = createClient({
    url: `${BACKEND_URL.replace(/^http/, 'ws')}/subscriptions`,
    connectionParams: getTokens,
    retryAttempts: Number.POSITIVE_INFINITY,
    shouldRetry: () => true,
    retryWait: (tries) => Promise.race([wait(tries === 0 ? 0 : growingPause(tries)), untilOnline()]),
    keepAlive: ASK_AGAIN,
    on: {
      ping(isTheirs) {
        if (!isTheirs) patience = setTimeout(() => socket.terminate(), LONGEST_ANSWER);
      },
      pong: (isTheirs) => isTheirs && clearTimeout(patience),
      closed() {
        isOpen = false;
        clearTimeout(patience);
      },
      connected(_socket, _answer, wasRetry) {
        isOpen = true;
        if (wasRetry) tellOfMissedPushes();
      },
    },
  });
  return socket;
}

/**
 * Some networks' gateways close connections with a code that the socket takes for the last word. Only what the service
 * itself answers is one: all else is asked again.
 */
export const listenAgain = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.SUBSCRIPTION
    ? forward(operation).pipe(
        retry({
          delay: (error, tries) =>
            CombinedGraphQLErrors.is(error)
              ? throwError(() => error)
              : timer(growingPause(tries)).pipe(tap(tellOfMissedPushes)),
        }),
      )
    : forward(operation),
);

/** A connection speaks for the user who opened it: with new tokens, or none, it opens anew. */
export const createSocketMiddleware =
  (socket: Client): Middleware =>
  ({ getState }) =>
  (next) =>
  (action) => {
    const before = tokensOf(getState()).accessToken;
    const result = next(action);
    if (tokensOf(getState()).accessToken !== before) socket.terminate();
    return result;
  };
