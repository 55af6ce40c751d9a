import { key, type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps, word } from '../common/activity/fixtures';

const PHRASE =
  'Through the telescope we saw the rings of Saturn, and then a constellation that is shaped like a swan.';
export const options = { soundSeconds: 0.2 };
export const props = activityProps({ words: [word('telescope', PHRASE)] });

const write: Step = (view) => {
  for (const letter of PHRASE.replace('saw the', 'see').slice(0, -1)) view.type(letter);
};
export const moments: Moments = {
  'a long phrase with slips': [
    wait(6),
    pressOn('popupSkipBtn'),
    wait(5),
    write,
    wait(0.1),
    key('Enter'),
    wait(2),
  ],
};
