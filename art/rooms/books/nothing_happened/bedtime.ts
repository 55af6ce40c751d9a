import { at, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { cypress, hill, ruled } from '../../../drawing/scenery';
import { box, pebble } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { glow } from '../../code_phrase/cardboard';
import { stars } from '../../code_phrase/evening';
import { elder, PAPERS, penguin } from './cast';
import { candle, clock, dusk, roundWindow, tub, wash } from './things';

/** Hangs from a stick that somebody carries; (x, y) is where the stick is held. */
const lantern = (x: number, y: number) =>
  stroke(`M${x} ${y}L${x + 6} ${y - 112}H${x + 26}`, '#F0C79A', 4) +
  fill(pebble(x + 26, y - 110, 22, 30, 0.5), '#FFF3BE');
const shine = (x: number, y: number) => glow(x + 26, y - 94, 96, 96, 0.95);

/** Up goes the bath, by lantern light. */
function procession() {
  const slope = (x: number) => 636 - (x - 100) * 0.56 + 40 * Math.sin((x - 100) / 190);
  const top = Array.from({ length: 10 }, (_, i) => `${60 + i * 80},${Math.round(slope(60 + i * 80))}`).join(
    ' ',
  );
  const pulling = [430, 484, 536, 590, 640];
  const walker = (x: number, i: number, wings: [number, number]) =>
    at(x, slope(x) + 5, penguin({ hat: PAPERS[i] ?? C.white, wings, look: [0.9, -0.3] }), 0.23, -8);
  const lit = [446, 606, 194].map((x) => [x, slope(x - 14) - 30] as const);
  return [
    wash('M0 0H800V720H0Z', '#3A58A0', '#FFC79A', 20, 470),
    at(40, -20, stars(), 0.7),
    tinted(
      hill('0,420 140,350 300,400 460,330 640,380 800,330', C.haze, '#a4dcd2', 720) +
        hill('0,520 160,450 330,500 500,430 800,470', C.vale, '#86cc98', 720) +
        ruled('0,520 160,450 330,500 500,430 800,470', 0.3) +
        many('150,452,.5 178,456,.62', (x, y, s) => cypress(x, y, s, '#74c48d')),
      '#A9A4DB',
    ),
    tinted(hill(top, C.meadow, '#3f8f58', 720), '#9C98D2'),
    ...lit.map(([x, y]) => shine(x, y)),
    ...pulling.map((x, i) => walker(x, i, [-20, 50])),
    at(
      306,
      slope(306) - 48,
      tub(at(0, 60, penguin({ hat: PAPERS[5] ?? C.white, mood: 'glad', wings: [120, 120] }), 0.7)),
      0.3,
      -24,
    ),
    ...[176, 214].map((x, i) => walker(x, i + 6, [0, 80])),
    walker(124, 8, [0, 0]),
    stroke(
      `M346 ${slope(346) - 36}L${pulling.map((x) => `${x + 14} ${slope(x) - 22}`).join('L')}`,
      '#F6E6BF',
      4.5,
    ),
    ...lit.map(([x, y]) => lantern(x, y)),
  ].join('');
}

/** Half past six, and he goes to bed. Behind him the evening begins. */
export function bedtime() {
  const quilt = '#4A78B8';
  return [
    wash('M-20 -20H1220V820H-20Z', '#64528F', '#3B2C60'),
    stroke(Array.from({ length: 16 }, (_, i) => `M${i * 80} 0V700`).join(''), '#7B68A8', 26, 0.28),
    wash('M-20 690H1220V820H-20Z', '#6B4F63', '#3A2A48', 690, 800),
    dusk(860, 440, 860, '#1C1136', 0.66),
    roundWindow(420, 350, 316, procession()),
    at(1086, 176, clock(62, 6, 30)),
    // his bed waits
    soft(box(1120, 380, 120, 440, 30), mix(C.earth, C.dusk, 0.2), 8),
    shape(pebble(1130, 500, 200, 120, 0.55), '#EEF2FB', 8, { shade: 0.16 }),
    shape('M1010 640Q1090 590 1230 600V820H1000Q980 720 1010 640Z', quilt, 11, {
      inside: stroke(
        'M1020 620Q1000 720 1010 830M1110 580V830M960 700H1230M960 770H1230',
        mix(quilt, C.white, 0.4),
        7,
      ),
    }),
    at(
      830,
      790,
      elder({
        isInNightshirt: true,
        eyes: 'right',
        lids: 'half',
        mouth: 'wide',
        tilt: 4,
        arms: [undefined, '74,-286 136,-232 168,-226'],
        held: at(200, -236, candle(0.85), 0.9),
      }),
      0.86,
    ),
  ].join('');
}
