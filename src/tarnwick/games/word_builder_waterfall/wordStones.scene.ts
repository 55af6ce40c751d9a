import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { hold, put } from '../common/letter_slots/fixtures';

export const options = { soundSeconds: 1.8 };
export const props = activityProps({ words: ['stream', 'imagination'], seed: 1 });

const word = [wait(0.3), pressOn('popupSkipBtn'), wait(0.5)];
const long = [...word, put('stream'), pressOn('checkBtn'), wait(0.5), pressOn('continueBtn'), wait(0.5)];
const checked = (text: string) => [...word, put(text), pressOn('checkBtn')];

export const moments: Moments = {
  'letters in the water': word,
  'how to play': [wait(0.3)],
  'hungry frogs': [...word, put('str'), wait(0.5)],
  'a stone in the hand': [...word, put('str'), hold('e', { x: 500, y: 380 })],
  'the frogs dive': checked('stream'),
  right: [...checked('stream'), wait(1.5)],
  wrong: [...checked('sterma'), wait(1.5)],
  'two rows': long,
  'eleven frogs': [...long, put('imagination'), wait(0.5)],
};
