import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';

export const options = { soundSeconds: 1.5 };
export const props = activityProps({
  words: ['ship', "can't", 'lantern', 'tree', 'whisper', 'Monday'],
  seed: 7,
});

const choose = [wait(0.5), pressOn('popupSkipBtn'), wait(3.2)];
/** By its hole: west, north, east, south. */
const pick =
  (hole: number): Step =>
  (view) =>
    view.tap(view.engine.getIDsOfFilteredEntities('smcVaveriza')[hole] ?? '');

export const moments: Moments = {
  'how to play': [wait(0.5)],
  choose,
  'one answer': [...choose, pick(0), wait(0.7)],
  'two answers': [...choose, pick(0), wait(0.7), pick(1), wait(1)],
  'three answers': [...choose, pick(0), wait(0.7), pick(1), wait(1), pick(2), wait(1.4)],
};
