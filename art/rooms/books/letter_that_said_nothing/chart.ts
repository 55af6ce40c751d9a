import { at, clip, fill, shape, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { curve, limb, oval, type Point, pebble } from '../../../drawing/shapes';
import { traveller } from './letters';
import { dinghy, edges } from './stage';

/** Degrees east and north, as they lie on the page. */
const spot = (east: number, north: number): Point => [(east + 15) * 7.5, (66 - north) * 7.8];
const spots = (places: string) =>
  places
    .trim()
    .split(/\s+/)
    .map((place) => spot(...(place.split(',').map(Number) as Point)));

/** Takes the corners off a closed line. */
const worn = (line: readonly Point[]) =>
  line.flatMap(([x, y], i): Point[] => {
    const [u, v] = line[(i + 1) % line.length] ?? [x, y];
    return [
      [0.75 * x + 0.25 * u, 0.75 * y + 0.25 * v],
      [0.25 * x + 0.75 * u, 0.25 * y + 0.75 * v],
    ];
  });
const coast = (places: string) =>
  `M${worn(worn(spots(places)))
    .map((point) => point.map((value) => value.toFixed(1)).join(' '))
    .join('L')}Z`;

const LANDS = [
  // Europe, Asia and Africa in one line, from the north of Norway westwards
  `25,71 14,67 5,61.5 7,58 10.5,59 11.5,57 13,55.5 16,56.5 18.5,60 17.5,62 21.5,64 24.5,65.7 22,62 23,60 29,60 24,59.3
   23.5,57 21,56.5 20,54.8 14,54 11,54 10.5,57.5 8.2,57 8.5,54 5,53 2.5,51 0,49.5 -2,48.8 -4.7,48.4 -1.5,46.5 -1.5,43.5
   -9,43.2 -9.3,38.7 -8.8,37 -6,36.2 -2,36.8 0,38.7 -0.2,39.8 3,41.8 3.2,43.2 7,43.5 9,44.3 10.3,43 12.3,41.7 15.6,40
   15.8,38 17,39 18.4,40 16,41.8 13.6,43.6 12.3,45.3 13.7,45.5 16,43.5 19.4,41.8 20,39.5 21.5,37 23,36.5 23.5,38 24,40.5
   26.2,40.8 29,41 27.8,42.5 28.7,44 30.7,46.3 33.5,46 33.5,44.5 36.5,45.3 39,47 37.5,45 41.5,42 38,41 33,42 29.2,41.1
   26.2,39.5 27.5,37 30.6,36.8 34,36.2 36,36.5 35.5,33.5 34.2,31.3 32,31.2 29.5,31 25,31.7 20,32.5 19.5,30.4 15.5,32.2
   11,33.5 10.5,36.9 5,36.8 -2,35.2 -5.8,35.8 -9.5,31 -13,28 -16,24 -17,15 -13,9 -8,4.5 2,6.3 9,4 9.5,-1 13,-8 12,-17
   15,-26 18.3,-34 22,-34 27,-33.5 32.5,-28 35,-24 35,-20 40.5,-15 39,-7 41.5,-2 46,2.5 51,11.8 43.5,11.5 39.5,15.5 37,21
   33.5,28 32.5,29.9 34.2,27.9 35,28 39,21.5 42.8,15 43.5,12.8 52,16 58.8,21 59.8,22.5 56.5,25.5 51.5,24.5 48,29.8
   50.5,30 54,26.7 57,27 61.5,25 67,25 69,22 72.7,21 73,17 74.5,13.5 77.5,8.1 80,12.5 80.3,15.7 85,19.5 88,21.7 91.5,22.5
   94.3,18.5 95,15.8 97.5,16.5 98.5,11 99.5,7 103.5,1.4 103.4,4.5 100.3,7.3 99.8,13.2 102.5,12 105,8.7 107,10.5
   109.3,12.5 106,18.5 108,21.6 110.5,21 114,22.3 118.5,24.6 121.8,29 121.5,31.8 119.3,35 122.5,37 118,38.5 121.5,40.8
   125,39.6 126.5,36.5 126.5,34.5 129.3,35.3 128,39 131,42.6 135.5,44 140.5,48.5 141,53 137,54 143,59 160,60 160,80 25,80`,
  '-5.5,50 -3,51.3 -5,51.8 -4.5,53.2 -3,54 -5,55.5 -5.5,58 -3,58.6 -2,57.5 -3,56 -1.5,55 0.2,53 1.7,52.6 1,51.3 -1,50.7',
  '-10,52 -6.3,52.2 -6,54 -8,55.2 -10,54',
  '80,9.5 81.8,7.5 80.5,6 79.8,7.8',
  '95.3,5.5 98.5,3.8 104,-1 106,-5.7 102,-4 98.5,1',
  '105.5,-6.5 110,-6.5 114.4,-7.5 114,-8.6 108,-7.8',
  '109,1.5 113,3.2 117,7 119,5 117.5,1 116,-4 110.5,-3',
  '121.5,25 120.2,23 120.8,22',
  '130,31.5 131,34 136,35.7 140,38 141.5,41.3 142,39.5 140.8,35.7 136,33.6 131.5,31.3',
  '120.5,18 122,17 124,12.5 121,14',
  '49.3,-12 50.3,-16 47,-25 44,-23 44.5,-17',
  '114,-22 122,-18 129,-15 136,-12 142,-11 146,-19 160,-40 114,-40',
];
const LAKES = ['47,45 51,47 53,45 50.5,44.5 53,41.5 54,37 50,37.3 49.5,40.5'];

const world = LANDS.map(coast).join('');

/** An old sheet, folded often. */
function sheet() {
  const ripples = [46, 30, 16].map((width, i) =>
    stroke(world, mix('#8DBBC6', C.white, 0.12 + i * 0.1), width),
  );
  const lines = [0, 1, 2, 3, 4, 5, 6]
    .map((i) => `M${60 + i * 180} -10V810M-10 ${46 + i * 140}H1210`)
    .join('');
  return [
    fill('M-20 -20H1220V820H-20Z', '#8DBBC6'),
    ripples.join(''),
    fill(world, '#F1DFAE') + stroke(world, '#8A6450', 4),
    fill(LAKES.map(coast).join(''), '#8DBBC6') + stroke(LAKES.map(coast).join(''), '#8A6450', 3),
    stroke(lines, '#6F9AA8', 2, 0.4),
    clip(
      'M0 0H1200V800H0Z',
      fill('M400 0h6V800h-6ZM800 0h6V800h-6ZM0 400H1200v5H0Z', C.dusk, 0.1) +
        fill('M394 0h6V800h-6ZM794 0h6V800h-6ZM0 394H1200v6H0Z', C.white, 0.24),
    ),
  ].join('');
}

const route = (through: readonly Point[], colour: string) =>
  stroke(curve(through), '#4A3357', 11, 0.25) +
  `<g stroke-dasharray="3 17">${stroke(curve(through), colour, 9)}</g>`;

/** Its name is written on it. */
const cup = (x: number, y: number, name: string, colour: string, size = 1) =>
  at(
    x,
    y,
    stroke('M-16 -66Q-30 -84 -14 -98M12 -66Q-2 -84 14 -100', C.white, 7, 0.85) +
      stroke('M48 -36Q84 -40 74 -8Q64 10 40 2', mix(colour, C.dusk, 0.66), 19) +
      stroke('M48 -36Q84 -40 74 -8Q64 10 40 2', colour, 10) +
      shape('M-58 -52H58Q58 20 24 26H-24Q-58 20 -58 -52Z', colour, 8, { line: 10 }) +
      fill(oval(0, -50, 50, 9), '#9A5A34') +
      text(0, 4, name, 42, C.white, { font: 'Baloo 2 ExtraBold' }),
    size,
  );

const camel = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    shape(
      limb('-34,-40 -36,0', 7, 6) +
        limb('-18,-40 -16,0', 7, 6) +
        limb('26,-40 24,0', 7, 6) +
        limb('40,-40 44,0', 7, 6),
      '#A8714E',
      3,
      { line: 6 },
    ) +
      shape(
        `${pebble(2, -72, 104, 48, 0.5)}${pebble(-18, -94, 36, 40, 0.6)}${pebble(22, -94, 36, 40, 0.6)}${limb('-46,-52 -66,-50 -74,-92', 11, 9)}${pebble(-82, -108, 40, 24, 0.5)}`,
        '#C98F5F',
        5,
        { line: 7 },
      ) +
      shape('M-6 -78H12L16 -48H-10Z', C.wrong, 3, { line: 5 }),
    size,
  );

const ship = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    stroke('M-22 -20V-104M24 -20V-116', '#6E4A3C', 6) +
      shape(
        'M-50 -98Q-20 -106 6 -98Q14 -66 4 -36H-48Q-38 -66 -50 -98ZM4 -110Q30 -118 54 -110Q62 -74 52 -38H6Q18 -74 4 -110Z',
        '#FFF6E0',
        5,
        { line: 7 },
      ) +
      shape('M-76 -34L-52 -26H56L84 -40Q78 12 44 16H-46Q-72 10 -76 -34Z', '#9A6747', 6, { line: 8 }),
    size,
  );

const BY_SEA = '#2C5FA8';
const BY_LAND = '#C4532F';

/** Two ways out of China, and two names. */
export function teaMap() {
  const sea = spots(
    '119,23 112,12 107,2 104,-8 84,-16 60,-27 36,-36 14,-37 -2,-20 -13,2 -13.5,30 -12,44 -6,48.6 1,50.4 3.6,52',
  );
  const land = spots('108,34 96,41 80,43 67,40 56,43 44,50 38,55');
  const south = spots('67,40 56,36 44,38 33,40');
  return [
    sheet(),
    route(sea, BY_SEA) + route(land, BY_LAND) + route(south, BY_LAND),
    camel(716, 208, 0.84) + camel(798, 192, 0.7) + camel(500, 160, 0.6),
    ship(452, 772, 0.9) + ship(862, 560, 0.7) + ship(44, 420, 0.6),
    cup(70, 96, 'tea', BY_SEA, 0.94),
    cup(146, 224, 'thé', BY_SEA, 0.84),
    cup(400, 66, 'chai', BY_LAND, 0.9),
    cup(356, 252, 'çay', BY_LAND, 0.84),
    cup(900, 262, 'cha', BY_LAND, 1.06),
    cup(1046, 344, 'te', BY_SEA, 0.98),
    at(
      640,
      604,
      dinghy(
        at(
          0,
          -26,
          traveller({ look: [-0.6, -0.5], arms: ['-56,-130 -84,-96 -78,-60', '56,-130 96,-130 110,-150'] }),
          0.7,
        ),
      ),
      0.64,
    ),
    edges(600, 380, 900, '#3A2438', 0.42),
  ].join('');
}
