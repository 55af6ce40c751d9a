/** Hooks that turn the pushes of a subscription into a page's state. */
import type { OperationVariables } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useSubscription as useClientSubscription } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { type ErrorKind, useErrorModal } from '../errors';
import type { Operation } from './documents';
import type { Result } from './result';
import { readAnswer } from './useAnswer';

type ClientError = { message: string };

/**
 * Every push is handled once, also when several arrive before the page draws again. Data that comes with errors counts
 * as data; an end without any push is a failure.
 */
function usePushes<D, S, V>(
  initial: () => S,
  loading: () => S,
  onResult: (data: D) => Result<S, ErrorKind>,
  report: (kind: ErrorKind) => void,
  errorOf: (error?: ClientError) => ErrorKind,
  variables: V,
  definition: Operation<D, V>,
): S {
  const [state, setState] = useState<{ value: S } | null>(null);
  const hasHeard = useRef(false);
  const handle = (data: unknown, error?: ClientError) => {
    hasHeard.current = true;
    if (data == null && error) return report(errorOf(error));
    const answer = readAnswer(definition, data);
    const next = answer.isOk ? onResult(answer.value) : undefined;
    if (next?.isOk) setState({ value: next.value });
    else report(next ? next.error : errorOf(error));
  };
  const { loading: isLoading } = useClientSubscription(definition.document, {
    variables: variables as OperationVariables,
    errorPolicy: 'all',
    onData: ({ data }) => handle(data.data, data.error),
    onError: (error) => handle(CombinedGraphQLErrors.is(error) ? error.data : undefined, error),
    onComplete: () => hasHeard.current || report(errorOf()),
  });
  if (isLoading) hasHeard.current = false; // other variables begin anew
  return state?.value ?? (isLoading ? loading() : initial());
}

export { usePushes as use };

export function useWithError<D, S, V>(
  initial: () => S,
  loading: () => S,
  onResult: (data: D) => Result<S, ErrorKind>,
  errorOf: (error?: ClientError) => ErrorKind,
  variables: V,
  definition: Operation<D, V>,
): S {
  const { onSetError } = useErrorModal();
  return usePushes(initial, loading, onResult, onSetError, errorOf, variables, definition);
}
