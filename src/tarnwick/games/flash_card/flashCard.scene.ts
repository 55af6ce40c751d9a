import { key, type Moments, press, type, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';

export const props = activityProps({ words: ['lighthouse', "don't", 'sea'], seed: 7 });

const PLAY = press(640, 600);
const SKIP = press(640, 495);
const begin = [wait(1), PLAY, wait(1)];
const look = [...begin, SKIP, wait(1)];
const write = [...look, wait(6)];

export const moments: Moments = {
  'how to play': begin,
  look,
  say: [...look, wait(1.5)],
  write,
  'a right answer': [...write, type('sea'), key('Enter'), wait(0.8)],
  'a wrong answer': [...write, type('see'), key('Enter'), wait(1.2)],
};
