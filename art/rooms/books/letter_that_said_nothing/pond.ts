import { eyes } from '../../../drawing/figures/face';
import { at, fill, glow, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { tuft } from '../../../drawing/scenery';
import { curve, leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { traveller } from './letters';
import { edges, glitter, moon, stars, wash } from './stage';

const SKIN = '#5F9E8A';

/** It has been given a letter and has asked no questions. */
const newt = () =>
  [
    shape(limb('150,-30 250,-20 330,-50 400,-30 440,-50', 30, 7), SKIN, 8),
    shape(
      limb('100,-30 130,10 170,14', 15, 12) + limb('-60,-30 -80,14 -50,20', 15, 12),
      mix(SKIN, C.dusk, 0.16),
      5,
    ),
    shape(
      leaf(60, -70, 70, 44, 10) +
        leaf(100, -66, 66, 40, 14) +
        leaf(20, -76, 64, 40, 4) +
        leaf(140, -56, 52, 34, 20),
      '#D98A4A',
      4,
      { line: 9 },
    ),
    shape(limb('-70,-50 20,-52 110,-42 180,-28', 44, 34), SKIN, 11, {
      inside:
        fill(oval(0, -4, 150, 26), '#F2B56A') +
        fill(
          [
            [-20, -60],
            [20, -74],
            [60, -56],
            [100, -68],
            [140, -44],
            [-50, -40],
          ]
            .map(([x = 0, y = 0]) => oval(x, y, 8))
            .join(''),
          '#3C6B62',
        ),
    }),
    shape(limb('40,-24 56,16 92,20', 15, 12), SKIN, 5),
    shape(pebble(-116, -140, 168, 122, 0.58, 0.8), SKIN, 11, {
      inside: fill(oval(-116, -20, 80, 26), '#F2B56A'),
    }),
    eyes(-122, -104, 52, SKIN, { gap: 1.5, look: [-0.6, 0.9], lid: 0.34 }),
    stroke('M-164 -52Q-120 -34 -72 -54', C.plum, 7),
  ].join('');

const reed = (x: number, y: number, height: number, lean = 0) =>
  stroke(`M${x} ${y}Q${x + lean * 0.3} ${y - height * 0.6} ${x + lean} ${y - height}`, '#2E6B5C', 9) +
  soft(pebble(x + lean, y - height - 64, 24, 78, 0.5), '#8A5A44', 4);

const QUESTION = ['DO YOU MIND', 'BEING A MISTAKE?'];

/** A question, written in the mud. */
export function pond() {
  return [
    wash('M-20 -20H1220V480H-20Z', '#1D2A5A', '#D98A8A', 0, 400),
    stars(70, 220, 9) + moon(250, 150, 40),
    fill(`${curve('-20,330 150,286 330,320 560,270 760,312 960,276 1230,320')}V480H-20Z`, '#5A5A8E'),
    wash('M-20 372H1220V620H-20Z', '#C58A98', '#3A4A86', 372, 600),
    glitter(250, 384, 600, '#FFF0C4', 130),
    glow(250, 400, 300, '#FFF0C4', 0.2),
    at(
      830,
      470,
      fill(oval(0, 0, 90, 17) + oval(150, 30, 70, 13) + oval(-200, 40, 60, 12), '#4E8C78') +
        at(10, -8, fill([-60, -30, 0, 30, 60].map((a) => leaf(0, 0, 50, 24, a)).join(''), '#F7C6D0')),
    ),
    reed(70, 620, 270, -16) +
      reed(116, 640, 200, 8) +
      reed(1130, 620, 300, 18) +
      reed(1084, 630, 220, -10) +
      reed(1172, 640, 200, 24),
    // the mud
    wash(
      `${curve('-20,560 200,520 460,540 760,516 1000,540 1230,520')}V830H-20Z`,
      '#9A6F64',
      '#4E3448',
      520,
      800,
    ),
    stroke(curve('-20,560 200,520 460,540 760,516 1000,540 1230,520'), '#D9A890', 8, 0.6),
    `<g transform="translate(580 694) rotate(-2) scale(1 .74)">${QUESTION.map((line, i) => text(0, i * 88 + 5, line, 78, '#E9BFA4', { font: 'ABeeZee', more: 'fill-opacity=".75"' }) + text(0, i * 88, line, 78, '#28142A', { font: 'ABeeZee' })).join('')}</g>`,
    fill(oval(940, 606, 300, 22), C.dusk, 0.25),
    at(920, 596, newt(), 0.96),
    fill(oval(232, 640, 120, 14), C.dusk, 0.25),
    at(
      220,
      636,
      traveller({
        look: [0.9, 0.3],
        arms: ['-56,-130 -84,-96 -78,-60', '56,-110 96,-70 128,-30'],
        held: [undefined, stroke('M-16 -70L14 44', '#8A5A44', 11)],
      }),
      0.86,
    ),
    tuft(40, 780, 2, '#2E5A50') + tuft(1150, 776, 2.3, '#2E5A50') + tuft(1050, 790, 1.4, '#3A6B5C'),
    edges(600, 470, 860, '#160F30', 0.6),
  ].join('');
}
