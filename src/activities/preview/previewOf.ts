import type { GameContent, GameResponse } from '../common';

/** The id of the one activity in the answer below. */
export const PREVIEWED = 1;

/** The content as if it came with a mission of its own, begun by nobody yet. */
export function previewOf(activityContent: GameContent, title: string): GameResponse {
  const activity = {
    id: PREVIEWED,
    activity: { id: PREVIEWED, refId: '', kind: null, title, description: null },
    assessment: false,
    complete: false,
    attemptAggregates: null,
    currentAttempt: { id: 1, state: null, questionIndex: 0, numComplete: 0, numCorrect: 0, accuracy: 0 },
  };
  const mission = {
    id: 1,
    mission: { id: 1, refId: '', subject: '', title: '', description: null },
    chest: 'COMMON' as const,
    averageAccuracy: 0,
    complete: true,
    teacherAssignmentId: null,
    activities: [activity],
  };
  return {
    currentStudent: {
      userId: 'preview',
      name: 'Preview',
      incompleteVisibleMissionsNonOptional: [mission],
      activityContent,
      avatar: { id: '', skin: { id: '11', tint: '0x90b541' }, items: [] },
    },
  };
}
