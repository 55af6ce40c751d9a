import { at, fill, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, tinted } from '../../../drawing/palette';
import { box } from '../../../drawing/shapes';
import { sunlight } from '../hic/places';
import { wash } from '../nothing_happened/things';
import { boat } from './harbour';
import { INK, pell } from './pell';
import { PAGE, SKIES } from './town';

/** Words written by a hand that follows them and drags the wet ink along. */
export const smudged = (lines: readonly string[], size = 44) =>
  lines
    .map((line, i) => {
      const word = (shift: number, alpha: number) =>
        text(shift * size, i * size * 1.2, line, size, INK, {
          font: 'Patrick Hand',
          anchor: 'start',
          more: `fill-opacity="${alpha}"`,
        });
      return (
        [0.36, 0.31, 0.26, 0.21, 0.16, 0.11, 0.06].map((shift) => word(shift, 0.09)).join('') + word(0, 1)
      );
    })
    .join('');

const WORDS = ['Tomorrow at noon,', 'the town clock', 'will strike thirteen.'];

/** It lies on the floor before us; the middle of its far edge is (0, 0). */
const letter = () => {
  const sheet = 'M-196 0L206 -6L262 214L-246 222Z';
  const lines = WORDS.map((line, i) => {
    const scale = [0.94, 1.08, 1.24][i] ?? 1;
    return `<g transform="translate(${[-158, -174, -196][i]} ${[66, 124, 190][i]}) scale(${scale} ${scale * 0.78})">${smudged([line], 50)}</g>`;
  });
  return (
    fill('M-190 14L220 10L284 232L-240 236Z', C.dusk, 0.3) +
    shape(sheet, '#FFFBEF', 7, {
      line: 8,
      lit: 0,
      shade: 0.08,
      inside: stroke('M-220 108L240 102', '#DDD3C0', 4),
    }) +
    lines.join('')
  );
};

/** Seen by whoever lies on the floor: Tuesday, early. */
export function firstLetter() {
  const boards = Array.from(
    { length: 13 },
    (_, i) => `M${600 + (i - 6) * 74} 440L${600 + (i - 6) * 330} 820`,
  ).join('');
  const she = pell({ legs: [{ way: '-40,-206 -46,-110 -50,-22' }, { way: '40,-206 46,-110 50,-22' }] });
  return [
    wash(PAGE, '#3E3470', '#2A2150', 0, 500),
    // the open door, and the harbour behind it
    wash('M270 -20H930V446H270Z', SKIES.dawn[1], SKIES.dawn[2], 0, 380),
    sunlight(470, 330, 380, '#FFF3CC'),
    wash('M270 350H930V446H270Z', '#F2BFA6', '#7F8FC0', 350, 446),
    at(380, 396, tinted(boat(0), '#D9BCD4'), 0.62) + at(800, 380, tinted(boat(1), '#D9BCD4'), 0.5),
    wash('M-20 440H1220V820H-20Z', '#94708A', '#4A3A5E', 440, 800),
    stroke(boards, '#3A2C50', 5, 0.6),
    fill('M290 446H910L1330 820H-130Z', '#FFD9A8', 0.42),
    soft(box(236, -20, 40, 476) + box(924, -20, 40, 476), '#7A4F5A', 5) +
      soft(box(236, 436, 728, 20, 4), '#7A4F5A', 4),
    // the mat
    soft('M300 520H900L1010 790H190Z', '#A9714B', 6) + stroke('M322 538H878L972 770H228Z', '#E0B070', 7, 0.7),
    // her shadow comes before her
    fill('M476 508L380 830H960L838 508Z', '#2A1C46', 0.26),
    at(655, 528, tinted(she, '#B7A2CF'), 1.84),
    at(560, 560, letter()),
  ].join('');
}
