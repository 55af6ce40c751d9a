// What the pirates found, and what a party needs.
import { at, fill, glow, shape, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../../drawing/shapes';

const WRITING = 'ABeeZee';

/** Round things that roll; (0, 0) is the hub. */
export const wheel = (r: number, colour: string = C.wrong) => {
  const spokes = [0, 45, 90, 135]
    .map((turn) =>
      at(0, 0, stroke(`M0 ${-r * 0.7}V${r * 0.7}`, mix(colour, C.cream, 0.55), r * 0.14), 1, turn),
    )
    .join('');
  return (
    shape(oval(0, 0, r), colour, r * 0.12, { line: 11 }) +
    shape(oval(0, 0, r * 0.7), mix(colour, C.dusk, 0.45), r * 0.06, { line: 7, inside: spokes }) +
    shape(oval(0, 0, r * 0.2), C.gold, 3, { line: 7 })
  );
};

/** A cart that carries what is on it; its wheels stand on (0, 0), its boards are 150 above. */
export const cart = (load: string, width = 440) => {
  const [near, far] = [width * 0.36, width * 0.26];
  return [
    at(-far, -78, wheel(58, mix(C.wrong, C.dusk, 0.3))) + at(far, -78, wheel(58, mix(C.wrong, C.dusk, 0.3))),
    load,
    shape(box(-width / 2, -152, width, 42, 12), C.earth, 8, {
      inside: stroke(`M${-width / 2} -130H${width / 2}`, mix(C.earth, C.dusk, 0.3), 4),
    }),
    at(-near, -70, wheel(70)) + at(near, -70, wheel(70)),
  ].join('');
};

const SKIN = '#C9D44C';
/** As big as a shed; it stands on (0, 0). */
export const pear = () =>
  [
    shape(limb('0,-520 6,-570 34,-610', 13, 15), '#7A4F3A', 5),
    shape(leaf(8, -560, 150, 76, 72, 0.12), C.leaf, 8, {
      inside: stroke('M8 -560Q80 -590 150 -606', mix(C.leaf, C.white, 0.4), 5),
    }),
    shape(
      'M0 -536C78 -536 92 -470 100 -410C110 -326 212 -286 212 -168C212 -54 120 0 0 0S-212 -54 -212 -168C-212 -286 -110 -326 -100 -410C-92 -470 -78 -536 0 -536Z',
      SKIN,
      20,
      {
        line: 14,
        inside:
          glow(170, -170, 210, '#E88A3A', 0.7, 230) +
          fill(
            [
              [-120, -210],
              [-84, -110],
              [-30, -180],
              [-52, -300],
              [26, -250],
              [70, -130],
              [10, -76],
              [116, -220],
              [-146, -140],
              [40, -360],
              [-16, -420],
              [96, -64],
              [-60, -40],
            ]
              .map(([x = 0, y = 0]) => oval(x, y, 5))
              .join(''),
            '#8E9A2E',
            0.7,
          ),
      },
    ),
    stroke('M-64 -430Q-70 -360 -120 -310', C.white, 16, 0.5),
  ].join('');

const CLOTH = '#F6EAD3';
/** A sack of flour; it stands on (0, 0). An open one shows what is in it. */
export const sack = (isOpen = false) =>
  [
    isOpen
      ? shape(oval(0, -186, 66, 22), mix(CLOTH, C.earth, 0.3), 4)
      : shape(leaf(-6, -176, 56, 46, -34) + leaf(6, -176, 56, 46, 34), CLOTH, 5),
    isOpen ? fill(pebble(0, -214, 116, 46, 0.7), C.white) : '',
    shape(
      isOpen
        ? 'M-72 -188Q0 -152 72 -188Q78 -150 88 -70Q96 0 0 0T-88 -70Q-78 -150 -72 -188Z'
        : 'M-30 -178H30Q88 -140 92 -70Q96 0 0 0T-92 -70Q-88 -140 -30 -178Z',
      CLOTH,
      11,
      { shade: 0.18, inside: fill(oval(60, -10, 40, 20), C.white, 0.8) },
    ),
    isOpen ? '' : shape(box(-34, -188, 68, 18, 8), C.earth, 3, { line: 8 }),
    text(0, isOpen ? -96 : -62, 'FLOUR', 44, C.press, { font: 'Fredoka SemiBold' }),
  ].join('');

const LIST = ['flour', 'long red hare', 'a pear of wheels'];
/** Bottom's list, 340 wide; its middle is (0, 0). */
export const list = () =>
  shape('M-170 -112L166 -118L172 108L-166 116Z', '#FFFBEF', 7, {
    lit: 0,
    shade: 0.12,
    inside: stroke('M-180 -36H180M-180 26H180M-180 88H180', '#A9CBE6', 3),
  }) +
  LIST.map((line, i) =>
    at(
      -136,
      -46 + i * 62,
      text(0, 0, line, 37, '#33418A', { font: WRITING, anchor: 'start' }),
      1,
      [-2, 1, -1][i],
    ),
  ).join('');

export const balloon = (x: number, y: number, colour: string, string = 'M0 0Q14 60 0 120') =>
  at(
    x,
    y,
    stroke(string, C.white, 4, 0.85) +
      shape(`${pebble(0, -132, 104, 128, 0.42)}M-11 6L0 -8L11 6Z`, colour, 8, { line: 9 }) +
      stroke('M-28 -96Q-34 -80 -30 -66', C.white, 8, 0.75),
  );

export const parcel = (colour: string, ribbon: string) =>
  shape(box(-62, -104, 124, 104, 8), colour, 7, {
    line: 10,
    inside: fill(box(-11, -110, 22, 120) + box(-70, -64, 140, 20), ribbon),
  }) + shape(leaf(0, -104, 50, 34, -56) + leaf(0, -104, 50, 34, 56), ribbon, 4, { line: 9 });

/** Letters on little flags, from (0, 0) to the right; those from `added` on are somebody else's work. */
export function bunting(words: string, step: number, sag: number, added = words.length) {
  const letters = [...words];
  const width = letters.length * step;
  const hang = (x: number) => 4 * sag * (x / width) * (1 - x / width);
  const colours = [C.coral, C.gold, C.sky, C.sprout, '#C9A2EE'];
  return (
    stroke(`M0 0Q${width / 2} ${sag * 2} ${width} 0`, C.white, 5) +
    letters
      .map((letter, i) => {
        const x = (i + 0.5) * step;
        const half = step * 0.44;
        const colour = i < added ? (colours[i % colours.length] ?? C.gold) : '#FFFBEF';
        if (letter === ' ') return '';
        return at(
          x,
          hang(x),
          shape(`M${-half} 0H${half}V${step * 0.86}L0 ${step * 1.1}L${-half} ${step * 0.86}Z`, colour, 4, {
            line: 7,
          }) +
            text(0, step * 0.74, letter, step * 0.72, i < added ? C.ink : '#33418A', {
              font: i < added ? 'Fredoka SemiBold' : WRITING,
            }),
          1,
          (hang(x + 1) - hang(x - 1)) * 28,
        );
      })
      .join('')
  );
}

/** A cloud of flour. */
export const puff = (x: number, y: number, s: number, alpha = 0.95) =>
  at(
    x,
    y,
    `<g opacity="${alpha}">${shape(pebble(-70, -70, 120, 96) + pebble(10, -110, 150, 136) + pebble(88, -60, 110, 86), '#FFFDF6', 10, { line: 0, lit: 0, shade: 0.12 })}</g>`,
    s,
  );

/** Held at (0, 0) by its rim. */
export const mixingBowl = () =>
  shape(oval(0, 0, 92, 22), '#8FB9CE', 4) +
  shape('M-94 0Q0 34 94 0Q86 92 26 100H-26Q-86 92 -94 0Z', '#DDF0F6', 9, {
    inside: stroke('M-110 34Q0 66 110 34', C.blue, 10),
  });

/** It writes to the left; the hand is at (0, 0). */
export const pencilInHand = () =>
  at(
    0,
    0,
    shape('M-13 -62L0 -92L13 -62Z', C.cream, 3, { line: 8 }) +
      shape(box(-13, -64, 26, 124, 3), C.gold, 6, { line: 8 }) +
      shape(box(-13, 56, 26, 20, 6), C.coral, 4, { line: 8 }) +
      fill('M-5 -80L0 -92L5 -80Z', C.dusk),
    1,
    -40,
  );

/** Empty ones, one on the other. */
export const plates = (count: number) =>
  Array.from({ length: count }, (_, i) =>
    shape(oval((i % 3) * 5 - 5, -i * 13 - 8, 60, 14), '#F4F9FC', 3, {
      line: 7,
      inside: stroke(oval((i % 3) * 5 - 5, -i * 13 - 10, 42, 8), C.blue, 4),
    }),
  ).join('');
