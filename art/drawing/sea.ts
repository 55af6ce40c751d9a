import { at, fade, fill, soft, stroke } from './paint';
import { C, mix } from './palette';
import { hill } from './scenery';
import { leaf, limb, oval, pebble } from './shapes';

const DEEP_SEA = '#155E85';

/** Something seen through so much water: 0 near, 1 far. */
const through = (colour: string, far: number) => mix(colour, '#2E93BD', far);

/** A tuft of long sea grass. */
export const seaGrass = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    [-30, -14, 2, 16, 32]
      .map((lean, i) =>
        soft(leaf(lean * 0.7, 4, 150 + ((i * 53) % 70), 24, lean * 0.5, lean > 0 ? 0.14 : -0.14), colour, 4),
      )
      .join(''),
    scale,
  );

export const coral = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    soft(
      limb('0,10 -4,-50 0,-120', 15, 11) +
        limb('-2,-40 -44,-70 -50,-118', 11, 9) +
        limb('0,-60 40,-84 46,-140', 11, 9) +
        limb('44,-100 74,-116 76,-146', 8, 7),
      colour,
      5,
    ),
    scale,
  );

const brain = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    soft(pebble(0, -70, 130, 84, 0.6), colour, 8) +
      stroke(
        'M-40 -34Q-20 -58 0 -36T40 -38M-44 -10Q-20 -28 4 -10T46 -14',
        mix(colour, C.white, 0.35),
        5,
        0.6,
      ),
    scale,
  );

export const fish = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    soft(leaf(26, 0, 40, 36, 62) + leaf(26, 0, 40, 36, 118), colour, 3) +
      soft(oval(0, 0, 34, 20), colour, 5) +
      fill(oval(-16, -4, 4), C.dusk, 0.7),
    scale,
  );

/** The bottom of the sea, 1280 by 768: lively at the edges, quiet in the middle where the words are. */
export function seabed() {
  const water = fade('#69C9E2', DEEP_SEA, 0, 768);
  const ray = (x: number, width: number, lean: number, alpha: number) =>
    fill(`M${x} -10h${width}l${lean + width} 640h${-width * 3}Z`, C.white, alpha);
  return [
    water.def + fill('M0 0H1280V768H0Z', water.url),
    ray(120, 60, 150, 0.1) + ray(290, 36, 190, 0.08) + ray(420, 90, 240, 0.07) + ray(700, 40, 260, 0.06),
    hill('-40,430 120,380 330,440 560,400 800,450 1040,390 1320,440', through('#4FB7C9', 0.35), '#2381A8'),
    fish(300, 300, 0.55, through(C.gold, 0.5)) +
      fish(372, 326, 0.45, through(C.gold, 0.55)) +
      fish(1010, 250, 0.5, through(C.coral, 0.5)),
    seaGrass(178, 424, 0.5, through(C.leaf, 0.55)) + seaGrass(1098, 420, 0.56, through(C.leaf, 0.55)),
    hill('-40,560 200,520 460,566 760,540 1060,566 1320,520', '#3FA3B8', '#1E769B'),
    brain(96, 566, 0.8, through(C.purple, 0.4)) + coral(1184, 552, 0.8, through(C.coral, 0.34)),
    hill('-40,668 260,640 560,672 900,648 1320,676', '#E3CF9C', '#B39A6E'),
    fill(oval(420, 704, 60, 9) + oval(860, 724, 80, 10) + oval(640, 748, 50, 7), '#B59D74', 0.5),
    seaGrass(66, 762, 1.2, '#2F9C6C') + seaGrass(1226, 766, 1.24, '#2F9C6C'),
    coral(178, 756, 1, through(C.coral, 0.12)) +
      brain(1100, 752, 0.95, through(C.orange, 0.2)) +
      coral(1030, 764, 0.56, through(C.gold, 0.18)),
  ].join('');
}

/** An air bubble in a 160 by 160 box, with its light at another place each time. */
export const bubble = (turn: number) =>
  at(
    80,
    80,
    `${fill(oval(0, 0, 72), C.white, 0.16)}${stroke(oval(0, 0, 70), C.white, 7, 0.75)}${stroke('M-46 -14A48 48 0 0 1 -14 -46', C.white, 12, 0.9)}${fill(oval(34, 30, 9), C.white, 0.6)}`,
    1,
    turn,
  );
