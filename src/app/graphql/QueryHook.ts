/**
 * A query as a page's state, with arguments in a row. `useAnswer` does the same with names for them, and is what pages
 * call.
 */
import { useEffect, useState } from 'react';
import { type ErrorKind, type GraphqlError, useErrorModal } from '../errors';
import type { Operation } from './documents';
import { fail, type Result } from './result';
import { useResult } from './useAnswer';

type OnResult<D, S> = (result: Result<D, GraphqlError | undefined>) => Result<S, ErrorKind>;
type OnData<D, S> = (data: D) => Result<S, ErrorKind>;
type OnError = (error?: GraphqlError) => ErrorKind;

function useQueryState<D, S, V>(
  initial: () => S,
  loading: (previous: S) => S,
  onResult: OnResult<D, S>,
  report: (kind: ErrorKind) => void,
  variables: V,
  skip: boolean,
  definition: Operation<D, V>,
): S {
  const [state, setState] = useState(initial);
  const { result } = useResult(definition, skip ? undefined : variables);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer counts, not the callbacks
  useEffect(() => {
    if (!result) return setState(skip ? initial : loading);
    const next = onResult(result);
    if (next.isOk) setState(() => next.value);
    else report(next.error);
  }, [result, skip]);
  return state;
}

export { useQueryState as use };

const byCase =
  <D, S>(onData: OnData<D, S>, onError: OnError): OnResult<D, S> =>
  (result) =>
    result.isOk ? onData(result.value) : fail(onError(result.error));

export function useSkippableWithErrorModal<D, S, V>(
  initial: () => S,
  loading: (previous: S) => S,
  onResult: OnResult<D, S>,
  variables: V,
  skip: boolean,
  definition: Operation<D, V>,
): S {
  const { onSetError } = useErrorModal();
  return useQueryState(initial, loading, onResult, onSetError, variables, skip, definition);
}

export const useWithErrorModal = <D, S, V>(
  initial: () => S,
  loading: (previous: S) => S,
  onResult: OnResult<D, S>,
  variables: V,
  definition: Operation<D, V>,
): S => useSkippableWithErrorModal(initial, loading, onResult, variables, false, definition);

export const useSkippableWithError = <D, S, V>(
  initial: () => S,
  loading: (previous: S) => S,
  onData: OnData<D, S>,
  onError: OnError,
  variables: V,
  skip: boolean,
  definition: Operation<D, V>,
): S => useSkippableWithErrorModal(initial, loading, byCase(onData, onError), variables, skip, definition);

export const useWithError = <D, S, V>(
  initial: () => S,
  loading: (previous: S) => S,
  onData: OnData<D, S>,
  onError: OnError,
  variables: V,
  definition: Operation<D, V>,
): S => useSkippableWithError(initial, loading, onData, onError, variables, false, definition);

export function useSkippableWithErrorMessage<D, S, V>(
  modalMessage: string | undefined,
  logText: string | undefined,
  initial: () => S,
  loading: (previous: S) => S,
  onData: OnData<D, S>,
  onError: OnError,
  variables: V,
  skip: boolean,
  definition: Operation<D, V>,
): S {
  const { onSetErrorWithMessage } = useErrorModal();
  const report = (kind: ErrorKind) => onSetErrorWithMessage(modalMessage, logText, kind);
  return useQueryState(initial, loading, byCase(onData, onError), report, variables, skip, definition);
}

export const useWithErrorMessage = <D, S, V>(
  modalMessage: string | undefined,
  logText: string | undefined,
  initial: () => S,
  loading: (previous: S) => S,
  onData: OnData<D, S>,
  onError: OnError,
  variables: V,
  definition: Operation<D, V>,
): S =>
  useSkippableWithErrorMessage(
    modalMessage,
    logText,
    initial,
    loading,
    onData,
    onError,
    variables,
    false,
    definition,
  );
