// The beach is a page: the tide rules its lines, the crabs write their tracks on them.
import { at, fade, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { pencil } from '../../drawing/scenery';
import { curve, leaf, oval, pebble } from '../../drawing/shapes';
import { bucket, castle, grass, lighthouse, parasol, starfish, towel } from './holiday';

const WIDTH = 1280; // and from there on the same again: nothing may end at the edges
const SAND = '#F3DDA4';

/** A wavy line that meets itself at the picture's edges. */
const wave = (y: number, height: number, turns: number, shift = 0) => {
  const points = Array.from({ length: turns * 4 + 3 }, (_, i) => {
    const x = ((i - 1) * WIDTH) / (turns * 4);
    const swing =
      Math.sin((i - 1 + shift) * (Math.PI / 2)) + 0.5 * Math.sin(((i - 1) * Math.PI) / turns / 2 + shift);
    return [x, y + height * swing] as [number, number];
  });
  return curve(points);
};

const scallop = (x: number, y: number, scale: number, turn: number, colour: string) =>
  at(
    x,
    y,
    fill(oval(4, 4, 17, 9), C.dusk, 0.1) +
      soft(leaf(0, 12, 32, 34, 0), colour, 3) +
      stroke('M0 10L-9 -12M0 10V-16M0 10L9 -12', mix(colour, C.white, 0.5), 2.4),
    scale,
    turn,
  );

const pebbles = (x: number, y: number, colour: string) =>
  fill(oval(x + 3, y + 4, 12, 6), C.dusk, 0.08) +
  soft(pebble(x, y - 8, 22, 15) + pebble(x + 17, y - 2, 12, 9), colour, 2);

/** A groyne of pencils that runs into the water. */
const groyne = (x: number, y: number) =>
  [C.coral, C.gold, C.purple, C.orange, C.blue]
    .map((colour, i) => {
      const height = 34 - i * 3;
      return at(
        x + i * 21,
        y - i * 9,
        fill(oval(4, 1, 13, 4), C.dusk, 0.14) +
          pencil(0, 0, height, mix(colour, C.white, 0.25)) +
          (i > 1 ? stroke('M-13 0Q0 5 13 0', C.white, 4, 0.9) : ''),
      );
    })
    .reverse()
    .join('');

/** A boat folded from a page, far out. */
const paperBoat = (x: number, y: number) =>
  at(
    x,
    y,
    soft('M-13 -12L0 -34L13 -12Z', mix(C.white, C.dusk, 0.1), 3) +
      soft('M-36 -16L0 -8L36 -16L22 6H-22Z', '#FFF7E4', 4) +
      stroke('M-30 8Q-15 3 0 8T30 8', C.white, 4, 0.9),
  );

export function beach() {
  const sand = fade(mix(SAND, C.white, 0.12), mix(SAND, C.earth, 0.16), 90, 768);
  const sea = fade('#4FB9D2', '#86D6E3', 0, 96);
  const tide = [168, 244, 320, 396, 472, 548, 624, 700];
  return [
    sand.def + sea.def + fill('M0 0H1280V768H0Z', sand.url),
    ...tide.map((y, i) => stroke(wave(y, 5, 2, i * 0.7), i % 2 ? '#E3C688' : '#FBEBC2', 3.5, 0.8)),
    scallop(86, 730, 0.9, -24, '#EBC9A0') + scallop(1210, 660, 0.8, 30, '#EBC9A0'),
    towel(466, 752, -8) + parasol(330, 822, 92, C.coral) + parasol(1066, 826, 96, C.blue),
    starfish(716, 730, '#F4A35F', 12) + grass(906, 776) + grass(210, 778),
    pebbles(1196, 322, '#E4CB9C') + pebbles(40, 428, '#E4CB9C'),
    fill(`${wave(118, 7, 3, 0.4)}V-20H-200Z`, mix(SAND, C.earth, 0.28), 0.7),
    fill(`${wave(98, 8, 3, 0.1)}V-20H-200Z`, C.white, 0.95),
    fill(`${wave(88, 8, 3, 0.1)}V-20H-200Z`, sea.url),
    stroke(wave(62, 5, 3, 1.2), C.white, 4, 0.5),
    stroke(wave(36, 4, 4, 2.1), C.white, 3, 0.35),
    lighthouse(1120, 74) + groyne(176, 122) + paperBoat(486, 58) + paperBoat(806, 42),
    castle(930, 176) + bucket(1024, 182),
  ].join('');
}

/** What a crab leaves in the sand: strokes of a pen, three a side. Multiplied onto the beach. */
export const footprint = (turn: 0 | 1 | 2) =>
  at(
    0,
    0,
    stroke(
      [
        'M-14 -5l-5 -4M-4 -6l-3 -5M6 -5l0 -5',
        'M-14 -4l-4 -5M-3 -6l-2 -5M8 -5l3 -4',
        'M-13 -6l-5 -3M-4 -5l-4 -5M7 -6l1 -5',
      ][turn] ?? '',
      '#C79A5B',
      4,
    ) + stroke('M-14 6l-5 4M-4 7l-3 5M6 6l0 5', '#C79A5B', 4),
  );

export const grit = (size: number) => fill(pebble(0, -size, size * 2, size * 1.7), '#C79A5B');
