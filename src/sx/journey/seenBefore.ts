/** One-time introductions that a student has seen. */
import { ErrorKind } from '../../app/errors';
import { fail, g, useAnswer, useSend } from '../../app/graphql';
import { UserContext } from '../../app/session';

declare global {
  interface GraphqlInputs {
    SeenBeforeType: SeenBeforeType;
  }
}
export type SeenBeforeType = 'JOURNEY_INTRO';

export const seenBeforeQuery = g.query(
  'seenBefore',
  { userId: 'String!' },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(
        g.object('Student', { seenBefore: g.list(g.oneOf('SeenBeforeType', ['JOURNEY_INTRO'] as const)) }),
      ),
    ),
  },
);

/** What the student has seen; nothing while it loads. */
export function useSeenBefore(): SeenBeforeType[] | undefined {
  const { userId } = UserContext.use();
  const errorKind = ErrorKind.JourneySeenBeforeQueryError;
  const { data } = useAnswer(
    seenBeforeQuery,
    { userId },
    {
      read: ({ currentStudent }) => currentStudent?.seenBefore ?? fail(errorKind),
      errorKind,
      isWhole: true,
    },
  );
  return data;
}

export const markSeenBefore = g.mutation(
  'markSeenBefore',
  { userId: 'String!', seenType: 'SeenBeforeType!' },
  { markSeenBefore: g.field('userId: $userId, seenType: $seenType', g.boolean) },
);

/** If it fails, the introduction shows again on the next visit. */
export function useMarkSeen(): (seenType: SeenBeforeType) => void {
  const { userId } = UserContext.use();
  const send = useSend(markSeenBefore);
  return (seenType) => send({ userId, seenType });
}
