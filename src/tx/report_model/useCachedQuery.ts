import type { OperationVariables } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import type { Operation } from '../../app/graphql';

export type CachedAnswer<D> = { isLoading: boolean; data?: D; error?: { message: string } };

/**
 * For what changes seldom and is asked on many pages: the client's cache answers when it can. An answer that cannot be
 * read counts as none. `QueryHook` is for everything else.
 */
export function useCachedQuery<D, V>(
  definition: Operation<D, V>,
  variables: V,
  skip = false,
): CachedAnswer<D> {
  const { data, error, loading } = useQuery(definition.document, {
    variables: variables as OperationVariables,
    skip,
    errorPolicy: 'all',
  });
  return useMemo(() => {
    if (loading) return { isLoading: true };
    if (!data) return { isLoading: false, error };
    try {
      return { isLoading: false, data: definition.parse(data) };
    } catch (fault) {
      console.error(`${definition.name}: ${(fault as Error).message}`);
      return { isLoading: false, error };
    }
  }, [data, error, loading, definition]);
}
