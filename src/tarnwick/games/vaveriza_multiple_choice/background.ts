import { VAVERIZA_HOLE } from '../../characters/vaveriza';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createCoreFactory } from '../../core/componentFactories';
import { createSlidingScenery } from '../common/scenery';
import { MOUNTAIN, SFX_SWOOSH } from './assets';
import { HOLES } from './vaveriza';

const SKY_LAYER = 1;
const HILLS_LAYER = 4;
const HOLE_LAYER = 5;
const HOLE_SCALE = 0.5;

/** Each question has the next colours. */
const SKY_COLOURS = ['#FFD044', '#C6E542', '#75DBCA', '#C697C6', '#EC7F77', '#FFA943'];
const HILL_COLOURS = ['#EFB729', '#B1CE36', '#26BFB4', '#AF6FBF', '#E25656', '#FF8931'];

/** In the 1024 by 768 layout. */
const HILLS = { x: -177, y: 80, width: 1930, scale: 2 };

/** Sky, hills and holes; before the first question there are no holes yet. */
export const background = createSlidingScenery('smc', {
  build(context, { number, camera, add }) {
    const { createSprite } = createCoreFactory(context);
    const { virtualWidth, virtualHeight } = camera.state;
    const colour = (number + SKY_COLOURS.length - 1) % SKY_COLOURS.length;
    const sky = createSprite({
      texture: WHITE_PIXEL,
      layer: SKY_LAYER,
      tint: SKY_COLOURS[colour],
      scaleX: virtualWidth,
      scaleY: virtualHeight,
    });
    add(sky, virtualWidth);
    const hills = createSprite({
      texture: MOUNTAIN,
      layer: HILLS_LAYER,
      tint: HILL_COLOURS[colour],
      x: camera.translateX(HILLS.x),
      y: camera.translateY(HILLS.y),
      scale: HILLS.scale,
    });
    add(hills, HILLS.width);
    for (const { x, y } of number > 0 ? HOLES : []) {
      const hole = createSprite({
        texture: VAVERIZA_HOLE,
        layer: HOLE_LAYER,
        x: camera.translateX(x),
        y: camera.translateY(y),
        scale: HOLE_SCALE,
      });
      add(hole, HILLS.width);
    }
  },
  seconds: 0.5,
  sound: SFX_SWOOSH,
  next: 'enterVaverizas',
});
