import { VAVERIZA_HOLE } from '../../characters/vaveriza';
import { createSlidingScenery } from '../common/scenery';
import { LANDS, MOUNTAIN, SFX_SWOOSH } from './assets';
import { HOLES } from './vaveriza';

/** Each question has the next colours. */
const SKY_COLOURS = ['#FFD044', '#C6E542', '#75DBCA', '#C697C6', '#EC7F77', '#FFA943'];
const HILL_COLOURS = ['#EFB729', '#B1CE36', '#26BFB4', '#AF6FBF', '#E25656', '#FF8931'];

/** In the 1024 by 768 layout. */
const HILLS = { texture: MOUNTAIN, x: -177, y: 80, scale: 2, layer: 4 };
const HILLS_WIDTH = 1930;
/** What stands on them keeps its own colours. */
const LAND = { x: -348, y: 0, layer: 4.5 };
const HOLE = { texture: VAVERIZA_HOLE, scale: 0.5, layer: 5 };

/** Sky, hills and holes; before the first question there are no holes yet. */
export const background = createSlidingScenery('smc', {
  build(_, { number, draw, fill }) {
    const colour = (number + SKY_COLOURS.length - 1) % SKY_COLOURS.length;
    fill(SKY_COLOURS[colour] ?? '');
    draw({ ...HILLS, tint: HILL_COLOURS[colour] }, HILLS_WIDTH);
    draw({ ...LAND, texture: LANDS[number % LANDS.length] ?? LANDS[0] }, HILLS_WIDTH);
    for (const place of number > 0 ? HOLES : []) draw({ ...HOLE, ...place }, HILLS_WIDTH);
  },
  seconds: 0.5,
  sound: SFX_SWOOSH,
  next: 'enterVaverizas',
});
