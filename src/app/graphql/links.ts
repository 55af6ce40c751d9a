import { ApolloLink, ServerError } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { defer, finalize, from, of, retry, switchMap, throwError, timeout } from 'rxjs';
import { TRIES, untilAwake, watchForSleep } from '../../sleep';

const isUnauthorised = ({ errors }: ApolloLink.Result) =>
  errors?.some(({ message }) => message.includes('Unauthorised')) ?? false;

type SignIn = {
  /** Answers whether there are new tokens; fails when the identity host cannot be reached. */
  renew(): Promise<boolean>;
  onRefused(): void;
};

/** Tokens may run out while a laptop sleeps: renews them and asks again, before it gives the user up. */
export const createUnauthorisedLink = ({ renew, onRefused }: SignIn) =>
  new ApolloLink((operation, forward) => {
    const giveUp = (result: ApolloLink.Result) => {
      if (isUnauthorised(result)) onRefused();
      return result;
    };
    return forward(operation).pipe(
      switchMap((result) => {
        if (!isUnauthorised(result)) return of(result);
        return from(renew()).pipe(
          switchMap((isRenewed) => (isRenewed ? forward(operation) : of(result))),
          switchMap((last) => of(giveUp(last))),
        );
      }),
    );
  });

type Variables = Record<string, unknown>;
const isRecord = (value: unknown): value is Variables =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lists stay as they are, nulls inside them too. */
const withoutNulls = (variables: Variables): Variables =>
  Object.fromEntries(
    Object.entries(variables)
      .filter(([, value]) => value !== null)
      .map(([name, value]) => [name, isRecord(value) ? withoutNulls(value) : value]),
  );

/** The service takes a null in a mutation for a value. */
export const cleanMutationVariables = new ApolloLink((operation, forward) => {
  if (operation.operationType === OperationTypeNode.MUTATION)
    operation.variables = withoutNulls(operation.variables);
  return forward(operation);
});

/** A page asks only after the service has heard what the student did, or it would show the state of before. */
export const createQueriesWait = (untilSent: () => Promise<void>) =>
  new ApolloLink((operation, forward) =>
    operation.operationType === OperationTypeNode.QUERY
      ? from(untilSent()).pipe(switchMap(() => forward(operation)))
      : forward(operation),
  );

const LONGEST_ANSWER = 60_000; // milliseconds, for the slowest lines

const silence = new TypeError('The service is silent'); // as of a line that broke

/**
 * A network that swallows a question or a change without a word gives no error either: its page would wait for ever. A
 * change may have arrived all the same, and does no harm when it is sent again.
 */
export const giveUpOnSilence = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.SUBSCRIPTION
    ? forward(operation)
    : forward(operation).pipe(timeout({ first: LONGEST_ANSWER, with: () => throwError(() => silence) })),
);

/** Nothing was heard of the service itself: the line broke, or a proxy answered in its place. */
const isUnheard = (error: unknown) =>
  error instanceof TypeError ||
  (error instanceof DOMException && error.name === 'AbortError') || // how Firefox calls half an answer
  (ServerError.is(error) && error.statusCode >= 500);

/**
 * On a busy line a request fails now and then, and the next one works. Silence has taken long enough; only after a sleep
 * it says nothing. By then a change may be an old one, and is left to the user. What waits in a queue is sent again there.
 */
export const askAgain = new ApolloLink((operation, forward) => {
  const { isQueued } = operation.getContext();
  if (isQueued || operation.operationType === OperationTypeNode.SUBSCRIPTION) return forward(operation);
  const sleep = watchForSleep();
  const isWorthIt = (error: unknown) =>
    isUnheard(error) &&
    (sleep.hasSlept() ? operation.operationType === OperationTypeNode.QUERY : error !== silence);
  /** Looked at before the pause and after it: a page may sleep there, too. */
  const check = (error: unknown) => (isWorthIt(error) ? of(error) : throwError(() => error));
  return defer(() => forward(operation)).pipe(
    retry({
      count: TRIES - 1,
      delay: (error, tries) =>
        check(error).pipe(
          switchMap(() => untilAwake(tries)),
          switchMap(() => check(error)),
        ),
    }),
    finalize(sleep.stop),
  );
});
