import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createSlidingScenery } from '../common/scenery';
import { MOUNTAIN, SFX_SWOOSH, STORIES } from './assets';

/** Nobody has painted the first page yet. */
const BLANK = { sky: '#D9E4FA', page: '#F3EBDA' };

/** In the 1024 by 768 layout. */
const PAGE = { x: -177, y: 80, layer: 4 };
const PAGE_WIDTH = 2237;
const SKY = { texture: WHITE_PIXEL, x: PAGE.x, scaleX: PAGE_WIDTH, scaleY: 768 };
const HOLE = { x: 339, y: 510, layer: 5 };

/** A pop-up book: every question turns to the next story, in which a Vaveriza has torn a hole. */
export const background = createSlidingScenery('ss', {
  build(_, { number, draw }) {
    const page = STORIES[(number - 1) % STORIES.length];
    draw({ ...SKY, tint: page?.sky ?? BLANK.sky }, PAGE_WIDTH);
    if (page) {
      draw({ ...PAGE, texture: page.story }, PAGE_WIDTH);
      draw({ ...HOLE, texture: page.hole }, PAGE_WIDTH);
    } else draw({ ...PAGE, texture: MOUNTAIN, scale: 2, tint: BLANK.page }, PAGE_WIDTH);
  },
  seconds: 0.5,
  sound: SFX_SWOOSH,
  next: 'enterVaveriza',
});
