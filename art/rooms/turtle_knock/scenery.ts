import { at, clip, fade, fill, litFromAbove, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bookHouse, cypress, hill, pencil, tuft } from '../../drawing/scenery';
import { box, curve, leaf, limb, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

// The lagoon of the first world, in the layers that move at their own speeds.

export const HORIZON = 462;
export const SURFACE = 593;
const FAR_SEA = '#8ad6e8';
const NEAR_SEA = '#4db9dc';
const SAND = '#f3dfae';

/** Folded and thrown by somebody on the beach. */
const paperPlane = (x: number, y: number, size: number, degrees: number) =>
  `<path d="M${x - 150 * size} ${y + 46 * size}q${50 * size} ${30 * size} ${76 * size} ${-8 * size}t${50 * size} ${-28 * size}" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-dasharray="2 10" stroke-opacity=".8"/>` +
  at(
    x,
    y,
    fill('M-26 8L34 -12L-4 20Z', '#cfe3ef') +
      fill('M-30 -6L34 -12L-14 12Z', C.white) +
      fill('M-14 12L34 -12L-8 22Z', '#b4cfe0'),
    size,
    degrees,
  );

/** Sky and open sea, 1280 by 768; stands still. */
export function sky() {
  const air = fade('#6fc6e6', '#d9f3f4', 0, HORIZON);
  const sea = fade(FAR_SEA, NEAR_SEA, HORIZON, SURFACE);
  const glints =
    '60,480,50 250,498,70 470,484,44 700,506,90 930,488,60 1150,500,80 380,530,90 840,536,110 1090,548,90 120,552,100';
  return [
    air.def + fill(`M0 0H1280V${HORIZON}H0Z`, air.url),
    `<radialGradient id="lagoonSun"><stop stop-color="#fffbe0" stop-opacity=".95"/><stop offset="1" stop-color="#fffbe0" stop-opacity="0"/></radialGradient>${fill(oval(190, 120, 420, 300), 'url(#lagoonSun)')}`,
    sea.def + fill(`M0 ${HORIZON}H1280V768H0Z`, sea.url),
    fill(`M0 ${HORIZON}H1280V${HORIZON + 3}H0Z`, C.white, 0.55),
    paperPlane(430, 318, 0.9, -14) + paperPlane(982, 128, 0.6, -24),
    many(glints, (x, y, width) => stroke(`M${x} ${y}h${width}`, C.white, 3, 0.32)),
  ].join('');
}

const palm = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    soft(limb('0,4 10,-60 34,-124', 9, 6), mix(C.earth, C.white, 0.2), 4) +
      [-96, -58, -14, 38, 84, 116]
        .map((degrees) => soft(leaf(34, -124, 74, 28, degrees, degrees > 0 ? 0.3 : -0.3), colour, 4))
        .join(''),
    size,
  );

/** A lighthouse that is a striped pencil. */
const lighthouse = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    soft(box(-17, -112, 34, 114, 3), '#fdf6ea', 6) +
      clip(
        box(-17, -112, 34, 114, 3),
        fill('M-20 -96H20V-74H-20ZM-20 -52H20V-30H-20Z', mix(C.coral, C.white, 0.12)),
      ) +
      fill(oval(0, -124, 46), '#fff3b0', 0.4) +
      soft(box(-22, -116, 44, 8, 4), mix(C.denim, C.white, 0.4), 2) +
      soft(box(-13, -134, 26, 19, 3), '#ffe58f', 3) +
      soft('M-19 -133L0 -168L19 -133Z', C.cream, 4) +
      fill('M-6 -157L0 -168L6 -157Z', C.dusk),
    size,
  );

/**
 * 750 by 276: an island that is an open book, with all that grows on it. The right edge fits its mirror image;
 * what there is one of in the world stands at the left, where the mirror image lies outside the stage.
 */
export const islands = () => litFromAbove(bookIslands);

function bookIslands() {
  const shore = 156; // in this picture
  const fold = 236;
  const page = (side: 1 | -1) =>
    `M${fold} ${shore + 4}Q${fold + side * 66} ${shore - 46} ${fold + side * 178} ${shore - 14}V${shore + 12}Q${fold + side * 66} ${shore - 14} ${fold} ${shore + 24}Z`;
  const rule = (side: 1 | -1, dy: number) =>
    `M${fold + side * 170} ${shore - 8 + dy}Q${fold + side * 66} ${shore - 34 + dy} ${fold + side * 4} ${shore + 12 + dy}`;
  const rules = [0, 8].map((dy) => rule(-1, dy) + rule(1, dy)).join('');
  const wood = '76,148 110,108 160,92 206,112 262,88 330,108 392,148';
  return clip(
    box(0, 0, 750, 276),
    [
      fill(oval(fold, shore + 20, 214, 12), C.white, 0.4),
      hill(wood, '#a9dcae', '#8ccfa4', shore + 2),
      lighthouse(122, shore - 42, 0.64),
      cypress(176, shore - 54, 0.46, '#7cc9a0') + cypress(198, shore - 46, 0.34, '#7cc9a0'),
      bookHouse(268, shore - 56, 0.4, mix(C.orange, C.white, 0.25)),
      palm(342, shore - 34, 0.46, '#6fc08f'),
      soft(
        `M52 ${shore - 4}V${shore + 20}Q174 ${shore - 8} ${fold} ${shore + 32}Q298 ${shore - 8} 420 ${shore + 20}V${shore - 4}Z`,
        mix(C.coral, C.white, 0.25),
        3,
      ),
      soft(page(-1) + page(1), '#fdfaf0', 5) + stroke(rules, '#b9d4e6', 2),
      // a small one, half of which the mirror image adds
      fill(oval(750, shore + 8, 84, 7), C.white, 0.4),
      hill('676,162 706,140 750,130 790,136', '#a9dcae', '#8ccfa4', shore + 8),
      pencil(720, shore - 16, 30, mix(C.gold, C.white, 0.2)) +
        pencil(738, shore - 20, 40, mix(C.purple, C.white, 0.25)),
    ].join(''),
  );
}

/** 1250 by 175, its right edge fits its mirror image: sandbanks behind the game, so pale that everything shows on them. */
export const beach = () => litFromAbove(sandbanks);

function sandbanks() {
  const foot = SURFACE - 425;
  const bank = (through: string) => {
    const line = curve(through);
    const { def, url } = fade(SAND, '#e6cf9c', 110, foot);
    const [start, end] = [through.split(',')[0], through.split(' ').at(-1)?.split(',')[0]];
    return stroke(line, C.white, 9, 0.65) + def + fill(`${line}L${end} ${foot + 6}H${start}Z`, url);
  };
  return clip(
    box(0, 0, 1250, 175),
    [
      palm(250, 152, 0.66, '#63b98a') + palm(290, 150, 0.46, '#74c596'),
      bank('170,172 226,150 300,136 380,136 440,150 490,172'),
      many('344,150,.6 420,160,.5', (x, y, s) => tuft(x, y, s, '#8cc98f')),
      bank('800,172 880,152 980,142 1090,136 1180,130 1250,128 1320,128'),
      many('1000,152,.5 1120,146,.6', (x, y, s) => tuft(x, y, s, '#8cc98f')),
      fill(oval(312, 160, 9, 4) + oval(1060, 160, 10, 4) + oval(1190, 154, 7, 3), '#d8bd85', 0.8),
    ].join(''),
  );
}

/** The sea from its surface down, as a column; the game draws it as wide as the stage. */
export function water(width: number) {
  const { def, url } = fade('#3cb0de', '#15648f', 0, 175);
  return def + fill(`M0 0H${width}V175H0Z`, url);
}

/** 1280 by 14: the line of small waves along the surface; its ends meet. */
export function waves() {
  const crests = (y: number) =>
    `M0 ${y}${Array.from({ length: 32 }, (_, i) => `Q${i * 40 + 20} ${y + (i % 2 ? 5 : -5)} ${i * 40 + 40} ${y}`).join('')}`;
  return stroke(crests(10), '#8fdcf2', 3, 0.8) + stroke(crests(6), C.white, 4, 0.9);
}
