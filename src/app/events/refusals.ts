import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { EventRefused } from './eventQueue';

/** Tells the service's "no" from everything that may pass: no network, a restart, a sign-in that ran out. */
export function toRefusal(error: unknown) {
  const isUnauthorised = error instanceof Error && error.message.includes('Unauthorised');
  const isAnswer =
    CombinedGraphQLErrors.is(error) || (ServerError.is(error) && [400, 413, 422].includes(error.statusCode));
  return isAnswer && !isUnauthorised ? new EventRefused(error.message) : error;
}
