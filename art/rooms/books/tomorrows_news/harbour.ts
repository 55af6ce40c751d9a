// The harbour, seen from its wall: the town on the left, the open sea on the right.
import { at, clip, fill, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { box, curve, oval, type Point } from '../../../drawing/shapes';
import { sunlight } from '../hic/places';
import { wash } from '../nothing_happened/things';
import { air, house, moon, SKIES, type Sky, stars, tower } from './town';

const HORIZON = 330;
const WATER = 800;

type Hour = {
  sky: Sky;
  /** What the land's daylight is multiplied by. */
  tint: string;
  water: readonly [far: string, near: string];
  glints: string;
  time: readonly [number, number];
  /** The boats lie up or down the stream from their buoys, whichever way it runs. */
  way: 1 | -1;
  /** How many marks of the pole are under water. */
  tide: number;
  lamps: 0 | 1;
  heaven: string;
  glitter: string;
};
/** What the moon writes on the water. */
const glitter = (x: number) =>
  stroke(
    Array.from({ length: 26 }, (_, i) => {
      const y = HORIZON + 6 + i * 13;
      const half = 16 + ((i * 29) % 34) + i * 1.4;
      return `M${x - half + ((i * 17) % 23) - 11} ${y}h${half * 1.7}`;
    }).join(''),
    '#FFE9B0',
    4,
    0.55,
  );

export const HOURS = {
  midnight: {
    sky: SKIES.night,
    tint: '#7E86CC',
    water: ['#3E5FA6', '#14234F'],
    glints: '#FFE9B0',
    time: [12, 0],
    way: 1,
    tide: 2,
    lamps: 1,
    heaven:
      moon(960, 120, 52) +
      stars('70,60,4 330,90,3 470,40,4 620,150,3 760,60,4 1120,50,3 1170,210,4 520,230,3'),
    glitter: glitter(960),
  },
  six: {
    sky: SKIES.dawn,
    tint: '#E3C9DC',
    water: ['#F2BFA6', '#4F7DB4'],
    glints: '#FFF3DC',
    time: [6, 0],
    way: -1,
    tide: 5,
    lamps: 0,
    heaven: sunlight(880, 340, 560, '#FFF0C8'),
    glitter: '',
  },
} satisfies Record<string, Hour>;

const SAILS = [C.coral, C.gold, C.purple, C.blue, C.orange, C.leaf];

/** Folded from a page; its bow is on the right and has an eye. (0, 0) is the water under its middle. */
export const boat = (i: number) => {
  const colour = SAILS[i % SAILS.length] ?? C.coral;
  const hull = 'M-96 -44L-84 -2Q0 14 74 -2L128 -70Q60 -44 0 -44Z';
  return [
    fill(box(-8, -196, 15, 160), mix(colour, C.dusk, 0.1)) +
      fill('M-8 -196L0 -220L7 -196Z', C.cream) +
      fill('M-3 -211L0 -220L3 -211Z', C.dusk),
    soft('M-12 -186L-76 -170L-12 -150Z', colour, 4),
    soft('M-62 -44L-14 -92L34 -44Z', '#DCE3EE', 4),
    soft(hull, '#FFFBEF', 8) +
      clip(hull, stroke('M-100 -30Q10 -22 130 -62M-100 -16Q10 -8 130 -44', '#9CC3E6', 3)) +
      fill(oval(84, -38, 7), C.white) +
      fill(oval(86, -38, 4), C.dusk),
  ].join('');
};

/** Nine buoys; each boat lies beside its own. */
const MOORINGS = [
  [640, 366, 0.36],
  [850, 360, 0.36],
  [1070, 368, 0.36],
  [560, 448, 0.52],
  [800, 438, 0.52],
  [1040, 452, 0.52],
  [410, 576, 0.76],
  [680, 562, 0.76],
  [940, 588, 0.76],
] as const;

function moored([x, y, s]: readonly [number, number, number], i: number, { way, tint }: Hour) {
  const far = -way * 176;
  const ship = at(far, 0, way > 0 ? boat(i) : `<g transform="scale(-1 1)">${boat(i)}</g>`);
  const rope = `M${far + way * 120} -64Q${far * 0.2} -14 0 -12`;
  return at(
    x,
    y,
    [
      fill(oval(far, 6, 104, 9), C.dusk, 0.22),
      tinted(ship, tint),
      stroke(rope, mix('#F0E2C4', tint, 0.5), 3.5),
      tinted(soft(oval(0, -8, 17, 15), '#E8434F', 4) + fill(oval(0, 4, 26, 5), C.white, 0.5), tint),
    ].join(''),
    s,
  );
}

/** Its marks tell how high the water is; the top is at (0, 0). */
export function pole({ tide, tint }: Hour) {
  const step = 27;
  const marks = [6, 5, 4, 3, 2, 1].map(
    (mark, i) =>
      fill(box(-24, i * step + 10, 20, 6), C.ink) +
      text(9, i * step + 21, mark, 24, C.ink, { font: 'Lato Black' }),
  );
  const surface = (6 - tide) * step + 8;
  const dry = `M-60 -60H60V${surface}H-60Z`;
  return (
    clip(
      dry,
      tinted(shape(box(-24, -8, 48, 300, 6), '#F4EBDD', 6, { line: 9, inside: marks.join('') }), tint),
    ) + stroke(`M-50 ${surface}H50M-66 ${surface + 10}H24`, C.white, 4, 0.6)
  );
}

/** Everybody knows the town hall by its columns, under the largest book of all. */
function hall(tint: string) {
  const columns = [-66, -34, 0, 34, 66].map((x) => box(x - 8, -84, 16, 84, 3)).join('');
  return tinted(
    soft(box(-82, -88, 164, 88), '#D8C3AC', 4) +
      soft(columns, '#FBF1DE', 4) +
      soft(box(-94, -98, 188, 16, 4) + box(-94, -10, 188, 14, 3), '#EFDCC0', 4) +
      fill('M-96 -92L0 -150L96 -92Z', '#EBD9BE') +
      fill('M-108 -96L0 -158L108 -96L98 -84L0 -140L-98 -84Z', '#F2F4F8') +
      soft('M-114 -98L0 -168L114 -98L108 -90L0 -154L-108 -90Z', C.wrong, 4),
    tint,
  );
}

const WALL = '#9C8DBE';
/** The wall on which we stand, with whoever is on it and what stands in the water before it. */
export function wall(hour: Hour, y = 700) {
  const joints = Array.from({ length: 9 }, (_, i) => `M${40 + i * 148} ${y + 4}l-16 44`).join('');
  return tinted(
    fill(`M-20 ${y}H1220V820H-20Z`, mix(WALL, C.dusk, 0.34)) +
      soft(box(-20, y - 4, 1240, 54, 8), WALL, 7) +
      stroke(joints, mix(WALL, C.dusk, 0.35), 4),
    hour.tint,
  );
}

export function harbour(hour: Hour) {
  const { sky, tint, water, glints, time, lamps } = hour;
  const shine = Array.from({ length: 34 }, (_, i) => {
    const y = HORIZON + 12 + ((i * 71) % 440);
    const x = (i * 331) % 1200;
    return `M${x} ${y}h${14 + (y - HORIZON) * 0.16}`;
  }).join('');
  const land: Point[] = [
    [-40, 412],
    [120, 404],
    [300, 384],
    [400, 356],
    [452, 334],
  ];
  return [
    air(sky, HORIZON),
    hour.heaven,
    wash(`M-20 ${HORIZON}H1220V820H-20Z`, water[0], water[1], HORIZON, WATER),
    stroke(shine, glints, 3.6, 0.4),
    hour.glitter,
    at(0, 0, tinted(soft(`${curve(land)}V334H-40Z`, '#CDB6A0', 4), tint)),
    at(22, 372, house(3, 120, 170, [lamps, 0, 0, 0], tint)),
    at(122, 374, tinted(tower({ time }), tint), 0.4),
    at(258, 374, hall(tint)),
    at(372, 352, house(1, 62, 58, [0, 0], tint)),
    MOORINGS.map((place, i) => moored(place, i, hour)).join(''),
  ].join('');
}
