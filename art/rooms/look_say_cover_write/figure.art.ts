import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { LAMP_FISH } from './figure';
import { MOVES } from './moves';

export default {
  lampFish: skeleton(LAMP_FISH, { animations: MOVES, density: 1.25, pages: { 'lampFish.png': [] } }),
} satisfies Art;
