import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { pick } from '../common/word_choice/fixtures';

export const options = { soundSeconds: 1.5 };
export const props = activityProps({
  words: ['ship', 'gull', 'wave', 'crab', 'sand', 'tide', 'rock', 'pool', 'boat', 'swim', "can't"],
  seed: 7,
});

const choose = [wait(0.5), pressOn('popupSkipBtn'), wait(3)];
const finishBoard = [...choose, ...Array.from({ length: 6 }, () => [pick('sw', true), wait(1.1)]).flat()];

export const moments: Moments = {
  choose,
  'they come': [wait(0.5), pressOn('popupSkipBtn'), wait(0.8)],
  'a wrong crab': [...choose, pick('sw', false), wait(0.1)],
  'the right crab': [...choose, pick('sw', true), wait(0.1)],
  'they leave': finishBoard,
  'paused as they leave': [...finishBoard, pressOn('pauseBtn'), wait(0.5)],
};
