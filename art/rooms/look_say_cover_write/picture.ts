import { at, clip, fill, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { bubble } from '../../drawing/sea';
import { box, oval, pebble } from '../../drawing/shapes';
import { button, icon, progress } from '../../drawing/signs';
import { drawMoment } from '../../rigging/preview';
import { LAMP_FISH } from './figure';
import { MOVES, type Move } from './moves';
import { bedtimeSea } from './scenery';

/** What the fish does while the child looks, says, covers, writes and checks. */
const STEPS = {
  look: ['look', 1],
  say: ['say', 0.3],
  cover: ['cover', 1],
  write: ['write', 0.4],
  right: ['right', 0.98],
  wrong: ['wrong', 0.72],
} as const satisfies Record<string, readonly [Move, number]>;
type StepName = keyof typeof STEPS;

const EYE = stroke('M8 50Q50 6 92 50Q50 94 8 50Z', C.blue, 9) + fill(oval(50, 50, 14), C.blue);
/** The signs of the five steps, in boxes of 100. */
const SIGNS: readonly [StepName, string][] = [
  ['look', EYE],
  ['say', fill(pebble(50, 8, 92, 72, 0.5, 0.8), C.blue) + fill('M22 62L18 97L58 72Z', C.blue)],
  ['cover', EYE + stroke('M18 88L82 12', C.blue, 10)],
  ['write', fill('M70 10L90 30L36 84L16 64ZM10 72L28 90L6 94Z', C.blue)],
  ['right', stroke(oval(50, 50, 41), C.blue, 9) + stroke('M31 51L45 65L70 36', C.blue, 11)],
];

const steps = (now: StepName) => {
  const lit = now === 'wrong' ? 'right' : now;
  return SIGNS.map(([name, sign], i) => {
    const disc = fill(oval(17.5, 17.5, 17.5), C.white) + at(6.5, 6.5, sign, 0.22);
    return at(395 + 128 + 50 * i, 87, `<g opacity="${name === lit ? 1 : 0.6}">${disc}</g>`);
  }).join('');
};

/** The field as the engine draws it, 545 by 86; after a wrong answer the right word looks over its edge. */
function field(written: string, word: string, now: StepName) {
  const inner = box(5, 5, 535, 76, 38);
  const colour = now === 'right' ? C.right : now === 'wrong' ? C.wrong : C.blue;
  const check =
    clip(inner, fill(box(382, 0, 170, 86), C.blue)) +
    fill(oval(405, 43, 17), C.white) +
    icon('check', 405, 43, 20).replaceAll('#fff', C.blue) +
    text(431, 54, 'Check', 31, C.white, { font: 'Roboto', anchor: 'start' });
  const marked = (sign: 'check' | 'cross') =>
    icon(sign, 499, 43, 38).replaceAll('#fff', colour) + button(555, 0, 86, 5, 'next', C.blue, 32);
  const model =
    fill(box(47, -46, 452, 80, 12), C.white) +
    fill(box(52, -41, 442, 80, 8), C.right) +
    text(106, -11, word, 31, C.white, { font: 'Lato', anchor: 'start' });
  const ends: Partial<Record<StepName, string>> = {
    write: check,
    right: marked('check'),
    wrong: marked('cross'),
  };
  return at(
    398,
    188,
    [
      now === 'wrong' ? model : '',
      fill(box(0, 0, 545, 86, 43), C.white),
      fill(inner, colour) + fill(box(9, 9, 527, 68, 34), now === 'cover' ? '#CEEBFA' : C.white),
      now === 'cover'
        ? ''
        : text(106, 54, written, 31, colour, { font: 'Lato', anchor: 'start', more: 'font-weight="700"' }),
      ends[now] ?? '',
      fill(oval(43, 43, 43), C.white) + fill(oval(43, 43, 38), now === 'say' ? '#00527D' : colour),
      icon('speaker', 43, 43, 44),
    ].join(''),
  );
}

/** Air rises in four columns: left edge, foot, nearness. */
const COLUMNS = [
  [20, 768, 1],
  [520, 390, 0.51],
  [892, 573, 0.75],
  [1150, 768, 1],
] as const;
const air = ([left, foot, near]: (typeof COLUMNS)[number], column: number) =>
  Array.from({ length: 12 }, (_, i) => {
    const chance = ((i * 37 + column * 53 + 20) % 100) / 100;
    const x = left + 140 * near * (((i * 61 + column * 29) % 100) / 100);
    return at(x, foot - i * (50 + 30 * chance) * near, bubble(i * 40), 0.4 * near * (0.7 + 0.3 * chance));
  }).join('');

/** One word on its way: looked at, said, covered, written and checked. */
export function picture(now: StepName, written: string, word = written) {
  const [move, time] = STEPS[now];
  return [
    bedtimeSea(),
    COLUMNS.slice(1, 2).map(air).join(''),
    at(640, 716, drawMoment(LAMP_FISH, MOVES[move], time)),
    COLUMNS.map((column, i) => (i === 1 ? '' : air(column, i))).join(''),
    steps(now),
    field(written, word, now),
    progress(0, 1280, 0.4) +
      button(1146, 17, 52, 3.5, 'notes', C.blue, 25) +
      button(1218, 17, 52, 3.5, 'pause', C.blue, 25),
  ].join('');
}
