import { type Moments, press, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';

export const options = { soundSeconds: 1.5 };
export const props = activityProps({
  words: ['ship', "can't", 'lantern', 'tree', 'whisper', 'Monday'],
  seed: 7,
});

const choose = [wait(0.5), press(640, 495), wait(3.2)];
const WEST = press(290, 430);
const NORTH = press(640, 260);
const EAST = press(1000, 430);

export const moments: Moments = {
  'how to play': [wait(0.5)],
  choose,
  'one answer': [...choose, WEST, wait(0.7)],
  'two answers': [...choose, WEST, wait(0.7), NORTH, wait(1)],
  'three answers': [...choose, WEST, wait(0.7), NORTH, wait(1), EAST, wait(1.4)],
};
