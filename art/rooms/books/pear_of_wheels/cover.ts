import { at, text } from '../../../drawing/paint';
import { C, lineOf } from '../../../drawing/palette';
import { ground } from '../../../drawing/scenery';
import { hare, pirate, spy } from './cast';
import { grass, outside } from './castle';
import { cart, pear } from './things';

const TITLE = 'Baloo 2 ExtraBold';
const titleLine = (y: number, words: string, size: number) =>
  text(300, y + 6, words, size, C.dusk, { font: TITLE, more: 'fill-opacity=".5"' }) +
  text(300, y, words, size, lineOf(C.gold), {
    font: TITLE,
    more: `stroke="${lineOf(C.gold)}" stroke-width="15" stroke-linejoin="round"`,
  }) +
  text(300, y, words, size, '#FFE08A', { font: TITLE });

/** 600 by 800. */
export function cover() {
  return [
    at(-622, 0, outside('midnight', [330, 430, 380]) + grass()),
    ground(320, 716, 420),
    at(320, 716, cart(at(0, -146, pear(), 0.7), 400), 0.9),
    at(490, 770, hare({ look: [-0.9, 0] }), 0.62),
    at(124, 780, spy({ moods: ['wary', 'wary'] }), 0.58),
    at(320, 786, pirate('captain', { wingL: { rot: 60 }, wingR: { rot: -60 } }), 0.36),
    titleLine(86, 'A Pear', 92) + titleLine(166, 'of Wheels', 84),
  ].join('');
}
