import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { skeleton } from '../../making/skeleton';
import { GATES, gatesIdle, LAND, landIdle } from './backdrops';
import { opening } from './opening';

export default {
  'cp_establishing_shot_background.jpg': image(1280, 768, opening, { density: 1.25 }),
  cp_backgrounds: skeleton(LAND, {
    animations: { idle: landIdle },
    density: 1,
    pages: { 'cp_backgrounds.png': ['hills'], 'cp_backgrounds2.png': [] },
  }),
  cp_background_gates: skeleton(GATES, {
    animations: { idle: gatesIdle },
    density: 1,
    pages: { 'cp_gates.png': [] },
  }),
} satisfies Art;
