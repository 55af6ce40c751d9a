import { hud, written } from '../../drawing/hud';
import { at } from '../../drawing/paint';
import { bubble } from '../../drawing/sea';
import { burst, wordBubble } from './bubbles';
import { background } from './scenery';

const WORDS = [
  ['rain', 44, 108],
  ['tail', 328, 62],
  ['stay', 880, 92],
  ['hay', 186, 268],
  ['nail', 500, 300],
  ['play', 1042, 262],
  ['wait', 34, 470],
  ['day', 336, 506],
  ['sail', 668, 470],
  ['mail', 984, 452],
] as const;

/** Air that rises in four columns: left edge, height, number. */
const COLUMNS = [
  [20, 768, 1],
  [520, 390, 0.51],
  [892, 573, 0.75],
  [1150, 768, 1],
] as const;
const column = ([left, foot, near]: (typeof COLUMNS)[number], c: number) =>
  Array.from({ length: 12 }, (_, i) => {
    const chance = ((i * 37 + c * 53) % 100) / 100;
    const scale = 0.4 * near * (0.7 + 0.3 * chance);
    return at(
      left + 140 * near * (((i * 61 + c * 29) % 100) / 100),
      foot - i * (50 + 30 * chance) * near,
      bubble(i * 40),
      scale,
    );
  }).join('');

/** Which family's child rides in which bubble. */
const FAMILIES = [0, 1, 2, 1, 0, 0, 2, 0, 1, 2] as const;

/** The game in play: the child has just found a word. */
export const picture = () =>
  background() +
  COLUMNS.map(column).join('') +
  WORDS.map(([word, x, y], i) =>
    at(x, y, wordBubble(i / 10, FAMILIES[i]) + written(101.5, 66, word, 30)),
  ).join('') +
  at(630 - 121.5, 150 - 80.5, burst(0.6)) +
  hud(0.42);
