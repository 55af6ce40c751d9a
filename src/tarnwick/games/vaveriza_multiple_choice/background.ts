import { VAVERIZA_HOLE } from '../../characters/vaveriza';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createSlidingScenery } from '../common/scenery';
import { LANDS, MOUNTAIN, SFX_SWOOSH, SKY_EDGE } from './assets';
import { HOLES } from './vaveriza';

/** Each question has the next colours. */
const SKY_COLOURS = ['#FFD044', '#C6E542', '#75DBCA', '#C697C6', '#EC7F77', '#FFA943'];
const HILL_COLOURS = ['#EFB729', '#B1CE36', '#26BFB4', '#AF6FBF', '#E25656', '#FF8931'];

/** In the 1024 by 768 layout. */
const SKY = { texture: WHITE_PIXEL, x: -128, layer: 1 };
/** Reaches ahead of the sky, so that it comes as softly as a new day, and is gone when the land stands. */
const DAWN = { texture: SKY_EDGE, x: -776, y: -216, scaleX: 2, scaleY: 60, layer: 2 };
const HILLS = { texture: MOUNTAIN, x: -177, y: 80, scale: 2, layer: 4 };
const HILLS_WIDTH = 1930;
/** What stands on them keeps its own colours. */
const LAND = { x: -348, y: 0, layer: 4.5 };
const HOLE = { texture: VAVERIZA_HOLE, scale: 0.5, layer: 5 };

/** Sky, hills and holes; before the first question there are no holes yet. */
export const background = createSlidingScenery('smc', {
  build(_, { number, camera, draw }) {
    const colour = (number + SKY_COLOURS.length - 1) % SKY_COLOURS.length;
    const tint = SKY_COLOURS[colour];
    draw({ ...SKY, tint, scaleX: HILLS_WIDTH, scaleY: camera.state.virtualHeight }, HILLS_WIDTH);
    draw({ ...DAWN, tint }, HILLS_WIDTH);
    draw({ ...HILLS, tint: HILL_COLOURS[colour] }, HILLS_WIDTH);
    draw({ ...LAND, texture: LANDS[number % LANDS.length] ?? LANDS[0] }, HILLS_WIDTH);
    for (const place of number > 0 ? HOLES : []) draw({ ...HOLE, ...place }, HILLS_WIDTH);
  },
  seconds: 0.5,
  sound: SFX_SWOOSH,
  next: 'enterVaverizas',
});
