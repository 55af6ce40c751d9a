import { moleHand } from '../../../drawing/figures/mole';
import { at, clip, fill, shape, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, limb, oval, pebble } from '../../../drawing/shapes';
import { dusk, wash } from '../nothing_happened/things';
import { smudged } from './firstLetter';
import { INK, SKIN } from './pell';
import { light, PAGE } from './town';

const NAMES = ['Zozirezi', 'the goat', 'the lower mole'];

/** The list, 330 wide; its upper left corner is (0, 0). */
export const list = ({ isCrossed = false, last = '' } = {}) =>
  shape(box(0, 0, 330, 392, 4), '#FFFBEF', 7, {
    line: 8,
    lit: 0,
    shade: 0.08,
    inside:
      stroke('M0 92H330M0 164H330M0 236H330M0 308H330', '#A9CBE6', 3) + stroke('M46 0V400', '#F0A0A4', 3),
  }) +
  text(60, 64, 'Left-handed:', 42, INK, { font: 'Patrick Hand', anchor: 'start' }) +
  [...NAMES, ...(last ? [last] : [])]
    .map((name, i) => {
      const y = 148 + i * 72;
      const line = isCrossed && i < NAMES.length ? `M52 ${y - 12}L${76 + name.length * 18} ${y - 18}` : '';
      return at(60, y, smudged([name], 48)) + stroke(line, C.wrong, 6);
    })
    .join('');

const LETTER = ['Tomorrow at noon,', 'the town clock', 'will strike thirteen.'];
const letter = () =>
  shape(box(0, 0, 440, 270, 4), '#FFFBEF', 7, {
    line: 8,
    lit: 0,
    shade: 0.08,
    inside: stroke('M0 136H440', '#DDD3C0', 4),
  }) + at(38, 82, smudged(LETTER, 50));

/** A left hand that has just written: it lies on its own words. The pen's point is at (0, 0). */
const writingHand = () =>
  [
    shape(limb('-390,420 -280,230 -150,40', 66, 46), SKIN, 11, { line: 12 }),
    at(
      -14,
      -12,
      shape(box(-9, -176, 18, 176, 4), C.gold, 4, { line: 9 }) +
        shape('M-9 -2H9L1 26Q0 28 -1 26Z', C.cream, 2, { line: 7 }) +
        shape(box(-9, -196, 18, 24, 6), C.coral, 3, { line: 9 }),
      1,
      -38,
    ),
    shape(limb('-120,-44 -70,-72 -34,-46', 24, 20), SKIN, 7, { line: 12 }),
    shape(pebble(-128, -62, 150, 132, 0.52), SKIN, 11, {
      line: 12,
      inside: fill(oval(-128, 66, 84, 34), INK, 0.85),
    }),
    shape(limb('-96,8 -62,10 -36,-20', 23, 19), SKIN, 7, { line: 12 }),
    stroke('M-88 46Q-70 52 -62 38M-112 58Q-92 66 -80 56', mix(SKIN, C.dusk, 0.6), 7),
  ].join('');

/** Mr Moss from above: the green of his visor, and the nose with which he reads. */
const editor = () =>
  [
    shape(pebble(0, -330, 420, 360, 0.6), '#8E7FB4', 14, { line: 12 }),
    shape(pebble(-44, -34, 110, 96, 0.56) + pebble(44, -34, 110, 96, 0.56), '#E9DDF0', 8, { line: 12 }),
    shape('M-196 -96Q-190 30 0 34T196 -96Q120 -50 0 -50T-196 -96Z', '#5FB58C', 9, { line: 12 }),
    shape('M-206 -140Q-180 -46 0 -44T206 -140L180 -330H-180Z', '#3F8F6B', 9, { line: 12 }),
    shape(oval(0, 52, 34, 22), C.plum, 5, { lit: 0.5, line: 9 }),
  ].join('');

const GLASS = oval(0, 0, 74);
/** What lies under it is twice as large; its handle ends in a hand. */
const magnifier = (x: number, y: number, under: string) =>
  at(
    x,
    y,
    stroke('M-54 54L-130 130', '#5A3A2E', 26) +
      stroke('M-54 54L-130 130', '#B0703F', 14) +
      fill(GLASS, '#F4FBFF') +
      clip(GLASS, under + fill(GLASS, '#BFE8F4', 0.22)) +
      stroke(GLASS, '#5A3A2E', 20) +
      stroke(GLASS, C.gold, 10) +
      stroke('M-42 -30Q-30 -46 -12 -50', C.white, 8, 0.8) +
      at(-140, 132, moleHand(), 1.3, 48),
  );

/** What the lamp sees on Wednesday night. */
export function fourNames() {
  const grain = Array.from(
    { length: 12 },
    (_, i) =>
      `M-20 ${30 + i * 70}Q300 ${10 + i * 70 + ((i * 13) % 30)} 640 ${34 + i * 70}T1220 ${26 + i * 70}`,
  ).join('');
  return [
    wash(PAGE, '#B57A52', '#8A5640', 0, 800),
    stroke(grain, mix('#8A5640', C.dusk, 0.2), 4, 0.5),
    light(600, 400, 620, '#FFE9B4', 0.55, 520),
    stroke(oval(1060, 560, 66, 64), '#6B3A2A', 9, 0.35),
    at(150, 262, fill(box(10, 14, 440, 270, 4), C.dusk, 0.3) + letter(), 1, -5),
    at(690, 250, fill(box(12, 14, 330, 392, 4), C.dusk, 0.3) + list(), 1, 4),
    at(420, 96, editor()),
    magnifier(372, 486, at(-176, 32, smudged(['clock'], 104))),
    at(906, 634, writingHand()),
    dusk(600, 400, 820, '#1B1238', 0.8),
  ].join('');
}
