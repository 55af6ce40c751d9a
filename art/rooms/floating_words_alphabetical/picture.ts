import { cloud } from '../../drawing/clouds';
import { hud, written } from '../../drawing/hud';
import { at } from '../../drawing/paint';
import { idle, ripped } from './parachutes';
import { cloudBank, sky } from './scenery';

/** The first in the alphabet hangs in front. */
const WORDS = [
  ['bee', 30, 74],
  ['cat', 352, 44],
  ['dog', 668, 96],
  ['frog', 958, 150],
  ['goat', 196, 282],
  ['hen', 520, 312],
  ['lion', 822, 372],
  ['owl', 20, 510],
  ['seal', 1034, 530],
] as const;

/** From the last word to the first. */
const KINDS = [1, 0, 2, 0, 1, 2, 1, 2, 0] as const;

const clouds = (count: number, small: number, big: number, seed: number) =>
  Array.from({ length: count }, (_, i) => {
    const chance = (step: number) => ((i * step + seed * 17) % 101) / 101;
    return at(
      -200 + 1300 * chance(37),
      50 + 620 * chance(61),
      `<g opacity="0.86">${cloud(i % 3)}</g>`,
      small + (big - small) * chance(23),
    );
  }).join('');

/** The game in play: "ant" was right, its page is torn. */
export const picture = () =>
  `<g transform="scale(1280 1)">${sky()}</g>` +
  clouds(10, 0.2, 0.3, 1) +
  clouds(8, 0.4, 0.6, 2) +
  at(0, 580, cloudBank()) +
  [
    [566, 110, 0, 0.9],
    [-70, 330, 2, 0.9],
    [1010, 320, 1, 0.8],
  ]
    .map(([x = 0, y = 0, kind = 0, size]) => `<g opacity="0.86">${at(x, y, cloud(kind), size)}</g>`)
    .join('') +
  [...WORDS]
    .reverse()
    .map(([word, x, y], i) =>
      at(x, y, idle('crocodile', (i % 2) as 0 | 1, KINDS[i]) + written(116.5, 27, word, 30, 'top')),
    )
    .join('') +
  at(520, 540, ripped('crocodile', 1, 2)) +
  hud(0.2);
