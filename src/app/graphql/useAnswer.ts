import type { OperationVariables } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { type ErrorKind, type GraphqlError, useErrorModal } from '../errors';
import type { Operation } from './documents';
import { toGraphqlError } from './graphqlErrors';
import { type Failed, fail, ok, type Result } from './result';

/** An answer that is not as its document declares counts as none. */
export function readAnswer<D>(definition: Operation<D>, data: unknown): Result<D, GraphqlError | undefined> {
  try {
    return ok(definition.parse(data));
  } catch (error) {
    console.error(`${definition.name}: ${(error as Error).message}`);
    return fail(undefined);
  }
}

type Source = {
  /** Takes an answer from before if there is one: for what changes seldom and is asked on many pages. */
  isCached?: boolean;
  /** Takes no answer with errors beside it: whoever edits half a record would lose the other half. */
  isWhole?: boolean;
};
const policyOf = ({ isCached, isWhole }: Source) => {
  if (isCached) return 'cache-first';
  return isWhole ? 'no-cache' : 'network-only';
};

/** Whoever asks once more knows of a change, which an answer on its way may have missed: the next one counts. */
function useAgain(refetch: () => Promise<unknown>, isLoading: boolean, skip: boolean) {
  const now = useRef({ isLoading, skip, isOutdated: false });
  Object.assign(now.current, { isLoading, skip });
  const again = useCallback(() => {
    if (now.current.isLoading) now.current.isOutdated = true;
    else if (!now.current.skip) refetch().catch(() => {});
  }, [refetch]);
  useEffect(() => {
    if (isLoading || !now.current.isOutdated) return;
    now.current.isOutdated = false;
    again();
  }, [isLoading, again]);
  return again;
}

/** The service's answer itself; nothing while it is on its way. Without variables nothing is asked. */
function useResult<D, V>(definition: Operation<D, V>, variables: V | undefined, source: Source = {}) {
  const skip = variables === undefined;
  const { data, error, loading, refetch } = useQuery(definition.document, {
    variables: variables as OperationVariables,
    skip,
    fetchPolicy: policyOf(source),
    errorPolicy: source.isWhole ? 'none' : 'all',
    notifyOnNetworkStatusChange: true,
    context: { queryDeduplication: Boolean(source.isCached) }, // else `again` may be given the answer of before
  });
  const hasAnswer = !skip && Boolean(data ?? error ?? !loading);
  const result = useMemo(() => {
    if (!hasAnswer) return undefined;
    const fault = error && toGraphqlError(error);
    if (fault && (!data || source.isWhole)) return fail(fault);
    const answer = readAnswer(definition, data);
    return answer.isOk ? answer : fail(fault);
  }, [hasAnswer, data, error, definition, source.isWhole]);

  const isLoading = !skip && loading;
  return { result, isLoading, again: useAgain(refetch, isLoading, skip) };
}

type Settings<D, S> = Source & {
  /** What the page makes of the data. What is of no use to it fails with the error page to show. */
  read?: (data: D) => S | Failed<ErrorKind>;
  /** The error page that shows when there is no answer at all. Without it, whoever asks says what went wrong. */
  errorKind?: ErrorKind | ((error?: GraphqlError) => ErrorKind);
  /** In place of the error page. */
  onFailed?: (kind: ErrorKind) => void;
  /** Keeps what was there until the answer to other variables comes. */
  keepsLast?: boolean;
};

export type Answer<S> = {
  /** Nothing until the first answer. A good one stays while a newer one is on its way, and when that fails. */
  data?: S;
  isLoading: boolean;
  error?: { message: string };
  /** Asks once more. */
  again: () => void;
};

const uselessAnswer = { message: 'No data' };

const isFailed = (value: unknown): value is Failed<ErrorKind> =>
  typeof value === 'object' && value !== null && 'isOk' in value && value.isOk === false;

/**
 * What a page needs to know from the service, asked again whenever the variables change.
 *
 *   const { data: books } = useAnswer(booksQuery, { locale }, { errorKind: ErrorKind.LibraryError });
 */
export function useAnswer<D, V, S = D>(
  definition: Operation<D, V>,
  variables: V | undefined,
  { read, errorKind, onFailed, keepsLast = false, ...source }: Settings<D, S> = {},
): Answer<S> {
  const { onSetError } = useErrorModal();
  const { result, isLoading, again } = useResult(definition, variables, source);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer is read once, when it comes
  const answer = useMemo((): Result<S, ErrorKind | undefined> | undefined => {
    if (!result) return undefined;
    if (!result.isOk) return fail(typeof errorKind === 'function' ? errorKind(result.error) : errorKind);
    const value = read ? read(result.value) : (result.value as unknown as S);
    return isFailed(value) ? value : ok(value);
  }, [result]);
  const failure = answer?.isOk === false ? answer : undefined;

  const asked = JSON.stringify(variables);
  const last = useRef<{ to?: string; data?: S }>({});
  if (answer?.isOk) last.current = { to: asked, data: answer.value };
  const isAnswered = asked !== undefined && last.current.to === asked;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each failure is told once
  useEffect(() => {
    // the first kind has the number 0
    if (failure?.error !== undefined && !isAnswered) (onFailed ?? onSetError)(failure.error);
  }, [failure]);

  const fault = result?.isOk === false ? result.error : undefined;
  return {
    data: isAnswered || (keepsLast && asked) ? last.current.data : undefined,
    isLoading,
    error: failure && !isLoading ? (fault ?? uselessAnswer) : undefined,
    again,
  };
}
