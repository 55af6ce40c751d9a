import { at, clip, fill, stroke, text } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { curve, oval } from '../../drawing/shapes';
import { HEIGHT, share, smooth, WIDTH } from '../film';
import { still } from '../still';
import { joined } from './joins';

const SEA = '#9CCBD6';
const COAST = curve(
  '-60,-40 420,-40 500,40 470,110 560,150 620,120 690,170 640,230 560,240 540,300 600,330 700,318 830,340 930,330 990,370 950,420 840,426 700,410 600,430 520,480 470,560 380,620 300,760 -60,760',
  true,
);
const label = (x: number, y: number, words: string, size = 26, colour = '#4E3B5E', turn = 0) =>
  at(x, y, text(0, 0, words, size, colour, { more: 'letter-spacing="3"' }), 1, turn);

const chart = still({ width: WIDTH, height: HEIGHT }, () => {
  const ripples = [14, 30, 48]
    .map((width, i) => stroke(COAST, mix(SEA, '#FFFFFF', 0.3 - i * 0.08), width * 2))
    .reverse();
  const dots = Array.from({ length: 90 }, (_, i) =>
    oval(640 + ((i * 89) % 330), 340 + ((i * 53) % 70), 2.6),
  ).join('');
  return [
    fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, SEA),
    ripples.join(''),
    fill(COAST, '#F3E2B4') + stroke(COAST, '#8A6A58', 6),
    clip(COAST, fill(curve('-60,-60 560,-60 480,60 380,90 300,60 200,110 90,80 -60,120', true), '#F4FAFD')),
    clip(COAST, fill(dots, '#B9824A') + fill(oval(820, 380, 200, 60), '#E9B871', 0.55)),
    label(200, 44, 'GLACIER', 24, '#6C8DA8'),
    label(210, 240, 'CONTINENT', 44, '#A58A62'),
    label(470, 210, 'HARBOUR', 24) + fill(oval(566, 196, 9), C.wrong),
    stroke('M40 160L74 120L104 158L140 112L182 162M120 330L150 294L184 332', '#B79B70', 5),
  ].join('');
});

const equator = joined(
  { letters: 'equat', means: 'make equal', colour: '#D7596A' },
  { letters: 'or', means: '-er', colour: '#4F7FB0' },
  [400, 170],
);
const latitude = joined(
  { letters: 'lati', means: 'wide', colour: '#C98A2E' },
  { letters: 'tude', means: '-ness', colour: '#4F7FB0' },
  [260, 310],
);
const peninsula = joined(
  { letters: 'pen', means: 'almost', colour: '#3E9A74' },
  { letters: 'insula', means: 'island', colour: '#4F7FB0' },
  [270, 420],
);

const LINES = { equator: 3.8, latitude: 8.4, peninsula: 13, found: 15.9 };
const drawn = (d: string, length: number, part: number, colour: string, width: number) =>
  part > 0 ? `<g stroke-dasharray="${length * part} ${length}">${stroke(d, colour, width)}</g>` : '';

const card = (time: number, from: number, to: number, word: (apart: number) => string) =>
  time > from && time < to
    ? at(
        980,
        132,
        word(20 * smooth(share(time, from + 1, from + 1.25))),
        0.66 + 0.06 * share(time, from, from + 0.12),
      )
    : '';

/** Every word tells a little more about where she is. */
export function map(time: number) {
  const cross = share(time, LINES.found, LINES.found + 0.3);
  const shown = (from: number) => smooth(share(time, from, from + 0.7));
  const glowing = shown(LINES.peninsula);
  return [
    chart(),
    drawn(`M0 590H${WIDTH}`, WIDTH, shown(LINES.equator), '#D7596A', 8),
    time > LINES.equator + 0.5 ? label(1110, 576, 'EQUATOR', 26, '#A83248') : '',
    drawn(`M0 376H${WIDTH}`, WIDTH, shown(LINES.latitude), '#B5751C', 6),
    time > LINES.latitude + 0.5
      ? stroke('M1220 582V390M1208 402L1220 386L1232 402M1208 570L1220 586L1232 570', '#B5751C', 6) +
        label(1110, 364, 'LATITUDE', 26, '#8A5510')
      : '',
    glowing > 0
      ? drawn(
          curve('600,330 700,318 830,340 930,330 990,370 950,420 840,426 700,410 600,430'),
          900,
          glowing,
          '#2F8A66',
          13,
        ) + label(770, 474, 'PENINSULA', 26, '#1F6B50')
      : '',
    cross > 0
      ? at(
          800,
          376,
          stroke('M-26 -26L26 26M26 -26L-26 26', C.white, 26) +
            stroke('M-26 -26L26 26M26 -26L-26 26', C.wrong, 15),
          2 - cross,
        )
      : '',
    card(time, 3.6, 7.9, equator),
    card(time, 8.1, 12.5, latitude),
    card(time, 12.7, 16.4, peninsula),
  ].join('');
}
