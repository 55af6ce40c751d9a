import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { pick } from '../common/word_choice/fixtures';
import { propsFor } from './fixtures';

export const options = { soundSeconds: 1.5 };
export const props = propsFor(['bee', 'cat', 'dog', 'frog', 'goat', 'hen', 'lion', 'owl', 'seal', 'ant'], {
  seed: 7,
});

const choose = [wait(0.5), pressOn('popupSkipBtn'), wait(3)];
const throwAway: Step = (view) => {
  view.component('character_0', 'position').move({ x: 300, y: 300 });
  view.run(0.05);
  view.drag('character_0', { x: 560, y: 360 });
};

export const moments: Moments = {
  choose,
  'a wrong one': [...choose, pick('fwa', false), wait(0.1)],
  'the right one': [...choose, pick('fwa', true), wait(0.1)],
  thrown: [...choose, throwAway],
  'after a minute': [...choose, wait(60)],
};
