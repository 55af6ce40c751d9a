import { word_pictures } from '#art';
import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps, word } from '../common/activity/fixtures';
import { turnAll, turnTwo } from './fixtures';

export const options = { soundSeconds: 1.8 };
export const props = activityProps({
  words: [
    { ...word('whale'), image: { source: word_pictures.images['whale.png'] } },
    word('incomprehensibilities'),
  ],
});

const board = [wait(0.5), pressOn('popupSkipBtn'), wait(1)];
export const moments: Moments = {
  board,
  'every face': [...board, turnAll, wait(0.5)],
  'all are found': [...board, turnTwo(true), wait(0.5), turnTwo(true), wait(1.5)],
};
