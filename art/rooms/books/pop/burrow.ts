// Tuft's room under the meadow, 1200 by 640, its floor at y 500.
import { at, clip, fade, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { flower, lyingBook } from '../../../drawing/scenery';
import { coral, seaGrass } from '../../../drawing/sea';
import { box, curve, leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { glow, patchwork, post, SOIL } from './things';

export const WALL = '#D39A6A';
const FLOOR = 500;

/** Roots of the meadow that hang through the ceiling. */
export const roots = (places: string, colour = '#8F5B3E') =>
  places
    .split(' ')
    .map((place) => {
      const [x = 0, y = 0, length = 0] = place.split(',').map(Number);
      return soft(
        limb(`${x},${y - 20} ${x + 6},${y + length * 0.4} ${x - 8},${y + length}`, 8, 2.5) +
          limb(`${x + 4},${y + length * 0.3} ${x + 22},${y + length * 0.62}`, 4, 2),
        colour,
        3,
      );
    })
    .join('');

/** A glow-worm's lamp on a root. */
const lamp = (x: number, y: number) =>
  stroke(`M${x} ${y - 150}V${y - 40}`, lineOf('#8F5B3E'), 7) +
  at(
    x,
    y,
    shape(pebble(0, -42, 74, 84, 0.6), '#FFF0B8', 7, {
      line: 9,
      inside: fill(leaf(0, 36, 52, 34, 0), C.gold),
    }) + shape('M-34 -28Q-30 -58 0 -60T34 -28Q0 -16 -34 -28Z', '#8E6B3A', 5, { line: 9 }),
  );

/** Tuft, painted by somebody who loves him. */
const portrait = (x: number, y: number) =>
  at(
    x,
    y,
    shape(box(-52, -60, 104, 120, 10), '#E8B04A', 6, { line: 8 }) +
      fill(box(-38, -46, 76, 92, 4), '#BFE8EA') +
      clip(
        box(-38, -46, 76, 92, 4),
        stroke('M-12 -4Q-14 -26 -28 -30M12 -4Q14 -26 28 -30M-18 -18L-10 -28M18 -18L10 -28', C.antler, 7) +
          fill(pebble(0, -12, 58, 80, 0.6), C.fur) +
          fill(oval(0, 24, 18, 12), C.cream) +
          fill(oval(-9, 6, 4) + oval(9, 6, 4), C.dusk) +
          fill(oval(0, 16, 7, 5), C.plum),
      ),
    1,
    -4,
  );

const shelf = (x: number, y: number) =>
  fill(box(x + 8, y + 14, 190, 14, 5), C.dusk, 0.16) +
  [C.coral, C.blue, C.gold, C.leaf]
    .map((colour, i) =>
      soft(
        box(x + 14 + i * 23, y - 62 + ((i * 9) % 16), 21, 62 - ((i * 9) % 16), 4),
        mix(colour, WALL, 0.25),
        4,
      ),
    )
    .join('') +
  at(
    x + 146,
    y,
    soft(pebble(0, -50, 52, 50, 0.6, 0.9), '#D9E9E6', 5) +
      fill(box(-19, -26, 38, 22, 8), C.coral, 0.75) +
      soft(box(-21, -58, 42, 13, 5), C.gold, 3),
  ) +
  soft(box(x, y, 190, 16, 5), '#8F5B3E', 4);

const CLODS = [10, 50, 84, 130, 160, 205, 240, 292, 330];
/** Somebody has come through the wall. */
const breach = (x: number, y: number, remains: string) =>
  at(
    x,
    y,
    fill(oval(8, 10, 114, 106), C.dusk, 0.14) +
      soft(
        oval(0, 0, 100, 92) +
          CLODS.map((a, i) =>
            oval(Math.cos(a / 57.3) * 96, Math.sin(a / 57.3) * 88, 18 + ((i * 7) % 12)),
          ).join(''),
        SOIL,
        6,
      ) +
      fill(oval(0, 0, 84, 76), mix(SOIL, C.dusk, 0.78)) +
      fill(oval(10, 10, 62, 54), mix(SOIL, C.dusk, 0.9)) +
      remains,
    0.8,
  );

const fromTheSea = () =>
  fill(
    'M-78 28Q0 84 78 28L64 62Q40 78 34 76V150Q28 164 22 150V82H-6V190Q-14 206 -22 190V84Q-30 82 -40 76V124Q-46 136 -52 124V66Z',
    '#5CB8DC',
    0.92,
  ) +
  stroke('M-14 110V176M28 96V136', C.white, 5, 0.6) +
  coral(54, 56, 0.56, C.coral) +
  seaGrass(-50, 62, 0.4, '#2F9C6C');

const fromTheSnow = () =>
  soft(
    pebble(0, 34, 176, 50, 0.6, 0.9) + pebble(-60, 30, 70, 46, 0.6) + pebble(64, 36, 60, 40, 0.6),
    C.white,
    6,
  ) +
  many(
    '-52,70,34 -16,76,52 24,76,36 60,70,44',
    (x, y, length) =>
      fill(`M${x - 11} ${y - 4}H${x + 11}L${x} ${y + length}Z`, '#BFE4F4') +
      fill(`M${x - 11} ${y - 4}H${x - 3}L${x} ${y + length}Z`, C.white, 0.7),
  );

const fromTheGrass = () =>
  [-72, -46, -20, 8, 36, 62, 80]
    .map((x, i) =>
      soft(
        leaf(x, 78 - Math.abs(x) * 0.3, 62 + ((i * 17) % 30), 24, (i % 2 ? 14 : -16) + x * 0.2),
        i % 2 ? '#6CC06A' : C.leaf,
        3,
      ),
    )
    .join('') +
  flower(-30, 70, 1.7, C.white) +
  flower(34, 74, 1.4, C.coral);

const BREACHES = [
  [430, 170, fromTheSea],
  [752, 146, fromTheSnow],
  [992, 178, fromTheGrass],
] as const;

/** `isDug`: three others have found the way. */
export function room({ lit = 0.5, isDug = false } = {}) {
  const wall = fade(mix(WALL, C.white, 0.1), '#B87A50', 0, FLOOR);
  const floor = fade('#A0674A', '#7C4A3A', FLOOR, 640);
  const stones =
    '130,90,26 300,60,18 1090,60,28 1060,330,18 90,330,20 560,330,16 860,40,15 250,320,14 880,320,20';
  const edge = curve('-400,508 100,496 420,504 800,494 1600,508');
  const lampX = isDug ? 596 : 640;
  return [
    wall.def + fill('M-400 -300H1600V640H-400Z', wall.url),
    many(
      stones,
      (x, y, r) =>
        fill(oval(x, y, r * 1.3, r), '#B87A50', 0.55) + fill(oval(x - 3, y - 4, r, r * 0.7), '#E0AE80', 0.5),
    ),
    glow(lampX, 110, 700, 480, lit),
    floor.def + fill(`${edge}V1200H-400Z`, floor.url) + stroke(edge, '#C98E63', 5, 0.8),
    isDug ? BREACHES.map(([x, y, remains]) => breach(x, y, remains())).join('') : portrait(480, 190),
    shelf(130, 200) + lamp(lampX, 118),
  ].join('');
}

export const rug = (x: number, y: number, wide: number) =>
  soft(oval(x, y, wide, wide * 0.17), '#D9707A', 5) +
  fill(oval(x, y, wide * 0.8, wide * 0.13), '#F3C77B') +
  fill(oval(x, y, wide * 0.56, wide * 0.09), '#7FB8C9') +
  fill(oval(x, y, wide * 0.3, wide * 0.045), '#F7E3B8');

/** The bed from its side, 500 wide; it stands on (0, 0). */
export const bed = () =>
  [
    fill(oval(24, 4, 270, 26), C.dusk, 0.22),
    post(-210, -6, 186, '#4C9FD0', 13) + post(210, -6, 120, '#EE8C90', 13),
    lyingBook(-216, -74, [432, 46], '#8E6AB8'),
    shape(box(-216, -122, 432, 50, 20), '#FFF6E6', 7, { shade: 0.14 }),
    shape(
      'M-214 -112Q-222 -66 -216 -34Q-180 -18 -144 -32T-72 -30T0 -32T72 -30T144 -32T216 -34Q222 -66 216 -112Q0 -132 -214 -112Z',
      C.gold,
      5,
      { inside: patchwork(-260, -330, 9, 6, 58) },
    ),
    post(-230, 8, 216, '#4C9FD0') + post(230, 8, 146, '#EE8C90'),
  ].join('');
