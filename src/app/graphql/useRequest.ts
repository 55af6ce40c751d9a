import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { OperationTypeNode } from 'graphql';
import { useCallback } from 'react';
import { UserContext } from '../session/userContext';
import type { Operation } from './documents';

/**
 * Asks or tells the service once, past the pages' cache: `await save({ params })`. Any error rejects, also one that
 * comes with data: whoever goes on with half an answer would lose the other half.
 */
export function useRequest<T, V>(definition: Operation<T, V>): (variables: V) => Promise<T> {
  const client = useApolloClient();
  const { userId } = UserContext.use();
  return useCallback(
    async (given) => {
      const { document } = definition;
      const asked = {
        variables: given as OperationVariables,
        fetchPolicy: 'no-cache',
        context: { userId }, // several in a row are one user's
      } as const;
      const isQuery = document.definitions.some(
        (each) => 'operation' in each && each.operation === OperationTypeNode.QUERY,
      );
      const { data } = isQuery
        ? await client.query({ query: document, ...asked })
        : await client.mutate({ mutation: document, ...asked });
      return definition.parse(data);
    },
    [client, definition, userId],
  );
}
