import { ErrorKind } from '../../app/errors';
import { type DataOf, g, ok, QueryHook, SubscriptionHook } from '../../app/graphql';

export const gemsQuery = g.query(
  'arcadeGems',
  { userId: 'String!' },
  { currentStudent: g.field('userId: $userId', g.maybe(g.object('Student', { gems: g.int }))) },
);
export const gemsChanged = g.subscription(
  'arcadeGemsChanged',
  { userId: 'String!' },
  { changedGemsBalance: g.field('userId: $userId', g.int) },
);

const unknown = (): number | undefined => undefined;
const onError = () => ErrorKind.ArcadeError;
const onGems = ({ currentStudent }: DataOf<typeof gemsQuery>) =>
  ok<number | undefined>(currentStudent?.gems ?? 0);
const onChange = ({ changedGemsBalance }: DataOf<typeof gemsChanged>) =>
  ok<number | undefined>(changedGemsBalance);

/** The student's gems as the service counts them; nothing while it has not said. */
export function useGemBalance(userId: string) {
  const atFirst = QueryHook.useWithError(unknown, unknown, onGems, onError, { userId }, gemsQuery);
  const since = SubscriptionHook.useWithError(unknown, unknown, onChange, onError, { userId }, gemsChanged);
  return since ?? atFirst;
}
