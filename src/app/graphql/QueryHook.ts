/** Hooks that turn a query into a page's state, and its failure into an error kind on the error page. */
import type { OperationVariables } from '@apollo/client';
import { useQuery as useClientQuery } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';
import { type ErrorKind, type GraphqlError, useErrorModal } from '../errors';
import type { Operation } from './documents';
import { toGraphqlError } from './graphqlErrors';
import { fail, ok, type Result } from './result';

/** The answer, or why there is none; without an error the answer could not be read. */
export type QueryResult<D> = Result<D, GraphqlError | undefined>;
type OnResult<D, S> = (result: QueryResult<D>) => Result<S, ErrorKind>;
type OnData<D, S> = (data: D) => Result<S, ErrorKind>;
type OnError = (error?: GraphqlError) => ErrorKind;
type Report = (kind: ErrorKind) => void;

export type QueryStatus<D> =
  { status: 'skipped' } | { status: 'loading' } | { status: 'done'; result: QueryResult<D> };

/** An answer that is not as its document declares counts as none. */
export function readAnswer<D>(definition: Operation<D>, data: unknown): QueryResult<D> {
  try {
    return ok(definition.parse(data));
  } catch (error) {
    console.error(`${definition.name}: ${(error as Error).message}`);
    return fail(undefined);
  }
}

type ErrorPolicy = 'all' | 'none';

/** Always asks the service. Data that comes with errors counts as data, but for the policy "none". */
export function useQuery<D, V>(
  variables: V,
  skip: boolean,
  definition: Operation<D, V>,
  errorPolicy: ErrorPolicy = 'all',
): QueryStatus<D> {
  const { data, error, loading } = useClientQuery(definition.document, {
    variables: variables as OperationVariables,
    skip,
    fetchPolicy: 'network-only',
    errorPolicy,
  });
  return useMemo(() => {
    if (skip) return { status: 'skipped' };
    if (loading) return { status: 'loading' };
    if (error && !data) return { status: 'done', result: fail(toGraphqlError(error)) };
    const result = readAnswer(definition, data);
    const isBroken = !result.isOk && error;
    return { status: 'done', result: isBroken ? fail(toGraphqlError(error)) : result };
  }, [skip, loading, data, error, definition]);
}

function useAnswer<D, S, V>(
  initial: () => S,
  loading: (previous: S) => S,
  onResult: OnResult<D, S>,
  report: Report,
  variables: V,
  skip: boolean,
  definition: Operation<D, V>,
  errorPolicy?: ErrorPolicy,
): S {
  const [state, setState] = useState(initial);
  const query = useQuery(variables, skip, definition, errorPolicy);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of status counts, not of the callbacks
  useEffect(() => {
    if (query.status === 'skipped') return setState(initial);
    if (query.status === 'loading') return setState(loading);
    const next = onResult(query.result);
    if (next.isOk) setState(() => next.value);
    else report(next.error);
  }, [query]);
  return state;
}

export { useAnswer as use };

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
  return useAnswer(initial, loading, onResult, onSetError, variables, skip, definition);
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
  return useAnswer(initial, loading, byCase(onData, onError), report, variables, skip, definition);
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
