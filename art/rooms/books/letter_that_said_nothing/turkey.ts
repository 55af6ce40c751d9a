import { eyes } from '../../../drawing/figures/face';
import { at, fill, flip, glow, shape, stroke, text } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { cloud, cypress, tuft } from '../../../drawing/scenery';
import { curve, leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { beams } from './cast';
import { traveller } from './letters';
import { edges, wash } from './stage';

const FEATHERS = ['#7A4A3C', '#A8633F', '#7A4A3C', '#C98A4E', '#7A4A3C', '#A8633F', '#7A4A3C'];

/** Everybody's, and nobody's. It stands on (0, 0). */
const bird = () => {
  const fan = Array.from({ length: 13 }, (_, i) => {
    const colour = FEATHERS[i % FEATHERS.length] ?? C.earth;
    const turn = -102 + i * 17;
    return at(
      0,
      -150,
      shape(leaf(0, 0, 250, 74, 0), colour, 6, {
        line: 9,
        inside: fill(oval(0, -226, 60, 26), '#F0DDB4') + fill(oval(0, -190, 60, 9), '#4A2E3A'),
      }),
      1,
      turn,
    );
  });
  const leg = () => stroke('M0 -50V-6M0 -6L-24 2M0 -6L24 2M0 -6V6', '#C4713F', 11);
  return [
    fan.join(''),
    at(-34, 0, leg()) + at(34, 0, leg()),
    shape(pebble(0, -250, 226, 214, 0.6, 0.8), '#6B3F3A', 12, {
      inside: stroke(
        'M-60 -90Q-40 -70 -20 -90M0 -90Q20 -70 40 -90M-90 -130Q-70 -110 -50 -130M50 -130Q70 -110 90 -130M-30 -130Q-10 -110 10 -130M-30 -54Q-10 -34 10 -54',
        '#A8633F',
        7,
      ),
    }),
    shape(leaf(-88, -200, 130, 70, 196, 0.1), '#8A4E3E', 7) +
      at(
        88,
        -200,
        flip(() => shape(leaf(0, 0, 130, 70, 196, 0.1), '#8A4E3E', 7)),
      ),
    shape(limb('0,-190 -4,-260 0,-320', 38, 34), '#7FA6C9', 8),
    shape(pebble(0, -392, 118, 112, 0.56), '#8FB8D4', 8),
    eyes(0, -340, 46, '#8FB8D4', { gap: 1.2, look: [-0.5, 0.5], lid: 0.36 }),
    shape(leaf(0, -318, 40, 38, 180), C.orange, 4, { line: 8 }),
    shape(limb('14,-322 34,-286 24,-244', 12, 14), C.wrong, 4, { line: 8 }),
  ].join('');
};

const arm = (y: number, way: 1 | -1, name: string, turn: number) =>
  at(
    0,
    y,
    shape(way > 0 ? 'M-30 -32H210L250 0L210 32H-30Z' : 'M30 -32H-210L-250 0L-210 32H30Z', '#D9A766', 8, {
      line: 10,
    }) + text(way * 96, 16, name, 44, '#4A2E3A', { font: 'Fredoka SemiBold' }),
    1,
    turn,
  );

/** Every country points to another one. */
export function turkey() {
  return [
    wash('M-20 -20H1220V560H-20Z', '#D9705A', '#FFE0A0', 0, 500),
    glow(620, 470, 560, '#FFF3C4', 0.9) + fill(oval(620, 474, 92), '#FFF8DC'),
    cloud(220, 150, 1, 0.5) + cloud(930, 110, 0.8, 0.5),
    fill(`${curve('-20,470 140,400 320,462 520,420 700,468 900,400 1060,450 1230,420')}V640H-20Z`, '#B0666A'),
    fill(`${curve('-20,530 200,496 460,530 740,500 1000,530 1230,500')}V640H-20Z`, '#8E4E5C'),
    cypress(30, 510, 0.6, '#6E3C50') +
      cypress(470, 530, 0.44, '#6E3C50') +
      cypress(1090, 516, 0.6, '#6E3C50'),
    wash(`${curve('-20,580 300,556 640,570 940,552 1230,580')}V830H-20Z`, '#D99A66', '#7A4650', 560, 800),
    fill('M540 566H700L980 830H260Z', '#EBC08A', 0.6),
    beams('M330 720V120', 26, '#8F6248'),
    at(330, 0, arm(180, 1, 'TURKEY', -4) + arm(262, -1, 'INDIA', 4) + arm(344, 1, 'PERU', 3)),
    fill(oval(790, 716, 260, 26), C.dusk, 0.3),
    at(780, 712, bird(), 1.02),
    `<g transform="translate(560 772) rotate(-1) scale(1 .7)">${text(0, 4, 'DOES ANYBODY EVER ASK YOU?', 50, '#F6D3A4', { font: 'ABeeZee', more: 'fill-opacity=".7"' })}${text(0, 0, 'DOES ANYBODY EVER ASK YOU?', 50, '#4A2434', { font: 'ABeeZee' })}</g>`,
    fill(oval(150, 724, 110, 13), C.dusk, 0.3),
    at(
      146,
      720,
      traveller({
        look: [0.9, -0.1],
        arms: ['-56,-130 -84,-96 -78,-60', '56,-110 96,-70 128,-30'],
        held: [undefined, stroke('M-16 -70L14 44', '#8A5A44', 11)],
      }),
      0.8,
    ),
    tuft(1130, 740, 1.6, '#8E5A4E') + tuft(1060, 780, 1.2, '#7A4650') + tuft(40, 790, 1.4, '#7A4650'),
    edges(660, 440, 880, '#3A1430', 0.5),
  ].join('');
}
