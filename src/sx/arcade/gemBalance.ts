import { ErrorKind } from '../../app/errors';
import { type DataOf, g, ok, SubscriptionHook, useAnswer } from '../../app/graphql';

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
const onChange = ({ changedGemsBalance }: DataOf<typeof gemsChanged>) =>
  ok<number | undefined>(changedGemsBalance);

/** The student's gems as the service counts them; nothing while it has not said. */
export function useGemBalance(userId: string) {
  const { data: atFirst } = useAnswer(
    gemsQuery,
    { userId },
    {
      read: ({ currentStudent }) => currentStudent?.gems ?? 0,
      errorKind: ErrorKind.ArcadeError,
    },
  );
  const since = SubscriptionHook.useWithError(unknown, unknown, onChange, onError, { userId }, gemsChanged);
  return since ?? atFirst;
}
