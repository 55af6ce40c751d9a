// The crocodiles' ships: boats folded from a page of a writing book, a pencil for a mast, a towel for a sail.
import { at, fill, shape, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval, pebble } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { CROC_BOY, CROC_CAPTAIN, CROC_MATE } from './crocodiles';
import { PORTS } from './places';

export type ShipClass = 0 | 1 | 2 | 3 | 4;

/** Each ship has its own paper and towel, and more ports than the one before. */
const CLASSES = [
  { paper: '#FFF7E4', towel: C.coral, masts: [-19] },
  { paper: '#E3F1FB', towel: C.gold, masts: [-92, 84] },
  { paper: '#FCE3DF', towel: C.sprout, masts: [-96, 88] },
  { paper: '#EDE3FA', towel: C.orange, masts: [-100, 92] },
  { paper: '#FFEDB8', towel: C.purple, masts: [-104, 96] },
] as const;

const port = (x: number, y: number) =>
  shape(oval(x, y, 15), '#D9DEE8', 3, { line: 6 }) + fill(oval(x, y, 9), C.dusk, 0.85);

function mast(x: number, towel: string, height: number) {
  const [top, width] = [-60 - height, height * 0.92];
  const [left, right, foot] = [x - width / 2, x + width / 2, top + height * 0.86];
  const cloth = `M${left} ${top + 26}Q${x} ${top + 42} ${right} ${top + 26}Q${right + 20} ${(top + foot) / 2} ${right - 4} ${foot}Q${x} ${foot + 24} ${left + 4} ${foot}Q${left + 20} ${(top + foot) / 2} ${left} ${top + 26}Z`;
  const stripes = stroke(
    `M${left - 20} ${top + 56}Q${x} ${top + 74} ${right + 30} ${top + 56}M${left - 20} ${foot - 16}Q${x} ${foot + 4} ${right + 30} ${foot - 16}`,
    C.white,
    11,
  );
  const teeth = `M${x - 27} ${top + height * 0.5}h54l-9 20l-9 -14l-9 14l-9 -14l-9 14Z`;
  return [
    shape(box(x - 7, top, 14, height + 90, 2), C.gold, 4, { line: 6 }),
    shape(`M${x - 7} ${top}L${x} ${top - 24}L${x + 7} ${top}Z`, C.cream, 2, { line: 6 }) +
      fill(`M${x - 3} ${top - 14}L${x} ${top - 24}L${x + 3} ${top - 14}Z`, C.dusk),
    shape(cloth, towel, 7, { line: 6, inside: stripes + fill(teeth, C.white) }),
    shape(box(left - 10, top + 18, width + 20, 11, 5), C.earth, 3, { line: 6 }),
  ].join('');
}

/** Foam where the paper meets the water: heaps at bow and stern, little between. */
export const bowWave = (reach: number) => {
  const heaps: [number, number, number][] = [
    [-1.16, 62, 26],
    [-1.02, 70, 44],
    [-0.82, 58, 30],
    [-0.62, 64, 20],
    [-0.3, 86, 13],
    [0.06, 96, 16],
    [0.4, 80, 12],
    [0.66, 62, 22],
    [0.86, 64, 36],
    [1.04, 74, 48],
    [1.2, 58, 24],
  ];
  return (
    fill(oval(10, 128, reach + 70, 16), '#0F4A68', 0.35) +
    soft(
      heaps
        .map(([at, width, height]) => pebble(at * reach, 128 - height, width, height + 6, 0.7, 0.9))
        .join(''),
      '#F6FBFD',
      5,
    ) +
    stroke(`M${-reach - 92} 140h60M${reach + 44} 138h62`, C.white, 4, 0.55)
  );
};

const reachOf = (kind: ShipClass) => 236 + kind * 8;

/** The masts from the left, each with its towel. */
export const mastsOf = (kind: ShipClass) => {
  const { towel, masts } = CLASSES[kind];
  return masts.map((x, i) => () => mast(x, towel, masts.length > 1 ? 164 - i * 14 : 190));
};

/** The far half of the boat, behind its crew. */
export function farSide(kind: ShipClass) {
  const reach = reachOf(kind);
  const d = `M${-reach + 44} -12L-12 -74Q0 -84 12 -74L${reach - 44} -12V40H${44 - reach}Z`;
  return shape(d, mix(CLASSES[kind].paper, C.dusk, 0.1), 6, { line: 6, lit: 0 });
}

export function hull(kind: ShipClass) {
  const reach = reachOf(kind);
  const rules = [28, 46, 64, 82, 100]
    .map((y) => `M${-reach - 20} ${y - 20}Q0 ${y + 16} ${reach + 20} ${y - 20}`)
    .join('');
  const d = `M${-reach} -36Q${-reach - 4} -44 ${-reach + 6} -42Q0 60 ${reach - 6} -42Q${reach + 4} -44 ${reach} -36L${reach - 82} 116Q0 134 ${82 - reach} 116Z`;
  return (
    shape(d, CLASSES[kind].paper, 10, {
      line: 7,
      lit: 0,
      shade: 0.18,
      inside:
        stroke(rules, '#8FBDE6', 3, 0.8) +
        stroke(`M${-reach + 92} -60L${-reach + 128} 140`, '#F2909A', 3) +
        fill('M0 10L-60 140H60Z', C.dusk, 0.06),
    }) + PORTS[kind]?.map(([x, y]) => port(x, y)).join('')
  );
}

/** Who looks over the edge: the eyes' picture by place. */
type Crew = { captain?: string; mates?: readonly (readonly [x: number, eyes: string])[] };

/** A ship seen from near; (0, 0) is the middle of the stage, its waterline lies 112 below. */
export function paperShip(kind: ShipClass, crew: Crew = {}) {
  const figure = (x: number, who: typeof CROC_MATE, eyes: string) =>
    at(x, 74, drawRig(who, {}, { eyes, ring: null, ringBehind: null, tail: null }), 0.31);
  return [
    ...mastsOf(kind).map((draw) => draw()),
    farSide(kind),
    ...(crew.mates ?? []).map(([x, eyes], i) => figure(x, i % 2 ? CROC_BOY : CROC_MATE, eyes)),
    crew.captain ? figure(-4, CROC_CAPTAIN, crew.captain) : '',
    hull(kind),
    bowWave(reachOf(kind) - 84),
  ].join('');
}

/** What a shot leaves in the paper: a torn flap, and a plaster at once. */
export const tear = (x: number, y: number, turn: number, isMended = true) =>
  at(
    x,
    y,
    shape('M-24 -4L-8 -20L2 -8L20 -18L16 2L28 14L4 12L-6 24L-12 8Z', '#3C6E8E', 3, { line: 5, lit: 0 }) +
      (isMended
        ? shape(box(-26, -8, 52, 16, 8), C.cream, 3, {
            line: 5,
            inside: fill(box(-9, -8, 18, 16), '#EAC08E'),
          })
        : ''),
    1,
    turn,
  );
