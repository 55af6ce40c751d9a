import { type Client, createClient } from 'graphql-ws';
import type { Middleware } from 'redux';
import { BACKEND_URL } from '../../settings';
import { growingPause, wait } from '../growingPause';
import type { State } from '../store/state';

export const tokensOf = ({ openId: { user } }: State) => ({
  accessToken: user?.access_token ?? null,
  idToken: user?.id_token ?? null,
});

const untilOnline = () =>
  new Promise<void>((resolve) => addEventListener('online', () => resolve(), { once: true }));

/** The window tells it when the way for pushes is open again after a break. */
export const SOCKET_IS_BACK = 'socket is back';

/** How often the service is asked whether it still hears, and how long it may take to answer, in milliseconds. */
const ASK_AGAIN = 20_000;
const LONGEST_ANSWER = 10_000;

/**
 * The way for pushes. It connects with the first subscription and comes back by itself after every break, also after one
 * of which nobody told: on a tablet that has slept a dead connection looks open.
 */
export function createSocket(getTokens: () => Record<string, unknown>): Client {
  let patience: ReturnType<typeof setTimeout>;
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
      closed: () => clearTimeout(patience),
      connected: (_socket, _answer, wasRetry) => wasRetry && dispatchEvent(new Event(SOCKET_IS_BACK)),
    },
  });
  return socket;
}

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
