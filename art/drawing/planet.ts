import { at, clip, fill, soft, stroke } from './paint';
import { C, mix } from './palette';
import { bookHouse, cypress, flower, observatory, pencil, tree } from './scenery';
import { box, limb, oval, pebble, star } from './shapes';

const LAND = [
  pebble(-38, -66, 74, 58, 0.5) + pebble(-58, -40, 52, 44),
  pebble(34, -34, 66, 54, 0.6) + pebble(56, -6, 44, 46),
  pebble(-22, 22, 84, 40, 0.5) + pebble(-52, 16, 34, 28),
].join('');

/** The globe alone, of radius 80. */
const globe = () =>
  soft(oval(0, 0, 80), '#4FB3E0', 12) +
  clip(oval(0, 0, 80), soft(LAND, C.meadow, 5)) +
  stroke('M-52 -30A62 62 0 0 1 -22 -56', C.white, 8, 0.55);

/** Without light and shade, which would turn with it. */
const turningGlobe = () => fill(oval(0, 0, 80), '#4FB3E0') + clip(oval(0, 0, 80), fill(LAND, C.meadow));

/** Something that stands on the globe, so many degrees round it. */
const standing = (degrees: number, body: string, scale: number) =>
  `<g transform="rotate(${degrees})">${at(0, -78, body, scale)}</g>`;

/** The planet of writers, some 114 in radius: houses under books, pencils and trees all round it. */
export const littlePlanet = ({ isAwake = false, isTurning = false } = {}) =>
  [
    standing(-4, bookHouse(0, 0, 1, C.orange), 0.23),
    standing(30, pencil(0, 0, 60, C.gold) + pencil(26, 0, 84, C.coral), 0.34),
    standing(66, tree(0, 0, 1), 0.13),
    standing(96, observatory(0, 0, 1), 0.135),
    standing(132, cypress(-22, 0, 1) + cypress(34, 0, 0.7, '#5cb768'), 0.25),
    standing(168, bookHouse(0, 0, 1, C.purple), 0.21),
    standing(204, pencil(0, 0, 74, C.blue) + pencil(-26, 0, 54, C.purple), 0.34),
    standing(240, tree(0, 0, 1, '#5cb768'), 0.13),
    standing(272, bookHouse(0, 0, 1, C.coral), 0.19),
    standing(306, cypress(0, 0, 1), 0.26),
    standing(330, tree(0, 0, 1, C.leaf), 0.11),
    isAwake
      ? [14, 48, 82, 114, 150, 186, 222, 256, 290, 318]
          .map((turn, i) =>
            standing(turn, flower(0, 0, 1, [C.white, C.gold, C.coral][i % 3] ?? C.white), 0.42),
          )
          .join('')
      : '',
    isTurning ? turningGlobe() : globe(),
  ].join('');

/** The product's sign: a planet with a ring, and a pencil that has just drawn it. */
export function planetSign() {
  const ring = (sweep: 0 | 1, colour: string, width: number) =>
    stroke(`M-116 0A116 34 0 0 ${sweep} 116 0`, colour, width);
  const turned = (body: string) => `<g transform="rotate(-24)">${body}</g>`;
  const band = (sweep: 0 | 1) => ring(sweep, mix(C.gold, C.dusk, 0.55), 24) + ring(sweep, C.gold, 14);
  return turned(band(1)) + globe() + turned(band(0) + at(104, 12, writingPencil(), 0.62, 62));
}

const writingPencil = () =>
  fill('M-13 -52L0 -92L13 -52Z', C.cream) +
  fill('M-5 -76L0 -92L5 -76Z', C.dusk) +
  soft(box(-13, -54, 26, 88, 3), C.wrong, 6) +
  soft(box(-13, 26, 26, 22, 7), C.coral, 4);

export const twinkle = (x: number, y: number, r: number, colour: string = C.white) =>
  fill(star(x, y, r, 4, 0.36), colour);

/** The top of the planet with all that stands on it, 1280 wide; (0, 0) is the upper left corner. */
export function horizon(height: number) {
  const ground = (x: number) => height - 8 - 62 * (1 - ((x - 640) / 640) ** 2);
  const standingAt = (x: number, draw: (x: number, y: number) => string) => {
    const lean = (x - 640) / 60;
    return `<g transform="rotate(${lean.toFixed(1)} ${x} ${ground(x)})">${draw(x, ground(x) + 6)}</g>`;
  };
  const arc = `M0 ${height}Q640 ${height - 140} 1280 ${height}V${height + 40}H0Z`;
  return [
    standingAt(70, (x, y) => cypress(x, y, 0.55, '#74c48d')),
    standingAt(130, (x, y) => tree(x, y, 0.52, '#5cb768')),
    standingAt(236, (x, y) => bookHouse(x, y, 0.8, C.coral)),
    standingAt(
      326,
      (x, y) => pencil(x, y, 74, C.gold) + pencil(x + 24, y, 92, C.blue) + pencil(x + 48, y, 66, C.coral),
    ),
    standingAt(470, (x, y) => tree(x, y, 0.76)),
    standingAt(604, (x, y) => observatory(x, y, 0.72)),
    standingAt(770, (x, y) => bookHouse(x, y, 1.06, C.orange)),
    standingAt(890, (x, y) => cypress(x, y, 0.9) + cypress(x + 40, y, 0.66, '#5cb768')),
    standingAt(1012, (x, y) => bookHouse(x, y, 0.84, C.purple)),
    standingAt(1100, (x, y) => pencil(x, y, 60, C.purple) + pencil(x + 24, y, 78, C.gold)),
    standingAt(1190, (x, y) => tree(x, y, 0.5)),
    soft(arc, C.meadow, 9),
    clip(
      arc,
      fill(limb(`380,${height} 520,${height - 34} 720,${height - 44} 860,${height - 20}`, 16, 10), C.paper),
    ),
  ].join('');
}
