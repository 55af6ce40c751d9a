// On board a writer's ship. Its mainsail is a sheet of paper: the cards are dealt onto it, and with every pair
// that is found more of the picture on the sail comes out.
import { at, clip, fade, fill, litFromAbove, shape, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble, star } from '../../drawing/shapes';

const WOOD = '#B97F55';
const SAIL = '#F3E4C2';

/** Stretched over the width of the stage: the sky, and below the horizon the sea. */
export function sky() {
  const air = fade('#58B4E4', '#DDF4F6', 0, 520);
  const water = fade('#4BAFC9', '#256F9C', 520, 768);
  return air.def + water.def + fill('M0 0H1V520H0Z', air.url) + fill('M0 520H1V768H0Z', water.url);
}

/** The left half of the picture on the sail: a whale that swims towards us. Its middle is at x 0. */
function whale(ink: string) {
  const body = 'M9 -92C-150 -92 -236 -10 -236 66C-236 130 -130 168 9 168Z';
  const belly = 'M9 96C-80 96 -150 74 -196 34C-200 120 -110 168 9 168Z';
  return [
    fill(leaf(-206, 84, 120, 66, -118, -0.12), ink),
    fill(body, ink),
    clip(
      body,
      fill(belly, SAIL, 0.62) +
        stroke('M0 100V180M-44 96Q-42 130 -36 180M-88 86Q-84 124 -72 170M-130 70Q-124 100 -112 150', ink, 6),
    ),
    fill(oval(-138, 6, 21, 25), SAIL) +
      fill(oval(-133, 9, 12, 16), mix(ink, C.ink, 0.4)) +
      fill(oval(-138, 2, 4.5), SAIL),
    fill(oval(-176, 44, 18, 10), C.coral, 0.3),
    stroke('M9 -106V-140Q6 -196 -42 -200Q-88 -202 -86 -164Q-84 -142 -64 -144', ink, 17),
    fill(oval(-106, -118, 9, 12) + oval(-38, -232, 8, 11) + oval(-124, -190, 7, 10), ink),
  ].join('');
}

/** A pencil that carries the sail. */
function mast(x: number, colour: string) {
  return (
    fill(box(x - 19, -20, 38, 700), colour) +
    fill(box(x - 7, -20, 14, 700), C.white, 0.3) +
    fill(box(x - 19, -20, 5, 700) + box(x + 14, -20, 5, 700), C.dusk, 0.14)
  );
}

/** The left half, 640 by 757; the same half mirrored makes the right one. */
export const ship = () => litFromAbove(half);

function half() {
  const sail = 'M640 34H196Q170 200 176 360Q178 520 198 664Q420 690 640 690Z';
  const ruled = Array.from({ length: 13 }, (_, i) =>
    stroke(`M160 ${84 + i * 46}Q400 ${92 + i * 46} 640 ${92 + i * 46}`, mix(SAIL, C.blue, 0.3), 2.5, 0.6),
  ).join('');
  const shroud = Array.from({ length: 9 }, (_, i) => {
    const t = (i + 1) / 10;
    return `M${150 - 176 * t} ${20 + 540 * t}L${150 - 40 * t} ${20 + 540 * t}`;
  }).join('');
  const rail = Array.from({ length: 6 }, (_, i) => {
    const x = -6 + i * 32;
    const colour = [C.coral, C.gold, C.purple][i % 3] ?? C.gold;
    return (
      fill(box(x, 566, 18, 90, 3), mix(colour, WOOD, 0.35)) + fill(box(x + 6, 566, 6, 90, 3), C.white, 0.25)
    );
  }).join('');
  const deck = 'M-10 640H640V760H-10Z';
  const planks = [60, 190, 320, 440, 545]
    .map((x) => `M${x + (640 - x) * 0.12} 640L${x - (640 - x) * 0.2} 760`)
    .join('');
  return [
    stroke('M150 10L-40 560M150 10L110 560', mix(WOOD, C.dusk, 0.3), 5) +
      stroke(shroud, mix(WOOD, C.dusk, 0.3), 3.5),
    fill(deck, WOOD) +
      clip(deck, stroke(planks, mix(WOOD, C.dusk, 0.24), 4) + fill('M-10 640H640V656H-10Z', C.dusk, 0.16)),
    rail,
    soft(box(-30, 548, 230, 24, 10), mix(WOOD, C.dusk, 0.14), 5),
    mast(150, C.gold) + soft(box(116, 668, 68, 26, 9), mix(WOOD, C.dusk, 0.2), 5),
    fill('M640 46H206Q182 200 188 360Q190 520 210 680Q420 706 640 706Z', C.dusk, 0.14),
    fill(sail, SAIL),
    clip(
      sail,
      `${ruled}${stroke('M214 20Q192 360 222 700', mix(SAIL, C.coral, 0.6), 3, 0.7)}${at(640, 380, whale(mix(SAIL, C.blue, 0.3)))}`,
    ),
    soft(limb('96,30 700,30', 13, 15), mix(WOOD, C.dusk, 0.1), 5),
    [240, 340, 440, 540, 640].map((x) => fill(box(x - 7, 14, 14, 34, 6), mix(SAIL, C.earth, 0.3))).join(''),
  ].join('');
}

/** An upright barrel, 94 by 106. Somebody lives in the red ones; the blue ones hold paper. */
export function barrel(kind: 'red' | 'blue') {
  const wood = kind === 'red' ? '#C9554B' : '#3F7FC0';
  const hoop = mix(C.gold, C.earth, 0.35);
  const staves = stroke('M26 0Q22 52 26 110M44 0V110M62 0Q66 52 62 110', mix(wood, C.dusk, 0.28), 2.5);
  const body = 'M14 24Q44 16 74 24Q88 60 76 98Q44 108 12 98Q0 60 14 24Z';
  const bands = stroke('M2 44Q44 54 86 44M2 80Q44 92 86 80', hoop, 8);
  const rolls =
    at(34, 20, shape(box(-7, -16, 14, 34, 4), C.paper, 3, { line: 5 }), 1, -14) +
    at(54, 22, shape(box(-7, -13, 14, 34, 4), C.white, 3, { line: 5 }), 1, 12);
  const peeking = [33, 55]
    .map(
      (x) =>
        fill(oval(x, 23, 8.5, 9), C.white) +
        fill(oval(x - 1, 23, 4.6, 5.6), '#2b1540') +
        fill(oval(x - 2.5, 21, 1.8), C.white),
    )
    .join('');
  const lid = shape(pebble(0, 0, 72, 14, 0.6), mix(wood, C.white, 0.12), 3, { line: 5 });
  return [
    fill(oval(50, 99, 44, 7), C.dusk, 0.18),
    kind === 'blue' ? rolls : '',
    shape(body, wood, 6, { line: 6, inside: staves + bands }),
    kind === 'red' ? fill(oval(44, 25, 30, 9), C.dusk) + peeking + at(44, 5, lid, 1, -7) : '',
  ].join('');
}

/** 244 by 150. The ship's cannon looks out to sea and has been silent for so long that a daisy grows in it. */
export function cannon() {
  const iron = '#5E6C98';
  const wheel = (x: number, r: number) =>
    shape(oval(x, 104, r), C.earth, 5, { line: 6, inside: fill(oval(x, 104, r * 0.3), C.gold) });
  const petals = [0, 72, 144, 216, 288].map((turn) => leaf(0, 0, 15, 11, turn)).join('');
  const parts = [
    fill(oval(130, 124, 110, 9), C.dusk, 0.18),
    stroke('M150 34Q146 18 152 4', C.leaf, 5),
    at(152, 2, shape(petals, C.white, 2, { line: 4, shade: 0.1 }) + fill(oval(0, 0, 5), C.gold)),
    shape(oval(204, 63, 12), C.gold, 4, { line: 6 }),
    shape('M0 36L140 27H182Q194 27 194 39V87Q194 99 182 99H140L0 88Z', iron, 9, {
      line: 6,
      inside: fill('M92 0H106V130H92ZM20 0H32V130H20ZM164 0H178V130H164Z', C.gold),
    }),
    shape('M60 76H214Q224 76 222 88L214 108H48Z', '#C9554B', 6, {
      line: 6,
      inside: fill(star(136, 92, 12), C.gold),
    }),
    wheel(82, 20) + wheel(186, 20),
  ];
  return at(4, 16, parts.join(''));
}
