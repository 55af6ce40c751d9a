import { fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';

const STONE = '#6b4468';

type Rock = { edge: string; face: string; crack: string };
/** What rains down when Rocket has won: broken stone with one light face and a crack in which it still glows. */
const ROCKS: readonly Rock[] = [
  {
    edge: '-54 8L-42 -34L-8 -52L34 -42L54 -8L44 34L6 50L-36 40Z',
    face: '-54 8L-42 -34L-8 -52L4 -18L-22 10Z',
    crack: '18 -14L6 2L20 14L12 32',
  },
  {
    edge: '-44 16L-40 -20L-10 -42L32 -34L46 2L26 36L-18 40Z',
    face: '-40 -20L-10 -42L32 -34L14 -12L-22 -6Z',
    crack: '-16 6L-2 14L-8 26',
  },
  {
    edge: '-60 6L-40 -26L6 -38L46 -24L60 6L34 32L-24 34Z',
    face: '-60 6L-40 -26L6 -38L-6 -12L-34 4Z',
    crack: '14 -10L28 2L18 14',
  },
  {
    edge: '-36 12L-30 -20L4 -34L34 -14L30 20L-4 34Z',
    face: '-36 12L-30 -20L4 -34L2 -12L-18 4Z',
    crack: '10 0L2 10L10 20',
  },
];

export const rock = (kind: number) =>
  ROCKS.slice(kind, kind + 1)
    .map(({ edge, face, crack }) =>
      shape(`M${edge}`, STONE, 6, {
        line: 7,
        inside:
          fill(`M${face}`, mix(STONE, C.white, 0.18)) +
          stroke(`M${crack}`, '#FF6A1A', 7) +
          stroke(`M${crack}`, C.gold, 3),
      }),
    )
    .join('');
