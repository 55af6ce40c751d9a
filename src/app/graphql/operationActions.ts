import { ApolloLink } from '@apollo/client';
import type { Dispatch, UnknownAction } from 'redux';
import { tap } from 'rxjs';

export const GRAPHQL_QUERY_INIT = 'GRAPHQL_QUERY_INIT';
export const GRAPHQL_QUERY_RESULT = 'GRAPHQL_QUERY_RESULT';
export const GRAPHQL_MUTATION_INIT = 'GRAPHQL_MUTATION_INIT';
export const GRAPHQL_MUTATION_RESULT = 'GRAPHQL_MUTATION_RESULT';
export const GRAPHQL_SUBSCRIPTION_INIT = 'GRAPHQL_SUBSCRIPTION_INIT';
export const GRAPHQL_SUBSCRIPTION_RESULT = 'GRAPHQL_SUBSCRIPTION_RESULT';

const actionTypes = {
  query: [GRAPHQL_QUERY_INIT, GRAPHQL_QUERY_RESULT],
  mutation: [GRAPHQL_MUTATION_INIT, GRAPHQL_MUTATION_RESULT],
  subscription: [GRAPHQL_SUBSCRIPTION_INIT, GRAPHQL_SUBSCRIPTION_RESULT],
} as const;

type Described = Pick<ApolloLink.Operation, 'operationName' | 'variables'> & { document: unknown };
/** An answer on its way to the page that asked. Copy what you keep: it may be frozen. */
export type OperationResultAction = Described & { type: string; result: ApolloLink.Result };

const describe = ({ operationName, variables, query }: ApolloLink.Operation): Described => ({
  operationName,
  variables,
  document: query,
});

/** Tells the store of every operation that is sent and of every result that comes back. */
export const createOperationActionLink = (dispatch: Dispatch<UnknownAction>) =>
  new ApolloLink((operation, forward) => {
    const [init, result] = actionTypes[operation.operationType];
    dispatch({ type: init, ...describe(operation) });
    return forward(operation).pipe(
      tap((answer) => dispatch({ type: result, result: answer, ...describe(operation) })),
    );
  });
