import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { defer, finalize, from, of, retry, switchMap, throwError, timeout } from 'rxjs';
import { untilAwake, watchForSleep } from '../../sleep';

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

const silence = () => throwError(() => new TypeError('The service is silent')); // as of a line that broke

/**
 * A network that swallows a question or a change without a word gives no error either: its page would wait for ever. A
 * change may have arrived all the same, and does no harm when it is sent again.
 */
export const giveUpOnSilence = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.SUBSCRIPTION
    ? forward(operation)
    : forward(operation).pipe(timeout({ first: LONGEST_ANSWER, with: silence })),
);

const TRIES_AFTER_SLEEP = 3;

/** Only questions: a change may have arrived. */
export const askAgainAfterSleep = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.QUERY) return forward(operation);
  const sleep = watchForSleep();
  return defer(() => forward(operation)).pipe(
    retry({
      count: TRIES_AFTER_SLEEP,
      delay: (error, tries) => (sleep.hasCutOff(error) ? from(untilAwake(tries)) : throwError(() => error)),
    }),
    finalize(sleep.stop),
  );
});
