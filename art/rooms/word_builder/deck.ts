// The penguins' ship is a bath tub: enamel rim, slatted bath mat for a deck, a pencil for a mast, a shower curtain.
import { at, clip, fade, fill, shape, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval } from '../../drawing/shapes';
import { foam, soapBubble } from './ocean';

const ENAMEL = '#EEF5F8';
const WOOD = '#D9A468';
const BRASS = '#E8B04A';

/** Height of the far rim at x: the tub's ends rise. */
const rim = (dy: number) =>
  `M-40 ${372 + dy}C120 ${392 + dy} 330 ${412 + dy} 640 ${412 + dy}S1160 ${392 + dy} 1320 ${372 + dy}`;

/** Slats that run towards the horizon. */
export function mat() {
  const top = 508;
  const slats = Array.from({ length: 27 }, (_, i) => {
    const at = (share: number, y: number) => `${640 + (i - 13 + share) * (y === top ? 62 : 92)} ${y}`;
    return `M${at(0.04, top)}L${at(0.94, top)}L${at(0.94, 800)}L${at(0.04, 800)}Z`;
  }).join('');
  const wood = fade(mix(WOOD, C.dusk, 0.12), mix(WOOD, C.white, 0.16), top, 700);
  return (
    fill(box(-40, top, 1360, 300), mix(WOOD, C.dusk, 0.34)) +
    wood.def +
    clip(box(-40, top, 1360, 300), fill(slats, wood.url)) +
    fill(box(-40, top, 1360, 9), C.dusk, 0.14)
  );
}

/** The long ruler in which the answer's balls come to rest. */
export const ruler = () => {
  const ticks = Array.from({ length: 66 }, (_, i) => `M${-10 + i * 20} 601v${i % 5 ? 7 : 13}`).join('');
  return (
    fill(box(-40, 606, 1360, 92), C.dusk, 0.18) +
    soft(box(-40, 598, 1360, 90), '#F6D27A', 6) +
    stroke(ticks, mix('#F6D27A', C.earth, 0.7), 2.5, 0.75)
  );
};

export const mast = () =>
  fill(oval(204, 524, 44, 9), C.dusk, 0.18) +
  soft(box(172, -20, 32, 544, 3), C.gold, 8) +
  fill(box(182, -20, 9, 544), C.white, 0.2) +
  soft(box(164, 496, 48, 30, 8), BRASS, 5);

export const rod = () => stroke('M-40 34H380', mix(BRASS, C.dusk, 0.2), 9) + stroke('M-40 32H380', BRASS, 5);

/** The sail: a shower curtain, drawn aside. */
export function curtain() {
  const folds = [0, 34, 68, 102, 136];
  const cloth = 'M-20 44H152Q146 150 120 238Q112 286 128 330Q60 350 -20 338Z';
  const stripe = folds
    .map((x) => `M${x - 6} 40Q${x - 4} 160 ${x * 0.78 - 8} 240T${x * 0.86 - 4} 350`)
    .join('');
  return [
    soft(cloth, '#F7A9A4', 10),
    clip(cloth, stroke(stripe, C.white, 13, 0.75)),
    stroke(folds.map((x) => `M${x + 6} 30v18`).join(''), BRASS, 5),
    soft(box(-20, 232, 142, 16, 8), BRASS, 4),
  ].join('');
}

/** A bath towel that hangs between both parts of the ship: the camera only ever passes it. */
export const towel = () => {
  const cloth = 'M-250 -40H-16V780Q-76 800 -132 784T-250 780Z';
  const bands = [90, 250, 410, 570, 730].map((y) => `M-270 ${y}Q-130 ${y + 16} 0 ${y}`).join('');
  return soft(cloth, '#7CC7DD', 12) + clip(cloth, stroke(bands, C.white, 42, 0.8));
};

/** Where the lookout stands: a tooth mug on the mast. (0, 0) is the middle of its brim. */
export const mug = () =>
  shape('M-62 0H62L50 84Q48 92 40 92H-40Q-48 92 -50 84Z', '#7CC7DD', 8, {
    line: 6,
    inside: fill('M-70 34H70V52H-70Z', C.white, 0.85),
  }) + shape(box(-68, -9, 136, 18, 9), '#A5DDEB', 4, { line: 6 });

/** A cannon is a bath tap with a fat spout; it looks over the rim, to the upper right. */
export const cannon = () =>
  shape('M-40 64Q-36 8 0 4Q36 8 40 64Z', mix(BRASS, C.dusk, 0.16), 7, { line: 10 }) +
  at(
    0,
    0,
    shape(box(-50, -36, 140, 68, 28), BRASS, 9, {
      line: 10,
      inside: fill(box(2, -60, 13, 110), C.white, 0.4),
    }) +
      shape(box(80, -45, 30, 86, 12), mix(BRASS, C.white, 0.2), 6, { line: 10 }) +
      shape(box(-30, -74, 13, 42, 5) + box(-56, -88, 66, 20, 10), C.wrong, 5, { line: 10 }),
    1,
    -22,
  ) +
  fill('M104 6Q92 26 102 32Q114 26 104 6Z', '#BDEBF5');

/** Enamel with a thick white rim. */
const rimmed = (line: string, thick = 1) =>
  stroke(line, '#9FC6D6', 34 * thick) +
  at(0, 5 * thick, stroke(line, mix(ENAMEL, C.dusk, 0.2), 34 * thick)) +
  at(0, 2 * thick, stroke(line, C.white, 30 * thick)) +
  at(0, 10 * thick, stroke(line, '#D7E5EC', 11 * thick));

/** The tub's far side. */
export function wall() {
  const shade = fade(ENAMEL, '#C9DCE6', 400, 520);
  return (
    shade.def + fill(`${rim(24)}V520H-40Z`, shade.url) + stroke(rim(56), '#8FC6DA', 5, 0.8) + rimmed(rim(11))
  );
}

/** What opens when the ruler slides away: dark, so that light letters read on it. */
export const hold = () =>
  fill(box(-40, 592, 1360, 104), mix(WOOD, C.dusk, 0.5)) +
  fill(box(-40, 600, 1360, 88), '#123A57') +
  fill(box(-40, 600, 1360, 12), C.dusk, 0.35);

/** Along the tub, towards its end: the side with the cannons runs from the upper left to the lower right. */
export function gunDeck() {
  const [x, y] = [240, 84]; // where all lines meet
  const ray = (toX: number, toY: number, share: number) =>
    `${x + (toX - x) * share} ${y + (toY - y) * share}`;
  const [gunRim, gunFoot, farFoot, farRim] = [
    [1460, 752],
    [784, 768],
    [-226, 768],
    [-160, 304],
  ] as const;
  const deck = `M${ray(...gunFoot, 0.13)}L${ray(...gunFoot, 1.1)}L${ray(...farFoot, 1.1)}L${ray(...farFoot, 0.13)}Z`;
  const slats = Array.from({ length: 12 }, (_, i) => {
    const foot = (share: number) => -226 + ((i + share) * 1010) / 12;
    return `M${ray(foot(0.05), 768, 0.13)}L${ray(foot(0.93), 768, 0.13)}L${ray(foot(0.93), 768, 1.1)}L${ray(foot(0.05), 768, 1.1)}Z`;
  }).join('');
  const wood = fade(mix(WOOD, C.dusk, 0.16), mix(WOOD, C.white, 0.12), 180, 700);
  const inner = fade('#DCE9EF', '#BFD4DF', 150, 700);
  const end = `M${ray(...farRim, 0.2)}Q${x} ${y + 18} ${ray(...gunRim, 0.08)}`;
  return [
    inner.def,
    wood.def,
    fill(
      `M${ray(...farRim, 0.2)}Q${x} ${y + 18} ${ray(...gunRim, 0.08)}L${ray(...gunRim, 1)}V860H-160V304Z`,
      inner.url,
    ),
    fill(
      `M${ray(...gunRim, 0.08)}L${ray(...gunRim, 1)}V860L${ray(...gunFoot, 1.1)}L${ray(...gunFoot, 0.13)}Z`,
      C.white,
      0.5,
    ),
    fill(deck, mix(WOOD, C.dusk, 0.34)) + fill(slats, wood.url),
    stroke(`M${ray(1300, 800, 0.1)}L${ray(1300, 800, 1)}`, '#8FC6DA', 5, 0.8),
    rimmed(end, 0.34),
    fill(`M${ray(...farRim, 0.2)}L${ray(-160, 276, 1)}V326Z`, '#9FC6D6') +
      fill(`M${ray(...farRim, 0.2)}L${ray(-160, 280, 1)}V312Z`, C.white),
    // the rim grows thicker as it comes nearer
    ...[
      ['#9FC6D6', -1, 20],
      [C.white, -0.7, 14],
      ['#D7E5EC', 0.42, 12],
    ].map(([colour, from, to]) =>
      fill(
        `M${ray(...gunRim, 0.07)}L${x + 1220} ${y + 668 + 2.2 * Number(from) * 18}V${y + 668 + 2.2 * Number(to)}Z`,
        String(colour),
      ),
    ),
  ].join('');
}

export const foamLeft = () => foam(60, 782, 1.2) + foam(236, 790, 0.74) + soapBubble(172, 712, 46, 20);
export const foamRight = () =>
  foam(1232, 782, 1.24) +
  foam(1058, 792, 0.72) +
  soapBubble(1116, 708, 54, 0) +
  soapBubble(1152, 668, 26, 40);

// ---- the balls

const IRON = '#34395E';

export const ball = () =>
  at(
    50,
    50,
    shape(oval(0, 0, 46.5), IRON, 7, { line: 6, lit: 0.24 }) +
      stroke('M-35 -13A37 37 0 0 1 -13 -35', C.white, 6, 0.5),
  );

/** A hollow in the ruler, 100 by 58. */
export const hollow = () =>
  fill(oval(50, 29, 45, 25), '#B98643') +
  fill(oval(50, 34, 42, 19), '#D3A055') +
  stroke('M7 36A45 25 0 0 0 93 36', '#FFF0BF', 3.5);

export const hollowGlow = () =>
  fill(oval(50, 29, 44, 24), '#FFF6C9', 0.35) +
  stroke(oval(50, 29, 45, 25), '#FFF3B0', 12, 0.45) +
  stroke(oval(50, 29, 45, 25), C.white, 5);
