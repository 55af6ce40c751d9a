import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useErrorModal } from '../errors';
import type { Operation } from './documents';
import { toGraphqlError } from './graphqlErrors';
import { readAnswer } from './QueryHook';

type LiveQuery<D, P, V> = {
  query: Operation<D, V>;
  pushes: Operation<P, V>;
  /** What a push makes of the answer. */
  merge: (data: D, push: P) => D;
};

/**
 * The answer to a query, kept up to date by pushes; undefined until it is there. `refresh` asks again and lets the old
 * answer stand meanwhile, also when no new one comes. Without a user nothing is asked.
 */
export function useLiveQuery<D, P, V extends { userId: string }>(live: LiveQuery<D, P, V>, variables: V) {
  const client = useApolloClient();
  const { onSetError } = useErrorModal();
  const [data, setData] = useState<D>();
  const asked = useRef({ live, variables });
  const { userId } = variables;

  const ask = useCallback(async () => {
    const { live, variables } = asked.current;
    const answer = await client.query({
      query: live.query.document,
      variables: variables as OperationVariables,
      fetchPolicy: 'network-only',
    });
    setData(live.query.parse(answer.data));
  }, [client]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page asks for one thing, once for each user
  useEffect(() => {
    if (!userId) return;
    asked.current = { live, variables };
    const pushed = client
      .subscribe({ query: live.pushes.document, variables: variables as OperationVariables })
      .subscribe({
        next({ data }) {
          const push = data ? readAnswer(live.pushes, data) : undefined;
          if (push?.isOk) setData((known) => known && live.merge(known, push.value));
        },
        error: console.warn, // the page shows what it has
      });
    ask().catch((error) => onSetError(toGraphqlError(error)));
    return () => pushed.unsubscribe();
  }, [userId]);

  const refresh = useCallback(() => void ask().catch(console.warn), [ask]);
  return { data, refresh };
}
