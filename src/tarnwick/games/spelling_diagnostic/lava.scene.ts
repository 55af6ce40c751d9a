import { key, type Moments, newProps, pressOn, type, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { createDiagnostic } from './index';
import { LAVA_THEME } from './themes';

/** Long enough to read the instruction. */
export const options = { soundSeconds: 3 };
export const view = createDiagnostic(LAVA_THEME);
export const props = activityProps({
  words: ['umbrella', 'sea'],
  activityMetadata: { title: 'Placement Test' },
});

const firstWord = [wait(0.5), pressOn('popupSkipBtn'), wait(1)];
const allAnswered = [...firstWord, type('umbrella'), key('Enter'), wait(0.5), type('see'), key('Enter')];

export const moments: Moments = {
  'first word': firstWord,
  typed: [...firstWord, type('umbrella'), wait(0.3)],
  'on to the next word': [...firstWord, type('umbrella'), wait(0.3), key('Enter')],
  'how to play': [wait(0.8)],
  'faster than the words': [...allAnswered, wait(1)],
  paused: [...firstWord, pressOn('pauseBtn'), wait(0.5)],
  'the end': [...allAnswered, newProps({ status: 'finished' }), wait(3)],
};
