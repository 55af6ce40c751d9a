import { at, fill, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import { count, type Kind, type Rarity, tile } from '../../drawing/tiles';

const RARITIES: readonly [Rarity, string][] = [
  ['common', 'a'],
  ['rare', 'th'],
  ['mythic', 'q'],
];
const KINDS: readonly Kind[] = ['regular', 'baked', 'invalid'];
const label = (x: number, y: number, words: string, colour: string) =>
  text(x, y, words, 20, colour, { anchor: 'start' });

/** Every kind of tile on a dark and on a light ground, and how small they may become. */
const half = (x: number, ink: string) =>
  KINDS.map(
    (kind, row) =>
      label(x + 28, 38 + row * 172, kind, ink) +
      RARITIES.map(([rarity, letters], i) =>
        at(x + 28 + i * 152, 50 + row * 172, tile(letters, rarity, kind), 0.5),
      ).join(''),
  ).join('') +
  RARITIES.map(([rarity, letters], i) =>
    [
      at(x + 28 + i * 84, 594, tile(letters, rarity), 64 / 256),
      at(x + 300 + i * 52, 608, tile(letters, rarity), 36 / 256),
      at(x + 474 + i * 40, 614, tile(letters, rarity), 28 / 256),
      at(x + 500, 50 + i * 172, tile(letters, rarity) + count([7, 42, 120][i] ?? 0), 0.4),
    ].join(''),
  ).join('') +
  label(x + 28, 700, '64', ink) +
  label(x + 300, 700, '36', ink) +
  label(x + 474, 700, '28 pixels', ink);

export const tiles = () =>
  fill(box(0, 0, 640, 768), '#1f5f6c') +
  fill(box(640, 0, 640, 768), '#f3fafd') +
  half(0, C.white) +
  half(640, C.ink);
