import { ALL_KINDS } from './kindIcons';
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

/** One new activity of every kind, also of those without a picture. */
export const everyKind = ALL_KINDS.map((kind) => activity(kind, { kind }));

export const sceneProps = (more: Partial<ActivitySelectProps> = {}): ActivitySelectProps => ({
  mission: { title: 'Days of the week', chest: 'RARE' },
  activities: [activity('1', { kind: 'Instructional' }), activity('2'), activity('3', { assessment: true })],
  referrer: 'mission',
  ...more,
});
