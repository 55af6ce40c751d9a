export type { DataOf, Operation } from './documents';
export * as g from './documents';
export { GraphqlErrorReporter } from './GraphqlErrorReporter';
export { toGraphqlError } from './graphqlErrors';
export {
  GRAPHQL_MUTATION_RESULT,
  GRAPHQL_QUERY_INIT,
  GRAPHQL_QUERY_RESULT,
  type OperationResultAction,
} from './operationActions';
export { type Failed, fail, ok, type Result } from './result';
export * as SubscriptionHook from './SubscriptionHook';
export { PUSHES_MISSED } from './socket';
export { type Answer, readAnswer, useAnswer } from './useAnswer';
export { useLiveQuery } from './useLiveQuery';
export { useRequest } from './useRequest';
export { useSend } from './useSend';
export { seconds, useTriggerAfterTimeout } from './useTriggerAfterTimeout';
