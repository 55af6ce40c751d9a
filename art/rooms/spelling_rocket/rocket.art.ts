import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { skeleton } from '../../making/skeleton';
import { ROCKET } from './figure';
import { MOVES } from './moves';
import { rock } from './rubble';

export default {
  Rocket: skeleton(ROCKET, {
    animations: MOVES,
    scale: 1.1, // the duel shows him at 0.4 of that
    density: 0.88,
    pages: { 'rocket.png': [] },
  }),
  rubble: sheet(
    Object.fromEntries(
      [0, 1, 2, 3].map((kind) => [`rock0${kind + 1}.png`, picture(136, 120, () => rock(kind), [-68, -60])]),
    ),
    { density: 1.5 },
  ),
} satisfies Art;
