import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';

export const options = { soundSeconds: 1.8 };
/** Boards of three and two words; two of the first are whole already. */
export const props = activityProps({
  words: ['night', 'star', 'moon', 'cloud', 'planet'],
  extras: REQUIRED_EXTRAS,
  questionIndex: 2,
  seed: 7,
});
export const moments: Moments = { 'inside a board': [wait(0.5), pressOn('popupSkipBtn'), wait(2)] };
