import { at, fade, fill, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { littlePlanet, twinkle } from '../../drawing/planet';
import { curve, oval, type Point } from '../../drawing/shapes';
import { pop, swoosh } from '../../sounding/instruments';
import { dice } from '../../sounding/samples';
import { rocket } from '../cast';
import { between, HEIGHT, type Shot, share, smooth, WIDTH } from '../film';
import { still } from '../still';

const SECONDS = 3.6;

/** Where the ship flies, and how big it looks: it writes a loop into the sky. */
const ROUTE: readonly (readonly [x: number, y: number, size: number])[] = [
  [-160, 640, 0.5],
  [60, 600, 0.5],
  [280, 500, 0.48],
  [440, 330, 0.46],
  [430, 160, 0.42],
  [310, 130, 0.4],
  [240, 250, 0.38],
  [330, 390, 0.35],
  [520, 410, 0.3],
  [700, 330, 0.24],
  [830, 236, 0.16],
  [905, 196, 0.08],
];

function placeAt(part: number) {
  const along = Math.max(0, Math.min(0.9999, part)) * (ROUTE.length - 3) + 1;
  const i = Math.floor(along);
  const t = along - i;
  const value = (which: 0 | 1 | 2) => {
    const [a = 0, b = 0, c = 0, d = 0] = [-1, 0, 1, 2].map((step) => ROUTE[i + step]?.[which]);
    return (
      0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t ** 3)
    );
  };
  return { x: value(0), y: value(1), size: value(2) };
}

/** Letters that the stars have learnt. */
const constellation = (points: string) =>
  stroke(`M${points.replaceAll(' ', 'L')}`, C.white, 2, 0.3) +
  points
    .split(' ')
    .map((point) => twinkle(...(point.split(',').map(Number) as Point), 9, '#cfe6ff'))
    .join('');

const sky = still({ width: WIDTH, height: HEIGHT }, () => {
  const { def, url } = fade(mix(C.night, C.dusk, 0.35), mix(C.night, C.blue, 0.3), 0, HEIGHT);
  const chance = dice(9);
  const stars = Array.from({ length: 90 }, () => oval(chance() * WIDTH, chance() * HEIGHT, 1 + 2 * chance()));
  return (
    def +
    fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, url) +
    fill(stars.join(''), C.white, 0.7) +
    constellation('560,190 590,110 620,190 608,160 572,160') +
    constellation('96,300 112,380 134,330 156,380 172,300') +
    constellation('1080,96 1150,96 1084,170 1156,170')
  );
});
const planet = still({ width: 260, height: 260, x: -130, y: -130 }, () => littlePlanet({ isAwake: true }), 4);

/** The student flies to the planet of words in a pencil, and writes on the way. */
export const flight: Shot = {
  seconds: SECONDS,
  picture(time) {
    const part = smooth(share(time, -0.5, 3.3));
    const here = placeAt(part);
    const next = placeAt(part + 0.004);
    const heading = (Math.atan2(next.x - here.x, here.y - next.y) * 180) / Math.PI;
    const written = Array.from({ length: 40 }, (_, i): Point => {
      const { x, y } = placeAt(between(Math.max(0, part - 0.62), part, i / 39));
      return [x, y];
    });
    const near = 1 + 0.3 * smooth(share(time, 0, SECONDS));
    const blink = (i: number) => 8 + 8 * Math.sin(time * 3 + i * 2);
    return [
      sky(),
      [
        [220, 80],
        [700, 560],
        [1200, 620],
        [60, 520],
        [820, 70],
      ]
        .map(([x = 0, y = 0], i) => twinkle(x, y, Math.max(2, blink(i)), C.gold))
        .join(''),
      fill(oval(960, 420, 330 * near), '#8fd3ff', 0.1) + fill(oval(960, 420, 290 * near), '#8fd3ff', 0.12),
      at(960, 420, planet(), 1.75 * near, time * 9 - 20),
      stroke(curve(written), C.white, 7, 0.9),
      part < 1 ? at(here.x, here.y, at(0, 250, rocket(time)), here.size, heading) : '',
      twinkle(905, 196, 46 * Math.sin(Math.PI * share(time, 3, 3.5)), C.white),
    ].join('');
  },
  sounds: () => [
    [0, swoosh(1.3, 300, 1300), 0.5],
    [1.2, swoosh(1.1, 1500, 500), 0.45],
    [2.2, swoosh(1, 500, 2200), 0.35],
    [3.05, pop(900, 0.12), 0.3],
  ],
};
