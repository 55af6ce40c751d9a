import { at, fade, fill, flip, glow, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { hill } from '../../drawing/scenery';
import { coral, seaGrass } from '../../drawing/sea';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';

const SPARKS = [
  [92, 214, 4],
  [154, 330, 3],
  [236, 470, 3.4],
  [60, 420, 3],
  [300, 92, 2.6],
  [1010, 330, 3],
  [1090, 196, 4],
  [1190, 300, 3],
  [1236, 160, 2.6],
  [980, 452, 2.6],
  [1130, 420, 3.4],
  [210, 140, 3],
  [1060, 90, 3],
  [860, 60, 2.4],
  [420, 60, 2.4],
] as const;

/** A small fish asleep in its cap. */
const sleeper = (x: number, y: number, size: number, colour: string, cap: string) =>
  at(
    x,
    y,
    soft(leaf(32, 0, 40, 34, 62) + leaf(32, 0, 40, 34, 118), mix(colour, C.dusk, 0.1), 3) +
      soft(pebble(0, -30, 86, 60, 0.52, 0.8), colour, 6) +
      stroke('M-30 0Q-22 7 -14 0', C.dusk, 4) +
      stroke('M-38 13Q-32 17 -27 13', C.dusk, 3) +
      soft('M-36 -14Q-26 -52 8 -58Q44 -58 58 -22Q36 -40 12 -20Z', cap, 4) +
      soft(limb('-36,-14 -12,-24 12,-21', 6), '#EEF3FA', 2) +
      soft(oval(58, -18, 8), '#EEF3FA', 2),
    size,
  );

const books = (x: number, y: number) =>
  at(
    x,
    y,
    fill(oval(14, 2, 76, 10), C.dusk, 0.22) +
      [
        [-62, 128, '#8C7BD0'],
        [-54, 112, '#D9707A'],
        [-58, 118, '#4C9CCB'],
      ]
        .map(
          ([left, width, colour], i) =>
            soft(box(+(left ?? 0), -26 - i * 26, +(width ?? 0), 26, 6), `${colour}`, 4) +
            fill(box(+(left ?? 0) + 14, -20 - i * 26, +(width ?? 0) - 14, 13, 3), '#D9E3EE'),
        )
        .join('') +
      // a glass of water, down here
      at(
        0,
        -78,
        fill('M-17 -50H17L13 0H-13Z', '#CFF1FA', 0.35) +
          fill('M-16 -34H16L13 0H-13Z', '#9BE0F2', 0.55) +
          stroke('M-17 -50L-13 0H13L17 -50', '#E4F8FD', 3.4, 0.9),
      ),
  );

const flippers = (x: number, y: number) => {
  const one = () =>
    soft('M-10 -22Q0 -30 10 -22L22 18Q8 26 0 18Q-8 26 -22 18Z', C.coral, 4) +
    fill(oval(0, -16, 7, 5), C.dusk, 0.5);
  return at(
    x,
    y,
    fill(oval(8, 20, 56, 9), C.dusk, 0.2) + at(-25, 0, one(), 1, 8) + at(25, 2, flip(one), 1, -6),
  );
};

/** The bottom of the sea at bedtime, 1280 by 768. */
export function bedtimeSea() {
  const water = fade('#2F78AC', '#10294F', 0, 700);
  const ray = (x: number, width: number, lean: number, alpha: number) =>
    fill(`M${x} -10h${width}l${lean + width} 560h${-width * 3}Z`, '#BFE6FF', alpha);
  return [
    water.def + fill('M0 0H1280V768H0Z', water.url),
    glow(190, -10, 330, '#E6F6FF', 0.5),
    ray(90, 60, -60, 0.05) + ray(200, 40, 60, 0.05) + ray(290, 70, 190, 0.04),
    hill('-40,440 120,392 330,446 560,410 800,452 1040,396 1320,446', '#23608F', '#183F6B'),
    seaGrass(196, 440, 0.5, '#22617F') +
      seaGrass(1030, 424, 0.5, '#22617F') +
      seaGrass(1068, 426, 0.4, '#22617F'),
    hill('-40,560 200,526 460,566 760,540 1060,566 1320,524', '#1E4F7E', '#15365F'),
    SPARKS.map(
      ([x, y, r], i) =>
        glow(x, y, r * 5, i % 3 ? '#8FF0E0' : '#FFE7A0', 0.45) +
        fill(oval(x, y, r), i % 3 ? '#C9FFF2' : '#FFF3C8'),
    ).join(''),
    hill('-40,664 260,640 560,668 900,648 1320,672', '#5B6BA3', '#2E3B6C'),
    fill(oval(300, 742, 90, 9) + oval(980, 748, 110, 9), '#232E5A', 0.35),
    coral(1196, 676, 0.86, '#A65D92') + coral(96, 668, 0.7, '#7A5FB0'),
    sleeper(962, 548, 0.52, '#7FC8A0', '#F0838A') +
      sleeper(1034, 578, 0.78, '#E8A25A', '#5AA9DD') +
      sleeper(1108, 534, 0.6, '#E58A8F', '#8C7BD0'),
    seaGrass(60, 764, 1.1, '#1E7A74') + seaGrass(1232, 768, 1.2, '#1E7A74'),
    fill(oval(652, 716, 262, 20), C.dusk, 0.3), // the bed's shadow
    books(330, 716) + flippers(950, 722),
  ].join('');
}

/** The lamp's light on the word, from the lamp at (x, y); thin light keeps its colour only if it is white. */
export const lampLight = (x: number, y: number) => {
  const beam = (spread: number, alpha: number) => {
    const stops = [0, 0.2, 0.4, 0.6, 0.8, 1].map(
      (way) =>
        `<stop offset="${way}" stop-color="#fff" stop-opacity="${+(alpha * (1 - way) ** 1.4).toFixed(3)}"/>`,
    );
    return `<linearGradient id="beam${spread}" gradientUnits="userSpaceOnUse" x1="${x}" y1="0" x2="${x + 690}" y2="0">${stops.join('')}</linearGradient>${fill(
      `M${x - 6} ${y - 34}L${x + 690} ${y + 30 - spread}V${y + 90 + spread}L${x + 4} ${y + 36}Z`,
      `url(#beam${spread})`,
    )}`;
  };
  return beam(130, 0.26) + beam(80, 0.28);
};
