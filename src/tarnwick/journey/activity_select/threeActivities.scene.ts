import { type Moments, wait } from '../../testing/scene';
import { activity, sceneProps } from './fixtures';

/** A short mission, after one of its activities was finished. */
export const props = sceneProps({
  mission: { title: 'Words with sh', chest: 'MYTHIC' },
  activities: [
    activity('1', { kind: 'Instructional', complete: true }),
    activity('2', { kind: 'fw', inProgress: true }),
    activity('3', { kind: 'lesson', assessment: true }),
  ],
  referrer: 'activityComplete',
});
export const moments: Moments = { praise: [wait(1.5)], 'later on': [wait(8)] };
