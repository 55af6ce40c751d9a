import { useEffect, useRef } from 'react';
import type { ErrorKind } from '../errors';
import { toGraphqlError } from './graphqlErrors';

type Props = { error: { message: string }; onSetError(kind: ErrorKind): void };

/** Reports an error of the GraphQL client once, for pages that ask without the hooks. */
export function GraphqlErrorReporter({ error, onSetError }: Props) {
  const isReported = useRef(false);
  useEffect(() => {
    if (isReported.current) return;
    isReported.current = true;
    onSetError(toGraphqlError(error));
  }, [error, onSetError]);
  return null;
}
