import { type ApolloClient, CombinedGraphQLErrors, ServerError } from '@apollo/client';
import type { Store } from 'redux';
import { errorReporting } from '../errors';
import { wait } from '../growingPause';
import type { State } from '../store';
import { createEventQueue, type EventQueue, EventRefused, type QueuedEvent } from './eventQueue';
import type { LearningEvents } from './LearningEventsContext';
import { sendXapiMutation } from './sendXapiMutation';

/** Browsers finish a request after its page has gone, up to 64 KiB; packed as text, an event grows up to fourfold. */
const KEEPALIVE_LIMIT = 15_000;

/** Tells the service's "no" from everything that may pass: no network, a restart, a sign-in that ran out. */
function toRefusal(error: unknown) {
  const isUnauthorised = error instanceof Error && error.message.includes('Unauthorised');
  const isAnswer =
    CombinedGraphQLErrors.is(error) || (ServerError.is(error) && [400, 413, 422].includes(error.statusCode));
  return isAnswer && !isUnauthorised ? new EventRefused(error.message) : error;
}

const createDelivery = (client: ApolloClient) => async (event: QueuedEvent) => {
  const { data } = await client
    .mutate({
      mutation: sendXapiMutation.document,
      variables: { event: event.text },
      context: { fetchOptions: { keepalive: event.text.length < KEEPALIVE_LIMIT } },
    })
    .catch((error) => {
      throw toRefusal(error);
    });
  if (!sendXapiMutation.parse(data).sendXapi) throw new EventRefused('The service answered no');
};

/** The learning events of whoever is signed in; each user's own wait until that user is back. */
export function createLearningEvents(
  store: Store<State>,
  client: ApolloClient,
): LearningEvents & { whenSent(longestWait: number): Promise<void> } {
  const deliver = createDelivery(client);
  const queues = new Map<string, EventQueue>();
  let current: EventQueue | undefined;
  let userId: string | undefined;

  function openQueue(user: string) {
    const queue = createEventQueue({
      userId: user,
      deliver,
      storage: sessionStorage,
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

  return {
    async send(statement) {
      if (!current) throw new Error('A learning event without a user');
      await current.send({ id: statement.id, text: JSON.stringify(statement) });
    },
    /** Tries at once, and settles when the service has everything or the time is up. */
    async whenSent(longestWait) {
      if (!userId) return;
      current?.run();
      await Promise.race([current?.whenEmpty(), wait(longestWait)]);
    },
  };
}
