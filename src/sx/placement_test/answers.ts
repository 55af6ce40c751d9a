import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { errorReporting } from '../../app/errors';
import { createEventQueue, type EventQueue, EventRefused, toRefusal, unsentEventsOf } from '../../app/events';
import { diagnosticResponse } from './diagnosticDocuments';

/** What the engine view reports of a word. */
export type DiagnosticResult = { id: string; name: string; answers: string | null };

function openQueue(userId: string, client: ApolloClient) {
  const queue = createEventQueue({
    store: unsentEventsOf(`${userId} placement test`),
    async deliver({ text }) {
      const { data } = await client
        .mutate({
          mutation: diagnosticResponse.document,
          variables: JSON.parse(text),
          context: { isQueued: true, fetchOptions: { keepalive: true } }, // the tab may close at once
        })
        .catch((error) => {
          throw toRefusal(error);
        });
      if (!diagnosticResponse.parse(data).diagnosticResponse)
        throw new EventRefused('The service answered no');
    },
    onGivenUp: ({ id }, { message }) => errorReporting.send(`Placement test, word ${id} refused: ${message}`),
  });
  addEventListener('online', queue.sendNow);
  queue.run();
  return queue;
}

/** They go on sending when the student has left the test. */
const queues = new Map<string, EventQueue>();

function queueOf(userId: string, client: ApolloClient) {
  const queue = queues.get(userId) ?? openQueue(userId, client);
  queues.set(userId, queue);
  return queue;
}

/**
 * A student's answers on their way to the service. Each is sent until the service has it; what a closed browser has
 * left goes first on the next visit. `areEarlierSent` says when: only then does the service know what is still to ask.
 */
export function useAnswers(userId: string) {
  const client = useApolloClient();
  const [areEarlierSent, setAreEarlierSent] = useState(false);
  useEffect(() => {
    let isOpen = true;
    queueOf(userId, client)
      .whenEmpty()
      .then(() => isOpen && setAreEarlierSent(true));
    return () => {
      isOpen = false;
    };
  }, [userId, client]);

  /** The view repeats an answer when its word comes again; one that still waits is on its way already. */
  function send(studentDiagnosticId: string, { id, name, answers: response }: DiagnosticResult) {
    const queue = queueOf(userId, client);
    const key = `${studentDiagnosticId} ${id}`;
    if (queue.list().some((waiting) => waiting.id === key)) return;
    const text = JSON.stringify({ studentDiagnosticId, words: [{ id, name, response }] });
    queue.send({ id: key, text, at: Date.now() }).catch(() => {}); // what is given up, the queue reports
  }
  return { areEarlierSent, send };
}
