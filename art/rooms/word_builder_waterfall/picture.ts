import { hud, largeButton, speaker } from '../../drawing/hud';
import { at, text } from '../../drawing/paint';
import { pool, waterfall } from './scenery';
import { letterStone, totem, youngest } from './things';

const STREAM = 6;
const letter = (x: number, y: number, character: string) =>
  at(x, y, letterStone() + text(28.5, 50, character, 55, '#535353', { font: 'ABeeZee' }));
const slot = (i: number) => (1280 - (108 * STREAM + 5 * (STREAM - 1))) / 2 + 113 * i;

/** Three letters of a word are in their places. */
export const wordStones = () =>
  [
    waterfall(),
    Array.from({ length: STREAM }, (_, i) => at(slot(i), 313.5, totem())).join(''),
    at(0, 414, pool()),
    at(555, 494, youngest()),
    [...'str'].map((character, i) => letter(slot(i) + 25, 348.5, character)).join(''),
    letter(384, 146, 'm') + letter(640, 170, 'a') + letter(842, 132, 'e'),
    speaker(379, 675) + largeButton(463, 675, 'Check', false) + largeButton(686, 675, 'Clear'),
    hud(0.4),
  ].join('');
