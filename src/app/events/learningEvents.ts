import type { ApolloClient } from '@apollo/client';
import type { Store } from 'redux';
import { errorReporting } from '../errors';
import { wait } from '../growingPause';
import type { State } from '../store';
import { createEventQueue, type EventQueue, EventRefused, type QueuedEvent } from './eventQueue';
import { eventTime } from './eventTime';
import type { LearningEvents } from './LearningEventsContext';
import { toRefusal } from './refusals';
import { sendTogether, sendXapiMutation } from './sendXapiMutation';
import { unsentEventsOf } from './unsentEvents';
import type { Statement } from './xapiBuilder';

/** Browsers finish requests after their page has gone, up to 64 KiB in all. */
const KEEPALIVE_LIMIT = 60_000;
const bytesOf = (text: string) => new Blob([JSON.stringify(text)]).size; // as it stands in the request

const createDelivery = (client: ApolloClient) => async (event: QueuedEvent) => {
  const { data } = await client
    .mutate({
      mutation: sendXapiMutation.document,
      variables: { event: event.text },
      context: { isQueued: true, fetchOptions: { keepalive: bytesOf(event.text) < KEEPALIVE_LIMIT } },
    })
    .catch((error) => {
      throw toRefusal(error);
    });
  if (!sendXapiMutation.parse(data).sendXapi) throw new EventRefused('The service answered no');
};

/**
 * For a page that may not live to hear an answer: as much as browsers send after its end, in one request. All of it
 * goes on waiting in the queue.
 */
function sendLastWords(client: ApolloClient, waiting: readonly QueuedEvent[]) {
  const texts = waiting.map(({ text }) => text);
  let bytes = bytesOf(texts[0] ?? ''); // the first may be on its way already
  const fitting = texts.filter((text) => {
    bytes += bytesOf(text);
    return bytes < KEEPALIVE_LIMIT;
  });
  if (fitting.length === 0) return;
  const context = { isQueued: true, fetchOptions: { keepalive: true } };
  client.mutate({ ...sendTogether(fitting), context }).catch(() => {});
}

/** The learning events of whoever is signed in; each user's own wait until that user is back. */
export function createLearningEvents(
  store: Store<State>,
  client: ApolloClient,
): LearningEvents & Record<'whenSent' | 'sendBeforeSignOut', (longestWait: number) => Promise<void>> {
  const deliver = createDelivery(client);
  const queues = new Map<string, EventQueue>();
  let current: EventQueue | undefined;
  let userId: string | undefined;

  function openQueue(user: string) {
    const queue = createEventQueue({
      store: unsentEventsOf(user),
      deliver,
      onGivenUp: ({ id }, { message }) => errorReporting.send(`Learning event ${id} refused: ${message}`),
    });
    queues.set(user, queue);
    return queue;
  }

  function followUser() {
    const user = store.getState().openId.user?.profile.sub;
    if (user === userId) return;
    userId = user;
    current?.stop(); // what a page still reports while it closes waits here
    if (!user) return;
    current = queues.get(user) ?? openQueue(user);
    current.run();
  }
  followUser();
  store.subscribe(followUser);
  addEventListener('online', () => userId && current?.run());
  // At the window the event comes last: by then the pages have told what was still being written.
  addEventListener('visibilitychange', () => {
    if (!userId || !current) return;
    if (document.hidden) sendLastWords(client, current.list());
    else current.run(); // another tab may have been closed before it was done
  });

  function queueOfUser() {
    if (!current) throw new Error('A learning event without a user');
    return current;
  }
  const toEvent = (statement: Statement): QueuedEvent => ({
    id: statement.id,
    text: JSON.stringify(statement),
    at: eventTime(),
  });

  /** Tries at once, and settles when the service has everything or the time is up. */
  async function whenSent(longestWait: number) {
    if (!userId) return;
    current?.sendNow();
    await Promise.race([current?.whenEmpty(), wait(longestWait)]);
  }

  return {
    send: async (statement) => queueOfUser().send(toEvent(statement)),
    sendNowOrNever: async (statement) => queueOfUser().sendNowOrNever(toEvent(statement)),
    unsent: () =>
      (current?.list() ?? [])
        .toSorted((one, other) => one.at - other.at) // other tabs' events wait here too
        .map(({ text }) => JSON.parse(text)),
    whenSent,
    /** On a slow line the time may be up too early, and the user may never come back to this browser. */
    async sendBeforeSignOut(longestWait) {
      if (current) sendLastWords(client, current.list());
      await whenSent(longestWait);
    },
  };
}
