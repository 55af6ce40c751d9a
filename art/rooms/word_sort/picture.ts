import { hud } from '../../drawing/hud';
import { at, text } from '../../drawing/paint';
import { tinted } from '../../drawing/palette';
import { spark } from '../../drawing/things';
import { drawMoment } from '../../rigging/preview';
import { WALRUS } from './figure';
import { WALRUS_MOVES } from './moves';
import { flakes } from './particles';
import { cave, emptySlot, glow, sky, tablet } from './scenery';

const WIDTH = 190;
const row = (i: number) => 150 + 64 * i;

const card = (x: number, y: number, word: string, colour = '#eeeeff') =>
  at(
    x,
    y,
    tinted(tablet(WIDTH), colour) + text(16, 37, word, 37, '#111111', { font: 'Lato', anchor: 'start' }),
  );

const LEFT = 384 - WIDTH / 2;
const RIGHT = 896 - WIDTH / 2;

/** Three words are in order. */
export const wordSort = () => {
  const snow = Array.from({ length: 20 }, (_, i) =>
    at(210 + ((i * 167) % 860), 60 + ((i * 211) % 560), flakes[i % 3]?.() ?? '', 0.4 + (i % 4) * 0.16),
  );
  return [
    sky(),
    `<g opacity=".7">${snow.join('')}</g>`,
    cave(),
    glow(),
    at(640, 730, drawMoment(WALRUS, WALRUS_MOVES.Idle, 0), 0.64),
    [3, 4, 5, 6, 7].map((i) => at(RIGHT - 3, row(i) - 3, emptySlot(WIDTH))).join(''),
    ['sledge', '', 'parka', 'mitten', '', 'whale', 'husky', '']
      .map((word, i) => (word ? card(LEFT, row(i), word) : ''))
      .join(''),
    ['bear', 'frost', 'glacier']
      .map((word, i) => card(RIGHT, row(i), word, i === 2 ? '#4cb963' : undefined))
      .join(''),
    [
      [790, 272],
      [966, 264],
      [1012, 290],
      [1000, 330],
      [778, 312],
      [950, 340],
      [836, 340],
      [1030, 250],
      [764, 250],
    ]
      .map(([x = 0, y = 0], i) => spark(x, y, 11 + (i % 3) * 3, i * 23))
      .join(''),
    hud(4 / 8),
  ].join('');
};
