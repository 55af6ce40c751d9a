import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { pick } from '../common/word_choice/fixtures';

export const options = { soundSeconds: 1.5 };
export const props = activityProps({
  words: ['rain', 'tail', 'stay', 'hay', 'nail', 'play', 'wait', 'day', 'sail', 'mail', 'snail', 'fish'],
  seed: 7,
});

const choose = [wait(0.5), pressOn('popupSkipBtn'), wait(3)];
export const moments: Moments = {
  choose,
  'how to play': [wait(0.5)],
  'a wrong bubble': [...choose, pick('fw', false), wait(0.1)],
  'the right bubble': [...choose, pick('fw', true), wait(0.1)],
  'after a minute': [...choose, wait(60)],
};
