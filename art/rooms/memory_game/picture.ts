import { cloud } from '../../drawing/clouds';
import { hud, written } from '../../drawing/hud';
import { at, clip } from '../../drawing/paint';
import { box } from '../../drawing/shapes';
import { back, front, trumpet } from './cards';
import { barrel, cannon, ship, sky } from './scenery';

/** Which cards lie on the sail, row by row: a back, a found pair's empty place, the word or its sound. */
const BOARD = 'back back gone back word gone gone back back gone back sound back gone gone back'.split(' ');

const card = (kind: string, i: number) => {
  const place = (body: string) => at(237 + 204 * (i % 4), 83 + 153 * Math.floor(i / 4), body);
  if (kind === 'gone') return '';
  if (kind === 'back') return place(back());
  if (kind === 'sound') return place(front() + at(30, 15, trumpet(), 0.8));
  return place(front() + written(97, 71.5, 'ship', 30));
};

const half = () => clip(box(0, 0, 640, 757), ship());

/** The game in play: the child has turned a word and hears another one. */
export const picture = () =>
  `<g transform="scale(1280 1)">${sky()}</g>` +
  [
    [10, 60, 0, 0.7],
    [-70, 330, 2, 0.8],
    [1060, 130, 1, 0.8],
    [1170, 380, 4, 0.6],
    [1130, 20, 3, 0.5],
  ]
    .map(([x = 0, y = 0, kind = 0, size = 1]) => `<g opacity="0.8">${at(x, y, cloud(kind), size)}</g>`)
    .join('') +
  at(0, 11, `${half()}<g transform="translate(1280 0) scale(-1 1)">${half()}</g>`) +
  at(-12, 610, cannon()) +
  at(-87, 659, cannon()) +
  at(596, 657, barrel('blue')) +
  at(1144, 644, barrel('red')) +
  at(1172, 562, barrel('blue')) +
  at(1200, 659, barrel('red')) +
  BOARD.map(card).join('') +
  hud(0.5);
