import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { WORD_MONSTER } from '../word_monster/figure';
import { MOVES } from '../word_monster/moves';
import { COOKWARE_MOVES } from './cookwareMoves';
import { COOKWARE } from './things';

export default {
  wordMonster: skeleton(WORD_MONSTER, {
    animations: MOVES,
    scale: 0.74, // as big as the word that it eats asks for
    density: 1.1,
    pages: { 'wordMonster.png': [] },
  }),
  cookware: skeleton(COOKWARE, { animations: COOKWARE_MOVES, density: 1.5, pages: { 'cookware.png': [] } }),
} satisfies Art;
