import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { ZOZIREZI } from './figure';
import { MOVES } from './moves';
import { STARS, Star_Anim } from './starBurst';

const SCALE = 1.8; // its scene shows it at half size

export default {
  zozirezi: skeleton(ZOZIREZI, { animations: MOVES, scale: SCALE, pages: { 'Zozirezi_Skel.png': [] } }),
  zozireziStarParticle: skeleton(STARS, {
    animations: { Star_Anim },
    scale: SCALE,
    pages: { 'StarParticle4.png': [] },
  }),
} satisfies Art;
