import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { inOrder } from './acting';
import * as guardMoves from './guardMoves';
import { GUARD } from './guards';
import { SPY } from './spy';
import * as spyMoves from './spyMoves';
import { VAN } from './van';
import { VAN_MOVES } from './vanMoves';

export default {
  spy: skeleton(SPY, { animations: inOrder(spyMoves), scale: 0.68, density: 0.85, pages: { 'spy.png': [] } }),
  adversary: skeleton(GUARD, {
    animations: inOrder(guardMoves),
    scale: 0.76,
    density: 0.85,
    pages: { 'adversary.png': ['head', 'snout', 'eyes', 'cover'], 'adversary2.png': [] },
  }),
  van: skeleton(VAN, { animations: VAN_MOVES, scale: 0.57, density: 0.75, pages: { 'van.png': [] } }),
} satisfies Art;
