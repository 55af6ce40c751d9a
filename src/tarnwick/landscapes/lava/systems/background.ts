import { createCameraShake } from '../../../common/effects';
import { WHITE_PIXEL } from '../../../core/assets/coreAssets';
import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { BRIDGE, LAVA_FILL, MOUNTAINS, STATUE_WORD_MONSTER, TEMPLE } from '../assets';

const BLACK_FILL_LAYER = 1;
const LAVA_LAYER = 3;
const SHORE = 313;

/** In the 1024 by 768 layout. */
const MOUNTAIN = { texture: MOUNTAINS, x: -128, y: 0, layer: 2 };
const SCENERY = [
  { id: 'mountain', ...MOUNTAIN },
  { id: 'statue', texture: STATUE_WORD_MONSTER, x: -58, y: 150, layer: 6 },
  { id: 'temple', texture: TEMPLE, x: 842, y: 0, layer: 6 },
  { id: 'bridge', texture: BRIDGE, x: -178, y: 0, layer: 30 },
];

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'lava_background',
    entities: [],
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'loader', component: 'loader' },
    ],
    system({ camera, loader }) {
      if (!loader.state.needsToLaunchView) return;
      const { createSprite } = createCoreFactory({ engine });
      const { virtualWidth, virtualHeight } = camera.state;
      createSprite({
        id: 'blackFill',
        texture: WHITE_PIXEL,
        tint: '#000000',
        scaleX: virtualWidth,
        scaleY: virtualHeight,
        layer: BLACK_FILL_LAYER,
      });
      createSprite({
        id: 'lavaFill',
        texture: LAVA_FILL,
        y: camera.translateY(SHORE),
        scaleX: virtualWidth,
        layer: LAVA_LAYER,
      });
      const place = ({ x, y, ...what }: typeof MOUNTAIN) =>
        createSprite({ ...what, x: camera.translateX(x), y: camera.translateY(y) });
      for (const what of SCENERY) engine.entityApi.addComponent(place(what), createCameraShake());
      place(MOUNTAIN); // lies under the first and stands still: no shake bares the stage's edge
    },
  });
