import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { ErrorKind } from '../errors';
import type { Operation } from './documents';
import { readAnswer, useAnswer } from './useAnswer';

type LiveQuery<D, P, V> = {
  query: Operation<D, V>;
  pushes: Operation<P, V>;
  /** What a push makes of the answer. */
  merge: (data: D, push: P) => D;
};

/** The answer to a query, kept up to date by pushes until `again` brings a newer one. Without a user nothing is asked. */
export function useLiveQuery<D, P, V extends { userId: string }>(live: LiveQuery<D, P, V>, variables: V) {
  const client = useApolloClient();
  const { userId } = variables;
  const { data, again } = useAnswer(live.query, userId ? variables : undefined, {
    errorKind: (error) => error ?? ErrorKind.UnknownError,
    isWhole: true,
  });
  const newest = useRef(data);
  newest.current = data;
  const [pushed, setPushed] = useState<{ push: P; onto: D | undefined }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page listens to one thing, for each user
  useEffect(() => {
    if (!userId) return;
    const pushes = client.subscribe({
      query: live.pushes.document,
      variables: variables as OperationVariables,
    });
    const listening = pushes.subscribe({
      next({ data }) {
        const push = data ? readAnswer(live.pushes, data) : undefined;
        if (push?.isOk) setPushed({ push: push.value, onto: newest.current });
      },
      error: console.warn, // the page shows what it has
    });
    return () => listening.unsubscribe();
  }, [userId]);

  return { data: data && pushed?.onto === data ? live.merge(data, pushed.push) : data, again };
}
