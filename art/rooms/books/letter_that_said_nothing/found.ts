import { eyes } from '../../../drawing/figures/face';
import { beak } from '../../../drawing/figures/penguin';
import { at, clip, fill, glow, shape, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, limb, oval, pebble } from '../../../drawing/shapes';
import { dice } from '../../../sounding/samples';
import { traveller } from './letters';
import { eyeshade } from './office';
import { ALL, edges, wash } from './stage';

const INK = '#3A2E55';

/** Columns of small print: a word in black, and what it means in grey. */
function columns() {
  const chance = dice(12);
  const [words, lines]: [string[], string[]] = [[], []];
  for (const x of [60, 330, 600, 870])
    for (let y = 74; y < 720; y += 26) {
      const start = chance() > 0.62;
      if (start) words.push(`M${x} ${y}h${40 + chance() * 50}`);
      const from = start ? x + 104 : x + 14;
      lines.push(`M${from} ${y}H${x + (chance() > 0.75 ? 150 : 226)}`);
    }
  return stroke(words.join(''), INK, 10) + stroke(lines.join(''), '#BFAF8E', 8);
}

/** The most careful reader in the house. */
const editor = () =>
  [
    shape(pebble(0, -20, 640, 700, 0.6), C.denim, 20, {
      inside: fill(pebble(-110, 60, 270, 380) + pebble(110, 60, 270, 380), '#EEF4FA'),
    }),
    eyes(0, 210, 180, C.denim, { look: [-0.5, 0.9], lid: 0.14 }),
    at(0, 318, beak(), 2.3),
    at(0, 20, eyeshade(), 2.36),
  ].join('');

/** Every word comes from somewhere. This one does not. */
export function found() {
  const lens = oval(0, 0, 172);
  return [
    wash(ALL, '#3E3258', '#241936'),
    glow(600, 120, 620, '#FFE6A0', 0.5),
    at(800, 0, editor(), 0.64),
    // the page lies before us
    `<g transform="translate(600 330) scale(1 .62) translate(-600 0)">${shape('M80 0H1120L1300 780H-100Z', '#FFF6DE', 14, { lit: 0, shade: 0.12 })}<g transform="translate(20 10)">${columns()}</g></g>`,
    stroke('M600 332V806', '#C9B183', 7, 0.7),
    // what he sees
    at(
      470,
      500,
      fill(oval(16, 24, 186), C.dusk, 0.26) +
        stroke('M128 128L290 270', mix('#8A5A44', C.dusk, 0.7), 52) +
        stroke('M128 128L290 270', '#8A5A44', 38) +
        fill(lens, '#FFFDF2') +
        clip(
          lens,
          stroke('M-190 -112H190M-190 96H-30M-190 140H190', '#CFC0A0', 19) +
            text(0, 16, 'dord', 128, INK, { font: 'ABeeZee' }) +
            stroke('M-126 46Q0 30 128 44', C.wrong, 10) +
            fill('M-180 -60Q-120 -170 0 -176L-40 -150Q-120 -130 -160 -40Z', C.white, 0.8),
        ) +
        stroke(lens, mix('#C9A050', C.dusk, 0.7), 34) +
        stroke(lens, '#C9A050', 21),
    ),
    // his wing holds the handle
    shape(limb('992,256 1056,430 960,640 772,772', 54, 38), C.denim, 11),
    // the order to the printers
    at(
      1046,
      716,
      shape('M-150 -66L140 -78L152 60L-140 72Z', '#FFFBEA', 7, { lit: 0, shade: 0.12 }) +
        stroke('M-112 34H96M-112 10H60', '#CFC0A0', 8) +
        at(
          0,
          -18,
          stroke(box(-104, -44, 208, 56, 8), C.wrong, 6) +
            text(0, -2, 'URGENT', 45, C.wrong, { font: 'Fredoka SemiBold' }),
          1,
          -5,
        ),
      1,
      4,
    ),
    // somebody else who ought not to be there
    at(150, 742, traveller({ look: [0.9, -0.4], lid: 0.06 }), 0.8),
    edges(560, 460, 820, '#120B28', 0.55),
  ].join('');
}
