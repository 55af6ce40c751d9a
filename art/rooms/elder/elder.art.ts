import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { ELDER } from './figure';
import { MOVES } from './moves';

export default {
  elder: skeleton(ELDER, {
    animations: MOVES,
    scale: 0.34, // the scenes show him as he is, or a little bigger
    density: 0.75,
    pages: { 'elder_wordsmith.png': [] },
  }),
} satisfies Art;
