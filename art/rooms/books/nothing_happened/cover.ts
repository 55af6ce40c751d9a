import { at, fill, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { hill } from '../../../drawing/scenery';
import { box, oval, pebble } from '../../../drawing/shapes';
import { moon, stars } from '../../code_phrase/evening';
import { elder, elderHand } from './cast';
import { crew, dusk, roundWindow, shutBook, tub, wash } from './things';

const TITLE = 'Baloo 2 ExtraBold';

const titleLine = (y: number, words: string, size: number) =>
  text(300, y + 6, words, size, C.dusk, { font: TITLE, more: 'fill-opacity=".5"' }) +
  text(300, y, words, size, lineOf(C.gold), {
    font: TITLE,
    more: `stroke="${lineOf(C.gold)}" stroke-width="15" stroke-linejoin="round"`,
  }) +
  text(300, y, words, size, '#FFE08A', { font: TITLE });

/** He sleeps; nine penguins fly past. 600 x 800. */
export function cover() {
  const chair = '#3E8C8A';
  const sky = [
    wash('M0 0H600V800H0Z', '#28407F', '#C79AC4', 180, 560),
    at(-80, 160, stars(), 0.62) + at(180, 130, stars(), 0.5),
    moon(170, 246, 30),
    hill('-20,520 120,470 300,510 470,460 640,505', '#5E7FB0', '#3C5A93', 800),
    // the bath has come off the hill, and all that was in it
    stroke('M40 420Q84 412 118 388M24 380Q66 374 100 352M64 456Q108 444 138 420', C.white, 6, 0.55),
    at(
      318,
      372,
      tub(
        crew((i) => ({
          mood: i % 4 === 3 ? 'calm' : 'glad',
          look: [0.6, -0.4],
          wings: i < 5 ? [128, 128] : [20, 40],
          isLoud: i % 3 === 0,
        })),
      ),
      0.6,
      -10,
    ),
    fill(
      oval(132, 452, 9, 12) + oval(160, 478, 6, 9) + oval(112, 486, 5, 7) + oval(196, 492, 6, 8),
      '#BFE6F7',
    ),
  ].join('');
  return [
    wash('M0 0H600V800H0Z', '#7A4E7E', '#4B2F62'),
    stroke(Array.from({ length: 13 }, (_, i) => `M${i * 50} 0V800`).join(''), '#8B5E8E', 12, 0.4),
    roundWindow(300, 372, 240, sky),
    dusk(300, 400, 620, '#24123C', 0.6),
    // the armchair
    soft(pebble(300, 530, 420, 330, 0.4, 0.9), mix(chair, C.dusk, 0.2), 10),
    fill('M0 770H600V800H0Z', '#3A2450'),
    at(300, 858, elder({ eyes: 'shut', mouth: 'small', arms: [], tilt: 9, isSitting: true }), 0.56),
    shape(box(58, 640, 92, 220, 44) + box(450, 640, 92, 220, 44), chair, 10),
    at(300, 756, shutBook(340, 160), 1, -2),
    at(138, 738, elderHand(0, 0), 0.66) + at(464, 738, elderHand(0, 0), 0.66),
    titleLine(86, 'Nothing', 92) + titleLine(160, 'Happened', 84),
  ].join('');
}
