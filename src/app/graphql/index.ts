export type { DataOf, Operation } from './documents';
export * as g from './documents';
export { GraphqlErrorReporter } from './GraphqlErrorReporter';
export { toGraphqlError } from './graphqlErrors';
export type { QueryResult } from './QueryHook';
export * as QueryHook from './QueryHook';
export { fail, ok, type Result } from './result';
export * as SubscriptionHook from './SubscriptionHook';
export { seconds, useTriggerAfterTimeout } from './useTriggerAfterTimeout';
