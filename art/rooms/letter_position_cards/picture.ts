import { hud } from '../../drawing/hud';
import { at, text } from '../../drawing/paint';
import { back, front } from './cards';
import { background, twinkle } from './scenery';
import { clam, pearl, pearlGlow } from './shells';

const WORD = 'sparkle';
const FOUND = 'sprl';

const face = (letter: string) => front() + text(52.5, 100, letter, 80, '#000000', { font: 'Lato' });

/** The game in play: the big card asks where its letter belongs. */
export const picture = () =>
  background() +
  Array.from(
    { length: 13 },
    (_, i) =>
      `<g opacity="${0.5 + (0.4 * ((i * 7) % 10)) / 10}">${at(200 + ((i * 293) % 750), 700 + ((i * 37) % 66), twinkle(9 + ((i * 5) % 9)), 1, i * 29)}</g>`,
  ).join('') +
  at(228, 594, clam() + at(20, 12, pearlGlow(0.8)) + at(42, 35, pearl())) +
  [...WORD]
    .map((letter, i) => at(242.5 + 115 * i, 250, FOUND.includes(letter) ? face(letter) : back()))
    .join('') +
  at(587.5, 450, face('a')) +
  hud(0.6, true);
