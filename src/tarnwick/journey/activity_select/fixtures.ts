import { ALL_KINDS } from './activityKinds';
import type { ActivitySelectProps, JourneyActivityTile } from './props';

export const activity = (id: string, more: Partial<JourneyActivityTile> = {}): JourneyActivityTile => ({
  id,
  title: `Activity ${id}`,
  kind: 'fc',
  complete: false,
  inProgress: false,
  locked: false,
  assessment: false,
  ...more,
});

/** One new activity of every kind that has a picture, and one that has none. */
export const everyKind = [...ALL_KINDS, 'newest'].map((kind) => activity(kind, { kind }));

export const sceneProps = (more: Partial<ActivitySelectProps> = {}): ActivitySelectProps => ({
  mission: { title: 'Days of the week', chest: 'RARE' },
  activities: [activity('1', { kind: 'Instructional' }), activity('2'), activity('3', { assessment: true })],
  referrer: 'mission',
  ...more,
});
