import { findKind } from '../../../activityKinds';
import { logWarning } from '../../core/logger';
import type { JourneyActivityTile, LearningMode } from './props';

export const LEARN = 'LEARN';
export const PRACTICE = 'PRACTICE';
export const TEST = 'TEST';

/** In the order in which the groups stand on the strip. */
export const LEARNING_MODE_BACKING_COLOURS = {
  [LEARN]: '#ACC59C',
  [PRACTICE]: '#8FB0C7',
  [TEST]: '#C0BAAF',
};
export type LearningModeKind = keyof typeof LEARNING_MODE_BACKING_COLOURS;

type KnownMode = LearningMode & { kind: LearningModeKind };

const learn: KnownMode = { kind: LEARN, label: 'Learn' };
const practice: KnownMode = { kind: PRACTICE, label: 'Practice' };
const test: KnownMode = { kind: TEST, label: 'Test' };

function deriveMode({ assessment, kind }: JourneyActivityTile) {
  if (assessment) return test;
  return findKind(kind)?.teaches ? learn : practice;
}

const isKnown = (mode: LearningMode): mode is KnownMode =>
  Object.hasOwn(LEARNING_MODE_BACKING_COLOURS, mode.kind);

function modeOf(activity: JourneyActivityTile) {
  const mode = activity.learningMode || deriveMode(activity);
  if (isKnown(mode)) return mode;
  logWarning(`Unexpected learningModeKind: ${mode.kind}`);
  return practice;
}

/** The activities of each mode that has any, in the page's order. */
export function groupByLearningMode(activities: readonly JourneyActivityTile[]) {
  const all = activities.map((activity) => ({ ...activity, learningMode: modeOf(activity) }));
  return Object.keys(LEARNING_MODE_BACKING_COLOURS)
    .map((kind) => all.filter(({ learningMode }) => learningMode.kind === kind))
    .filter((group) => group.length > 0);
}
export type GroupedActivity = ReturnType<typeof groupByLearningMode>[number][number];

/** The first of them is the next game: the strip opens there, and the hand points at it. */
export const isToPlay = ({ complete, locked }: GroupedActivity) => !complete && !locked;
