// Round pictures of the activity kinds: one head or one thing each, on a plain ground of two tones.
import { crocodile } from '../../drawing/figures/crocodile';
import { eyes, mouth } from '../../drawing/figures/face';
import { penguin } from '../../drawing/figures/penguin';
import { rocket } from '../../drawing/figures/rocket';
import { vaveriza } from '../../drawing/figures/vaveriza';
import { MOMENTS, wordMonster } from '../../drawing/figures/word_monster/wordMonster';
import { pencil, zozirezi } from '../../drawing/figures/zozirezi';
import { at, clip, fill, pair, shape, stroke, text } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { bubble } from '../../drawing/sea';
import { box, limb, oval, pebble, star } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { SPY, SPY_POSES } from '../code_phrase/spy';
import { minnow } from '../floating_words/bubbles';
import { reride } from '../popups/portraits';
import { mannedEngine } from '../sound_train/engine';
import { limpet } from '../static_words/figure';

export const ICON_SIZE = 197;
const MIDDLE = ICON_SIZE / 2;

/** Grounds: light enough for every line, none as strong as what stands on it. */
export const SKY = '#8ed6ee';
export const SEA = '#4fb5cf';
export const LEAF = '#a6dc8c';
export const SUN = '#ffd980';
export const ROSE = '#f9b3b0';
export const LILAC = '#cdb4ec';
export const LAVA = '#f7a36b';

/** `thing` lies about (0, 0), at most 70 wide and high to each side. */
export const round = (ground: string, thing: string) =>
  clip(
    oval(MIDDLE, MIDDLE, 97),
    fill(box(0, 0, ICON_SIZE, ICON_SIZE), ground) +
      fill('M0 134Q98 98 197 134V197H0Z', mix(ground, C.dusk, 0.13)) +
      at(MIDDLE, MIDDLE, thing),
  );

/** A figure's head: `middle` is its height over the ground that the figure stands on. */
const head = (figure: string, middle: number, scale: number) => at(0, middle * scale, figure, scale);

export const letter = (x: number, y: number, sign: string, size: number, colour: string = C.slate) =>
  text(x, y + size * 0.28, sign, size, colour, { font: 'ABeeZee' });

export const card = (x: number, y: number, width: number, height: number, degrees: number, inside = '') =>
  at(
    x,
    y,
    shape(box(-width / 2, -height / 2, width, height, 9), C.white, 5, { line: 8, lit: 0, shade: 0.14 }) +
      inside,
    1,
    degrees,
  );

/** Written lines that nobody can read. */
export const writing = (x: number, y: number, widths: readonly number[], gap: number, colour = '#a9b8cc') =>
  widths.map((width, i) => stroke(`M${x} ${y + i * gap}h${width}`, colour, 6)).join('');

const sheetOfPaper = (inside: string) =>
  shape('M-44 -62H28L48 -42V54Q48 62 40 62H-40Q-48 62 -48 54V-58Q-48 -62 -44 -62Z', C.white, 6, {
    line: 8,
    lit: 0,
    shade: 0.14,
    inside,
  }) + shape('M27 -63V-46Q27 -40 33 -40H49Z', '#cfdcea', 3, { line: 6, lit: 0 });

const tick = (x: number, y: number) => stroke(`M${x} ${y}l8 9l15 -18`, C.right, 8);

/** Somebody who hangs from a parachute in two colours. */
const skyDiver = (figure: string, colour: string) =>
  stroke('M-60 -28L-26 30M60 -28L26 30', lineOf(C.cream), 4) +
  figure +
  shape('M-66 -26C-62 -94 62 -94 66 -26Q44 -38 22 -26Q0 -38 -22 -26Q-44 -38 -66 -26Z', colour, 6, {
    line: 8,
    inside: fill('M-22 -20C-26 -54 -14 -78 0 -82C14 -78 26 -54 22 -20Z', C.white),
  });

/** A cloud in two pieces that fit. */
function halvedCloud() {
  const cloud =
    pebble(-42, -32, 62, 70, 0.6) +
    pebble(4, -62, 88, 100, 0.6) +
    pebble(48, -24, 52, 60) +
    box(-74, -8, 148, 50, 25);
  const seam = 'V-20A15 15 0 1 1 0 10V99';
  const half = (side: -1 | 1, colour: string) => {
    const piece = `M0 -99${seam}H${side * 99}V-99Z`;
    const edge = stroke(`M0 -99${seam}`, lineOf(colour), 8);
    return at(
      side * 8,
      side * -3,
      clip(piece, shape(cloud, colour, 7, { line: 9, shade: 0.16, inside: edge })),
    );
  };
  return half(1, C.gold) + half(-1, C.white);
}

function mallet() {
  const wood = C.earth;
  return at(
    0,
    0,
    shape(limb('0,-14 0,80', 9, 10), wood, 4, { line: 8 }) +
      shape(box(-56, -58, 112, 58, 14), C.wrong, 8, {
        line: 9,
        inside: fill(box(-60, -60, 22, 70) + box(38, -60, 22, 70), C.gold),
      }),
    1,
    32,
  );
}

function pot() {
  const iron = '#5f6b9c';
  const ear = () => stroke('M52 4Q76 4 72 28', lineOf(iron), 17) + stroke('M52 4Q76 4 72 28', iron, 8);
  return [
    shape(limb('22,-22 44,-70', 7, 8), C.earth, 3, { line: 7 }),
    fill(pebble(-30, -62, 26, 28) + pebble(-10, -84, 18, 20), C.white, 0.85),
    pair(ear, 0, 0),
    shape(pebble(0, -34, 124, 100, 0.46, 0.86), iron, 9, { line: 9 }),
    shape(oval(0, -18, 66, 17), mix(iron, C.white, 0.2), 3, { line: 8 }) +
      fill(oval(0, -18, 52, 10), C.right),
    eyes(0, 16, 30, iron, { gap: 1.3 }) + mouth(0, 40, 24, 'glad'),
  ].join('');
}

function crab() {
  const shell = '#e8604a';
  const claw = () =>
    shape(limb('0,0 -22,-8 -24,-30', 8, 9), shell, 4, { line: 8 }) +
    shape('M-8 -42C2 -70 -18 -84 -34 -76L-27 -58L-46 -68C-54 -50 -38 -28 -22 -30Z', shell, 5, { line: 8 });
  const legs = () =>
    shape(limb('0,0 -22,2 -30,16', 6, 4) + limb('6,10 -12,18 -16,32', 6, 4), shell, 2, { line: 7 });
  return [
    pair(legs, 42, 28) + pair(claw, 40, 10),
    stroke('M-18 -8V-34M18 -8V-34', lineOf(shell), 15) + stroke('M-18 -8V-34M18 -8V-34', shell, 7),
    shape(pebble(0, -14, 118, 68, 0.6, 0.8), shell, 8, { line: 9 }),
    eyes(0, -36, 30, shell, { gap: 1.24 }) + mouth(0, 18, 32, 'glad'),
    at(-20, -52, limpet(C.purple)(), 1.1, -6),
  ].join('');
}

/** A diving mask with somebody in it. */
const diver = () =>
  stroke('M58 40Q82 40 80 -8V-66', lineOf(C.orange), 20) +
  stroke('M58 40Q82 40 80 -8V-66', C.orange, 11) +
  shape(box(-70, -46, 140, 92, 40), C.orange, 8, { line: 9 }) +
  shape(box(-56, -33, 112, 66, 28), '#dff3fa', 5, { line: 7, lit: 0 }) +
  eyes(0, 0, 50, C.purple, { gap: 1.04 }) +
  stroke('M-44 -14Q-42 -24 -30 -26', C.white, 6);

const waterfall = () =>
  fill(box(-58, -110, 116, 190), '#5cc4ec') +
  stroke('M-40 -110V70M40 -110V70M-14 -110V-50M16 -110V-66M-6 40V74', C.white, 7, 0.7) +
  fill(pebble(-50, 54, 60, 60) + pebble(50, 54, 60, 60) + pebble(0, 62, 80, 60), C.white) +
  shape(pebble(0, -36, 82, 68, 0.6, 0.8), '#a9b3c9', 7, { line: 9 }) +
  letter(0, 0, 'a', 52, C.dusk);

const VAVERIZA_MIDDLE = 318;

/** What a Vaveriza holds up for its game, above the place where the scene writes a score. */
const withCard = (figure: string, width: number, inside: string) =>
  at(0, -32, head(figure, VAVERIZA_MIDDLE, 0.32)) +
  card(0, 26, width, 44, 0, inside) +
  [-1, 1].map((side) => shape(pebble((side * width) / 2, 12, 24, 22, 0.6), C.cream, 3, { line: 6 })).join('');

export const icons = {
  VideoIcon: () =>
    round(
      SKY,
      stroke('M0 -44L-30 -74M0 -44L30 -74', lineOf(C.orange), 9) +
        shape(box(-44, 44, 20, 24, 6) + box(24, 44, 20, 24, 6), C.earth, 3, { line: 8 }) +
        shape(box(-68, -48, 136, 102, 24), C.orange, 8, { line: 9 }) +
        shape(box(-54, -35, 108, 76, 16), '#fdf3df', 4, { line: 7, lit: 0 }) +
        shape('M-18 -22Q-18 -28 -12 -25L24 -1Q29 3 24 7L-12 31Q-18 34 -18 28Z', C.purple, 5, { line: 7 }),
    ),
  SpellTestIcon: () =>
    round(
      LILAC,
      sheetOfPaper(writing(-30, -32, [28, 22, 30], 32)) + tick(12, -32) + tick(12, 0) + tick(12, 32),
    ),
  FCIcon: () => round(SUN, head(zozirezi(), 270, 0.31)),
  STWIcon: () => round(LAVA, head(rocket(), 396, 0.36)),
  VaverizaIcon: () => round(LEAF, head(vaveriza(), VAVERIZA_MIDDLE, 0.36)),
  STIcon: () => round(SKY, at(-70, -44, mannedEngine('driving'), 0.53)),
  FWMIcon: () => round(LEAF, head(wordMonster(MOMENTS.opens), 372, 0.36)),
  SMCIcon: () =>
    round(SUN, withCard(vaveriza({ fur: '#e09439', horn: '#943737' }), 118, letter(0, 0, 'a', 42))),
  SSIcon: () =>
    round(
      SKY,
      withCard(
        vaveriza({ fur: '#b0746a', horn: '#6f5a8c', look: [0, 0.8] }),
        136,
        `${writing(-52, 0, [26], 1)}${writing(28, 0, [24], 1)}${shape(box(-18, -13, 36, 26, 6), C.gold, 3, { line: 6 })}`,
      ),
    ),
  WAMIcon: () => round(LILAC, mallet()),
  SDIcon: () =>
    round(
      SUN,
      at(-10, 0, sheetOfPaper(writing(-30, -34, [50, 60, 40, 54], 22))) + at(42, 10, pencil(), 0.78, 30),
    ),
  WSIcon: () =>
    round(
      ROSE,
      [C.blue, C.orange]
        .map((colour, column) =>
          [0, 1, 2]
            .map((row) =>
              at(
                column ? 35 : -35,
                40 - row * 40,
                shape(box(-30, -16, 60, 32, 8), colour, 4, { line: 7 }) + stroke('M-14 0H14', C.white, 7),
              ),
            )
            .join(''),
        )
        .join(''),
    ),
  SJIcon: () =>
    round(
      LEAF,
      (
        [
          [-18, -42, 92, -9, C.blue],
          [26, -2, 68, 12, C.orange],
          [-12, 40, 104, -5, C.purple],
        ] as const
      )
        .map(([x, y, width, degrees, colour]) =>
          at(
            x,
            y,
            shape(box(-width / 2, -18, width, 36, 9), colour, 4, { line: 8 }) +
              stroke(`M${18 - width / 2} 0H${width / 2 - 18}`, C.white, 7),
            1,
            degrees,
          ),
        )
        .join(''),
    ),
  MCIcon: () => round(LAVA, pot()),
  CPIcon: () => round(SKY, head(drawRig(SPY, SPY_POSES.rest, { mouth: null, scope: null }), 452, 0.37)),
  FWIcon: () => round(SEA, at(-77, -77, bubble(0), 0.96) + at(0, 47, minnow(), 0.6)),
  FWACrocIcon: () => round(SKY, skyDiver(at(0, 84, crocodile(), 0.27), C.orange)),
  FWAPenguinIcon: () => round(SUN, skyDiver(at(0, 82, penguin(), 0.3), C.blue)),
  MEMIcon: () =>
    round(
      LILAC,
      at(
        -26,
        4,
        shape(box(-36, -50, 72, 100, 12), C.blue, 6, {
          line: 8,
          inside: fill(star(0, 0, 22, 4, 0.4), C.white, 0.8),
        }),
        1,
        -10,
      ) + card(28, 0, 72, 100, 9, shape(star(0, 2, 27), C.gold, 4, { line: 7 })),
    ),
  WBIcon: () => round(SEA, head(reride(), 300, 0.4)),
  WBCIcon: () =>
    round(
      LEAF,
      card(-46, 14, 46, 62, 0) +
        card(46, 14, 46, 62, 0) +
        at(0, -14, shape(box(-27, -38, 54, 76, 10), C.gold, 5, { line: 8 }) + letter(0, 0, 'a', 52)),
    ),
  WBWIcon: () => round(LEAF, waterfall()),
  SWIcon: () => round(SUN, at(0, 12, crab(), 0.86)),
  JIGIcon: () => round(LILAC, at(0, 8, halvedCloud())),
  FCUIcon: () => round(SEA, at(-5, 8, diver(), 0.9)),
  SNAPIcon: () =>
    round(
      ROSE,
      fill(star(0, 0, 84, 12, 0.72), C.gold) +
        card(-22, 4, 62, 86, -16, fill(oval(0, 0, 19), C.wrong)) +
        card(24, 0, 62, 86, 13, fill(oval(0, 0, 19), C.wrong)),
    ),
  /** Any kind without a picture of its own. */
  DefaultIcon: () => round(LILAC, shape(star(0, 6, 72, 5, 0.52), C.gold, 9, { line: 10 })),
};
