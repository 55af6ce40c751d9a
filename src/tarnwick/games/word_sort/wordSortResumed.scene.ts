import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';

export const options = { soundSeconds: 1.8 };
/** Two boards of five; two words of the second lie in order already. */
export const props = activityProps({
  words: ['sledge', 'bear', 'parka', 'mitten', 'frost', 'whale', 'husky', 'glacier', "don't", 'icicle'],
  extras: REQUIRED_EXTRAS,
  questionIndex: 7,
  seed: 7,
});
export const moments: Moments = { 'in the second board': [wait(0.5), pressOn('popupSkipBtn'), wait(3)] };
