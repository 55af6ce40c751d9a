import { key, type Moments, pressOn, type, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';

/** Long enough to read the instruction. */
export const options = { soundSeconds: 3 };
export const props = activityProps({ words: ['lantern', "don't", 'sea'], seed: 7 });

const look = [wait(0.5), pressOn('popupSkipBtn'), wait(0.8)];
const write = [...look, wait(7)];

export const moments: Moments = {
  'how to play': [wait(0.5)],
  look,
  say: [...look, wait(1.2)],
  cover: [...look, wait(4.5)],
  write,
  paused: [...look, pressOn('pauseBtn'), wait(0.5)],
  'a right answer': [...write, type("don't"), key('Enter'), wait(0.8)],
  'a wrong answer': [...write, type('dont'), key('Enter'), wait(1.2)],
};
