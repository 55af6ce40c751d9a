import { at, fill, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, oval, pebble } from '../../../drawing/shapes';
import { wash } from '../nothing_happened/things';
import { INK, pell, SKIN } from './pell';
import { dial, light, PAGE } from './town';

const mirror = (body: string) => `<g transform="scale(-1 1)">${body}</g>`;
const LEAD = '#5B5F7C';

/** A line of metal letters: each stands on its own block. */
function set(line: string, y: number, size: number) {
  const step = size * 0.78;
  const start = -((line.length - 1) * step) / 2;
  return [...line]
    .map((letter, i) => {
      const x = start + i * step;
      return letter === ' '
        ? ''
        : soft(box(x - step / 2 + 1, y - size * 0.92, step - 2, size * 1.12, 3), LEAD, 3) +
            text(x + 1.5, y + 2.5, letter, size, '#23264A', { font: 'Roboto Black' }) +
            text(x, y, letter, size, '#E6EAF4', { font: 'Roboto Black' });
    })
    .join('');
}

const SMALL = [
  'At four o’clock on Sunday, Pell came',
  'upstairs and told her editor everything.',
  'He had put the kettle on.',
];

/** A hand on the edge; the one with ink is her left. */
const fingers = (isLeft: boolean) =>
  shape(pebble(0, -26, 84, 78, 0.5), SKIN, 7, {
    line: 11,
    inside: isLeft ? fill(oval(40, 20, 20, 44), INK, 0.85) : '',
  }) + stroke('M-14 14V44M8 16V46', mix(SKIN, C.dusk, 0.66), 6);

/** Sunday, ten to four. */
export function mirrorWriting() {
  return [
    wash(PAGE, '#7C6BB0', '#4A3C78', 0, 500),
    fill('M40 -20H420L760 520H120Z', '#FFD9A8', 0.3),
    at(1010, 150, dial(92, 3, 50)),
    at(
      600,
      760,
      pell({
        look: [0, 1],
        lid: 0.4,
        worry: 0.7,
        brows: 4,
        mouth: 'small',
        tilt: 4,
        right: { way: '-52,-396 -110,-312 -124,-290' },
        left: { way: '52,-396 110,-312 124,-290' },
      }),
      1.1,
    ),
    shape(box(70, 400, 1060, 460, 14), '#8791A8', 10, { line: 12 }),
    fill(box(104, 432, 992, 400, 4), '#2E3158'),
    at(
      600,
      0,
      mirror(
        set('REPORTER', 530, 104) +
          set('TELLS THE TRUTH', 632, 74) +
          SMALL.map((line, i) => text(0, 700 + i * 42, line, 36, '#C9D0E4', { font: 'Roboto' })).join(''),
      ),
    ),
    at(452, 396, fingers(false)) + at(748, 396, fingers(true)),
    light(330, 480, 500, '#FFE2B0', 0.3),
  ].join('');
}
