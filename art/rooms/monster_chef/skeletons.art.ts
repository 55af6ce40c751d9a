import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { DODO } from '../dodo_vidured/figure';
import { MOVES } from '../dodo_vidured/moves';
import { COOKWARE_MOVES } from './cookwareMoves';
import { COOKWARE } from './things';

export default {
  wordMonster: skeleton(DODO, {
    animations: MOVES,
    scale: 0.74, // as big as the word that it eats asks for
    density: 1.1,
    pages: { 'wordMonster.png': [] },
  }),
  cookware: skeleton(COOKWARE, { animations: COOKWARE_MOVES, density: 1.5, pages: { 'cookware.png': [] } }),
} satisfies Art;
