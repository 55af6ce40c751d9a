import { at, fill, flip, soft, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { tuft } from '../../drawing/scenery';
import { curve, leaf, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { drawRig } from '../../rigging/preview';
import { BUSH } from './bush';
import { FAR_SIDES } from './farSides';
import { type Guest, hole } from './guests';
import { horn } from './horns';
import { FRONTS } from './nearThings';
import { LEFT_SIDES, RIGHT_SIDES } from './sides';

const GROUND = '#79b324';

/** The old stump from which the flowers call, (0, 0) in the middle of its foot. */
function stump() {
  const rings = [78, 56, 32, 12].map((r) => oval(0, -118, r, r * 0.24)).join('');
  const call = (x: number, y: number, turn: number) =>
    at(x, y, stroke('M0 -22Q14 0 0 22M22 -38Q46 0 22 38M46 -54Q78 0 46 54', '#FFF3B8', 8, 0.85), 1, turn);
  const stalk = (d: string) => stroke(curve(d), '#2F6B42', 19) + stroke(curve(d), '#4FA35B', 12);
  return [
    fill(oval(16, 6, 196, 26), C.dusk, 0.18),
    soft('M-98 -118Q-92 -50 -150 2Q-96 -10 -62 12Q0 -2 58 14Q96 -8 156 4Q94 -50 98 -118Z', '#93674A', 13),
    stroke('M-56 -92Q-64 -50 -76 -22M10 -84Q6 -46 14 -14M62 -92Q66 -60 82 -28', '#6C4A3A', 6, 0.5),
    soft(oval(0, -118, 98, 27), '#E3BD8C', 5) + stroke(rings, '#B98A5E', 4, 0.7),
    stalk('-8,-116 -18,-174 -6,-226') +
      stalk('-26,-114 -78,-170 -104,-206') +
      stalk('20,-114 70,-160 110,-190'),
    soft(leaf(-34, -112, 74, 34, -62) + leaf(34, -112, 74, 34, 62) + leaf(6, -110, 52, 26, 24), '#5FB05F', 6),
    call(-232, -254, 202) + call(106, -338, -60) + call(248, -226, -16),
    at(
      -104,
      -208,
      flip(() => horn(C.gold)),
      0.86,
      18,
    ),
    at(110, -192, horn(C.coral), 0.92, -14),
    at(-6, -228, horn(C.purple), 1.12, -62),
  ].join('');
}

const GUESTS: readonly (readonly [x: number, y: number, size: number, kind: number, who?: Guest])[] = [
  [196, 226, 0.8, 0, { frame: 5, kind: 0, fur: '#D05757', horn: '#C0614B' }],
  [392, 204, 0.74, 1, { frame: 22, kind: 2, fur: '#E09439', horn: '#943737' }],
  [902, 214, 0.78, 2, { frame: 84, kind: 3, fur: '#E5693E', horn: '#B54526' }],
  [148, 470, 1, 2, { frame: 37, kind: 1, fur: '#CD6035', horn: '#BB713F' }],
  [902, 486, 1, 1, { frame: 5, kind: 3, fur: '#D98A3A', horn: '#A24A36' }],
  [452, 596, 1.06, 0, { frame: 14, kind: 0, fur: '#D9694F', horn: '#B5623C' }],
];

/** 1280 by 768: the flowers call, and out of every hole somebody listens. The view begins near its middle. */
export const opening = () =>
  [
    fill('M0 0H1280V768H0Z', GROUND),
    FAR_SIDES[0]?.(),
    GUESTS.slice(0, 3)
      .map(([x, y, ...more]) => hole([x, y], more[0], more[1], GROUND, more[2]))
      .join(''),
    LEFT_SIDES[0]?.(),
    RIGHT_SIDES[2]?.(),
    at(660, 516, stump()),
    many('470,520,1 860,520,1 560,560,.8 790,556,.8', (x, y, size) => tuft(x, y, size, '#5C9A2A')),
    at(0, 500, drawRig(BUSH, {}, {}, 'bush2')) +
      at(
        1280,
        500,
        flip(() => drawRig(BUSH, {}, {}, 'bush1')),
      ),
    GUESTS.slice(3)
      .map(([x, y, ...more]) => hole([x, y], more[0], more[1], GROUND, more[2]))
      .join(''),
    FRONTS[0]?.(),
  ].join('');
