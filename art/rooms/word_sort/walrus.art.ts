import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { WALRUS } from './figure';
import { WALRUS_MOVES } from './moves';

/** It sits at (640, 730) at 0.64 of its size, in front of the glow and behind the cards. */
export default {
  walrus: skeleton(WALRUS, { animations: WALRUS_MOVES, density: 1.28, pages: { 'walrus.png': [] } }),
} satisfies Art;
