import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';
import { choose } from './fixtures';

export const options = { soundSeconds: 1.8 };
export const props = activityProps({
  words: ['sparkle', 'shell', "can't"],
  extras: REQUIRED_EXTRAS,
  seed: 7,
});

const dealt = [wait(0.5), pressOn('popupSkipBtn')];
const letter = [...dealt, wait(1.6)];
const right = [choose(true), wait(1.6)];

export const moments: Moments = {
  'how to play': [wait(0.5)],
  'cards are dealt': dealt,
  'first letter': letter,
  'a right place': [...letter, choose(true)],
  'a wrong place': [...letter, choose(false)],
  'four letters': [...letter, ...right, ...right, ...right, ...right],
  'the word is done': [...letter, ...right, ...right, ...right, ...right, choose(true), wait(1)],
};
