import { paperHat } from '../../../drawing/hats';
import { at, clip, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, lineOf } from '../../../drawing/palette';
import { cloud, hill, ruled } from '../../../drawing/scenery';
import { box, limb, oval, pebble } from '../../../drawing/shapes';
import { WORDS } from '../../word_pictures/words';
import { elder, elderHand, PAPERS, penguin } from './cast';
import { openBook, tub, wash } from './things';
import { INK, sixLines } from './writing';

const bowl = (x: number) =>
  fill(oval(x + 14, 46, 100, 16), C.dusk, 0.18) +
  shape('M-78 -26H78Q74 40 26 46H-26Q-74 40 -78 -26Z', C.white, 8, {
    inside: stroke('M-90 0Q0 18 90 0', C.blue, 9),
  }) +
  shape(oval(0, -26, 80, 20), '#F6E3B8', 5, { line: 9 });
const teapot = () =>
  fill(oval(20, 50, 140, 18), C.dusk, 0.18) +
  stroke('M88 -40C150 -60 150 34 84 24', lineOf(C.coral), 28) +
  stroke('M88 -40C150 -60 150 34 84 24', C.coral, 15) +
  shape(limb('-70,14 -130,-20 -150,-66', 22, 13), C.coral, 6) +
  shape(pebble(0, -90, 200, 140, 0.6, 0.8), C.coral, 11, {
    inside: fill([-60, 0, 60].map((x) => oval(x, -16, 13)).join(''), C.white, 0.85),
  }) +
  shape(pebble(0, -104, 96, 34, 0.6), C.coral, 5) +
  shape(oval(0, -108, 13), C.gold, 3, { line: 9 });

/** The ducks are keeping the bath. */
function pond() {
  const duck = (x: number, y: number, i: number, s = 0.98) =>
    at(x, y, at(-102, -188, WORDS.duck()) + at(-36, -166, paperHat(PAPERS[i]), 0.46, -6), s);
  const reed = (x: number, y: number, h: number) =>
    stroke(`M${x} ${y}V${y - h}`, '#4C9F58', 6) + fill(pebble(x, y - h - 34, 13, 42, 0.5), '#8A5F4A');
  return [
    wash('M0 -80H860V600H0Z', '#8FD6EE', '#E6F6EC', 0, 260),
    cloud(150, 110, 0.5) + cloud(640, 84, 0.6),
    hill('0,236 130,190 300,230 470,176 640,222 860,180', C.vale, '#7ec490', 600) +
      ruled('0,236 130,190 300,230 470,176 640,222 860,180', 0.4),
    [86, 128]
      .map((x, i) => at(x + i * 10, 306 + i * 8, penguin({ mood: 'sad', look: [0.9, 0.4] }), 0.3))
      .join(''),
    wash('M0 300Q90 290 220 318Q420 262 860 292V600H0Z', '#5DB9DE', '#2F86B8', 280, 560),
    at(
      430,
      340,
      tub([-170, -2, 164].map((x, i) => duck(x, 12, i)).join('') + duck(-86, 62, 3) + duck(82, 62, 4)),
      0.76,
    ),
    stroke('M170 440Q220 432 270 440M600 436Q660 428 700 436M300 476Q430 464 580 476', C.white, 7, 0.7),
    reed(706, 396, 90) + reed(734, 402, 60) + reed(684, 404, 50),
  ].join('');
}

const THOUGHT = [
  [150, 250, 230],
  [270, 120, 220],
  [420, 84, 250],
  [580, 120, 220],
  [690, 250, 230],
  [580, 360, 230],
  [410, 384, 250],
  [250, 366, 230],
] as const;

const SPOON_ARM = '74,-286 196,-206 192,-250';
/** Halfway to the mouth, and full. */
const spoon = () =>
  shape(limb('10,0 -70,-52', 7, 9) + oval(-104, -74, 40, 22), '#C3CBDA', 5, { line: 10 }) +
  shape(pebble(-104, -104, 66, 32, 0.6), '#F6E3B8', 5, { line: 8 });

/** The spoon has stopped halfway. */
export function breakfast() {
  const bubble =
    THOUGHT.map(([x, y, w]) => oval(x, y, w / 2, w / 2.2)).join('') + box(150, 110, 530, 280, 40);
  return [
    wash('M-20 -20H1220V820H-20Z', '#F8E3B4', '#F0CD98', 0, 700),
    stroke(Array.from({ length: 13 }, (_, i) => `M${i * 100} 0V700`).join(''), '#FBEDCB', 40, 0.7),
    soft(box(780, 250, 330, 420, 70), '#C98D63', 8),
    at(
      944,
      776,
      elder({
        hat: 'empty',
        eyes: 'down',
        brows: 26,
        mouth: 'small',
        hasGlasses: true,
        arms: ['-74,-286 -150,-220 -190,-170', SPOON_ARM],
      }),
      0.86,
    ),
    // what he reads, he sees
    at(0, 40, fill(bubble, C.white) + stroke(bubble, C.white, 24) + clip(bubble, pond()), 0.92),
    fill(oval(748, 372, 22, 19) + oval(792, 330, 15, 13) + oval(824, 300, 9, 8), C.white),
    wash('M-20 820V620H1220V820Z', '#7FB7C9', '#4E8BA8', 620, 800),
    stroke('M-20 622H1220', '#CFE9EE', 8),
    at(
      790,
      640,
      openBook([470, 590, 116], {
        inside: sixLines([470, 590, 116]) + stroke('M60 99Q150 93 234 100M68 107Q150 101 228 108', INK, 3.5),
        rows: [{ side: 1, at: 0.8, words: 'FISH', size: 92, colour: INK }],
      }),
    ),
    at(1112, 700, bowl(0)),
    at(944, 776, at(188, -280, spoon() + elderHand(0, 0)), 0.86),
    at(300, 716, teapot()),
  ].join('');
}
