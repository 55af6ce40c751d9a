import { at, fill, shape, soft, text } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { box, leaf, limb, pebble } from '../../../drawing/shapes';
import { someone } from '../hic/crowd';
import { sunlight } from '../hic/places';
import { goat } from '../nothing_happened/cast';
import { scatter } from '../nothing_happened/things';
import { mrsLund } from './mrsLund';
import { flake } from './things';
import { air, bell, house, tower } from './town';

const DARK = '#3E3470';
/** Two ears beside the bell, and a sack that is nearly empty. */
const cloud = () =>
  fill(
    pebble(30, -92, 46, 42, 0.58) +
      leaf(14, -78, 46, 15, 200, 0.1) +
      leaf(46, -78, 46, 15, 160, -0.1) +
      limb('30,-48 30,0', 15, 21) +
      limb('22,-44 -4,-40', 5),
    DARK,
  ) + fill('M-6 -58Q-34 -62 -46 -30Q-50 -8 -62 2H-8Q6 -24 -6 -58Z', mix(DARK, C.cream, 0.2));

const flakes = Array.from({ length: 150 }, (_, i) => {
  const y = scatter(i + 300) * 800;
  const x = 660 + (scatter(i) - 0.5) * (460 + y * 1.5);
  return at(x, y, flake(i), 0.35 + 0.6 * scatter(i + 40) ** 2, scatter(i + 600) * 120 - 60);
}).join('');

/** Near us one could read what the snow says. */
const NEAR = [
  ['noth', 478, 118, -14],
  ['ing', 596, 300, 22],
  ['weath', 886, 210, 8],
  ['er fi', 1060, 96, -24],
  ['ne', 838, 66, 30],
  ['happ', 500, 470, 12],
  ['ened', 1120, 430, -10],
  ['no', 70, 120, 18],
  ['th', 96, 330, -20],
  ['Blot', 640, 742, -8],
] as const;
const near = () =>
  NEAR.map(([part, x, y, turn]) => {
    const half = 13 + part.length * 7;
    return at(
      x,
      y,
      shape(`M${-half} -17L${half - 3} -20L${half} 16L${3 - half} 20Z`, '#FFFDF4', 4, {
        line: 0,
        lit: 0,
        shade: 0.14,
      }) + text(0, 8, part, 26, '#5A546E', { font: 'Roboto Black' }),
      1,
      turn,
    );
  }).join('');

const PEOPLE = [
  [6, 652, 706],
  [7, 960, 704],
  [9, 1090, 714],
  [10, 744, 700],
] as const;

/** Saturday at six, in the sun. */
export function snow() {
  const evening = '#FFE9D6';
  return [
    air(['#4A82BD', '#C4D9DC', '#FFD9A0'], 640),
    sunlight(1120, 330, 620, '#FFF0C0'),
    at(60, 640, house(1, 210, 300, [0, 0, 0, 0], evening)),
    at(270, 640, house(3, 170, 210, [0, 0, 0, 0], evening)),
    at(440, 640, house(5, 150, 260, [0, 0, 0, 0], evening)),
    at(960, 640, house(0, 190, 240, [0, 0, 0, 0], evening)),
    at(1150, 640, house(2, 190, 320, [0, 0, 0, 0], evening)),
    at(
      700,
      690,
      tinted(tower({ time: [6, 0], inBelfry: at(-24, -140, bell(), 0.72) + cloud() }), evening),
      0.79,
    ),
    soft(box(-20, 620, 1240, 220), '#E3C394', 4),
    flakes,
    PEOPLE.map(([who, x, y]) => at(x, y, tinted(someone(who), evening), 0.32)).join(''),
    at(836, 736, tinted(goat({ isBlowing: false, tilt: 50 }), evening), 0.5),
    at(
      312,
      880,
      mrsLund({ isGlad: true, tilt: -8, arms: ['0,0 -70,-20 -120,-90', '0,0 -70,-20 -120,-90'] }),
      1.16,
    ),
    near(),
  ].join('');
}
