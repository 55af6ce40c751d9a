import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { defer, finalize, from, switchMap } from 'rxjs';

/**
 * One change after the other: an older one whose answer went astray is sent again, and behind a newer one it would undo
 * that. What waits in a queue has its order there.
 */
export function createChangesInTurn() {
  let lastIsOver = Promise.resolve();
  return new ApolloLink((operation, forward) => {
    const { isQueued } = operation.getContext();
    if (isQueued || operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
    return defer(() => {
      const earlierIsOver = lastIsOver;
      let end = () => {};
      const isOver = new Promise<void>((resolve) => {
        end = resolve;
      });
      lastIsOver = earlierIsOver.then(() => isOver);
      return from(earlierIsOver).pipe(
        switchMap(() => forward(operation)),
        finalize(end),
      );
    });
  });
}
