import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { OperationTypeNode } from 'graphql';
import { useCallback, useEffect, useState } from 'react';
import type { Operation } from './documents';

/**
 * Asks or tells the service once, past the pages' cache: `await save({ params })`. Any error rejects, also one that
 * comes with data: whoever goes on with half an answer would lose the other half.
 */
export function useRequest<T, V>(definition: Operation<T, V>): (variables: V) => Promise<T> {
  const client = useApolloClient();
  return useCallback(
    async (given) => {
      const { document } = definition;
      const variables = given as OperationVariables;
      const isQuery = document.definitions.some(
        (each) => 'operation' in each && each.operation === OperationTypeNode.QUERY,
      );
      const { data } = isQuery
        ? await client.query({ query: document, variables, fetchPolicy: 'no-cache' })
        : await client.mutate({ mutation: document, variables, fetchPolicy: 'no-cache' });
      return definition.parse(data);
    },
    [client, definition],
  );
}

export type Newest<T> = {
  /** The last good answer; it stays while a newer one is on its way, and when that fails. */
  data?: T;
  isLoading: boolean;
  error?: Error;
  /** Asks once more. */
  again: () => void;
};

/** Asks whenever the variables change; without any it asks nothing. Answers that come too late do not count. */
export function useNewest<T, V>(definition: Operation<T, V>, variables?: V): Newest<T> {
  const request = useRequest(definition);
  const [round, setRound] = useState(0);
  const [answer, setAnswer] = useState<{ to?: string; data?: T; error?: Error }>({});
  const asked = variables && JSON.stringify([round, variables]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text stands for the variables
  useEffect(() => {
    if (variables === undefined) return;
    let isNewest = true;
    request(variables).then(
      (data) => isNewest && setAnswer({ to: asked, data }),
      (error: Error) => {
        console.error(`${definition.name}: ${error.message}`);
        if (isNewest) setAnswer(({ data }) => ({ to: asked, data, error }));
      },
    );
    return () => {
      isNewest = false;
    };
  }, [asked, request]);
  const isLoading = asked !== undefined && answer.to !== asked;
  return {
    data: answer.data,
    isLoading,
    error: isLoading ? undefined : answer.error,
    again: () => setRound((before) => before + 1),
  };
}
