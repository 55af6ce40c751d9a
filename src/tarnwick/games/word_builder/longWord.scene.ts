import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { put } from '../common/letter_slots/fixtures';

/** The longest that has room: every place on the deck is taken. */
export const props = activityProps({ words: ['uncharacteristically'], seed: 1 });

const word = [pressOn('skipBtn'), wait(4)];
const half = [...word, put('uncharacte')];
export const moments: Moments = {
  'a long word': word,
  'half of it': half,
  'all of it': [...half, put('ristically'), pressOn('checkBtn'), wait(0.2), pressOn('skipBtn'), wait(4)],
};
