import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { CRAB } from './figure';
import { MOVES } from './moves';

export default {
  swCrab: skeleton(CRAB, { animations: MOVES, density: 2, pages: { 'sw_crab.png': [] } }),
} satisfies Art;
