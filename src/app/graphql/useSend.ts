import type { OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { Operation } from './documents';

/** Sends a mutation whose outcome the page does not wait for. */
export function useSend<V>(definition: Operation<unknown, V>): (variables: V) => void {
  const client = useApolloClient();
  return (variables) => {
    client
      .mutate({ mutation: definition.document, variables: variables as OperationVariables })
      .catch((error: Error) => console.error(`${definition.name}: ${error.message}`));
  };
}
