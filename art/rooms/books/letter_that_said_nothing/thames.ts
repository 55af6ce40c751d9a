import { crocodile as croc } from '../../../drawing/figures/crocodile';
import { at, fill, glow, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { cloud, cypress, tree, tuft } from '../../../drawing/scenery';
import { box, curve, limb, pebble } from '../../../drawing/shapes';
import { beams, penguin, rope, shadow } from './cast';
import { traveller } from './letters';
import { glitter, wash, waves } from './stage';

/** A merchants' ship of the fifteenth century, its sail furled; the water is at (0, 0). */
const cog = () =>
  [
    beams('M0 -60V-470', 18, '#7D5340') + beams('M-150 -390L150 -400', 13, '#8F6248'),
    soft(limb('-140,-376 -60,-362 20,-372 140,-384', 19), '#F3E5C6', 6),
    stroke('M-110 -394V-356M-60 -388V-346M-6 -392V-352M52 -394V-356M104 -398V-364', '#8F6248', 5),
    rope('M0 -462L-230 -130', 4) + rope('M0 -462L236 -140', 4),
    shape('M0 -472L84 -494L0 -516Z', '#B4414E', 4, { line: 8 }),
    shape(
      'M-270 -160L-196 -168L-180 -96H186L200 -176L286 -166L262 -90Q240 50 150 62H-150Q-236 50 -258 -90Z',
      '#9A6747',
      13,
      {
        inside:
          stroke(
            'M-290 -60Q0 -20 290 -60M-290 -20Q0 20 290 -20M-290 22Q0 60 290 22',
            mix('#9A6747', C.dusk, 0.32),
            5,
          ) + fill('M-290 -170H-176V-110H-290ZM184 -180H300V-110H184Z', '#B9824F'),
      },
    ),
    stroke('M-258 -132H-190M-252 -112H-184M200 -138H276M196 -116H270', '#6E4A3C', 5),
  ].join('');

const cottage = () =>
  [
    soft(box(-150, -170, 300, 170, 6), '#F0E0BE', 10),
    stroke('M-150 -84H150M-70 -170V0M64 -170V0M-150 -170L-70 -84M150 -170L64 -84', '#7D5340', 11),
    soft('M-196 -150L-110 -300H110L196 -150Z', '#B98B4E', 13),
    stroke(
      'M-150 -180L-96 -290M-90 -180L-50 -296M-30 -180V-298M34 -180L24 -298M96 -180L66 -294M150 -180L100 -288',
      '#8F6734',
      5,
      0.7,
    ),
    soft(box(70, -340, 46, 70, 5), '#8D7B86', 5),
    fill('M-36 0V-92Q-36 -124 0 -124T36 -92V0Z', '#4B3040'),
    fill(box(84, -70, 44, 40, 4), '#FFE3A0') + stroke('M106 -70V-30M84 -50H128', '#7D5340', 5),
  ].join('');

const bubble = (x: number, y: number, words: string, tail: string, width: number) =>
  shape(`${box(x - width / 2, y - 48, width, 92, 40)}${tail}`, '#FFFDF4', 5, {
    lit: 0,
    shade: 0.1,
    line: 9,
  }) + text(x, y + 16, words, 50, '#3A2E55', { font: 'ABeeZee' });

const kerchief = () =>
  shape(pebble(0, -62, 196, 84, 0.7), '#F6EFE0', 7) +
  shape(pebble(0, -2, 232, 34, 0.5), '#FFFDF4', 4, { inside: stroke('M-110 16H110', '#D7C9B0', 4) });

/** Two people speak English and do not understand each other. */
export function thames() {
  return [
    wash('M-20 -20H1220V520H-20Z', '#8FB5C9', '#FBE9C4', 0, 430),
    glow(250, 250, 460, '#FFF3CF', 0.85),
    cloud(640, 130, 1) + cloud(930, 210, 0.7, 0.8) + cloud(1130, 90, 0.9),
    fill(`${curve('-20,330 130,300 300,326 470,296 640,322 860,286 1230,310')}V480H-20Z`, '#A9C5C0'),
    fill(`${curve('-20,372 160,350 380,376 620,350 900,370 1230,340')}V480H-20Z`, '#8DB79A'),
    cypress(420, 366, 0.5, '#7FAE8C') + cypress(450, 368, 0.4, '#7FAE8C') + tree(640, 360, 0.36, '#7FAE8C'),
    wash('M-20 400H1220V820H-20Z', '#BBD5D2', '#4F8AA0', 400, 800),
    glitter(250, 412, 640, '#FFF8E0', 160),
    at(
      300,
      560,
      at(
        -96,
        -96,
        traveller({ look: [0.9, 0], arms: ['-56,-120 -90,-90 -70,-60', '56,-120 90,-90 84,-64'] }),
        0.5,
      ) +
        at(
          60,
          -104,
          penguin({ look: [0.9, 0.2], hat: shape(pebble(0, -44, 200, 54, 0.6), '#5E7F54', 5) }),
          0.36,
        ) +
        cog(),
      0.98,
    ),
    waves(606, '#6FA3B2', 5),
    // the bank
    wash(`${curve('420,830 520,700 660,640 860,610 1230,600')}V830Z`, '#9CC178', '#4F8A56', 600, 800),
    stroke(curve('420,830 520,700 660,640 860,610 1230,600'), '#D9C592', 12, 0.8),
    beams('M452 596L640 706', 17),
    at(1010, 628, cottage(), 1.14),
    tuft(700, 700, 1, '#5C9A5E') + tuft(1160, 730, 1.2, '#5C9A5E') + tuft(640, 770, 1.2, '#447F52'),
    shadow(726, 764, 200) + shadow(1010, 770, 230),
    at(
      720,
      762,
      penguin({
        look: [0.8, -0.1],
        isTalking: true,
        lid: 0.24,
        wings: [20, 70],
        clothes: fill('M-200 -170H200V20H-200Z', '#A8434E') + stroke('M-140 -100H140', C.gold, 13),
        hat:
          shape(pebble(0, -66, 190, 80, 0.7), '#A8434E', 7) +
          shape(pebble(0, -20, 236, 36, 0.5), '#7A2F4A', 5),
      }),
      0.62,
    ),
    at(1006, 768, croc({ look: [-0.8, 0] }) + at(0, -424, kerchief(), 0.9), 0.56),
    bubble(700, 456, 'egges', 'M744 470L716 536L690 470Z', 190),
    bubble(986, 440, '?', 'M1014 456L1000 520L974 456Z', 110),
  ].join('');
}
