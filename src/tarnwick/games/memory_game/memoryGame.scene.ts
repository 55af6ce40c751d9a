import { word_pictures } from '#art';
import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps, word } from '../common/activity/fixtures';
import { turnAll, turnTwo } from './fixtures';

const withPicture = (name: string) => ({
  ...word(name),
  image: { source: word_pictures.images[`${name}.png` as keyof typeof word_pictures.images] },
});

export const options = { soundSeconds: 1.8 };
/** Three boards. */
export const props = activityProps({
  words: [
    ...['ship', 'moon', 'duck', 'shell', 'nest', 'tree', 'cloud', 'candle', 'bridge', 'feather'].map(
      withPicture,
    ),
    ...['because', "can't", 'Monday', 'friend', 'there', 'people', 'water', 'enough', 'said', 'laughter'],
  ],
  seed: 7,
});

const dealt = [wait(0.5), pressOn('popupSkipBtn')];
const board = [...dealt, wait(1)];
const pair = [turnTwo(true), wait(1.5)];

export const moments: Moments = {
  'how to play': [wait(0.5)],
  'cards are dealt': dealt,
  board,
  'cards turn': [...board, turnAll],
  'every face': [...board, turnAll, wait(0.5)],
  'a wrong pair': [...board, turnTwo(false), wait(0.5)],
  'a lucky guess': [...board, turnTwo(true), wait(0.3)],
  'half of them': [...board, ...pair, ...pair, ...pair, turnTwo(false), wait(0.5)],
  'the next board': [...board, ...Array.from({ length: 7 }, () => pair).flat(), wait(0.5)],
};
