import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ErrorKind, type GraphqlError } from '../errors/errorKind';

/** The error kind of what the GraphQL client reports: errors in an answer, or no answer at all. */
export const toGraphqlError = (error: { message: string }): GraphqlError =>
  CombinedGraphQLErrors.is(error)
    ? ErrorKind.GraphqlError(
        error.message,
        error.errors.map(({ message }) => message),
      )
    : ErrorKind.GraphqlError(error.message, undefined, error.message);
