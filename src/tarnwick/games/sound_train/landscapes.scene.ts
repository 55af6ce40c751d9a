import { effectsPackage } from '../../common/effects';
import { createChild, createCoreFactory } from '../../core/componentFactories';
import { definePackage } from '../../core/definePackage';
import { type Moments, type Widget, wait } from '../../testing/scene';
import { keyChoice, uiPackage } from '../../ui';
import { ASSETS, picture } from './assets';
import { components } from './components';
import { LANDSCAPES } from './landscapes';
import { createLandscape, WORLD } from './sections';

const SCALE = 1 / 3;
const HEIGHT = 768 * SCALE;

/** Whole ways, one below the other. */
export const widget: Widget = {
  packages: [effectsPackage, uiPackage, definePackage({ components: [...components, keyChoice] })],
  assets: ASSETS,
  build(context) {
    const { entityApi, getIDsOfFilteredEntities } = context.engine;
    const { createContainer, createSprite } = createCoreFactory(context);
    createContainer({ id: WORLD });
    const add = (id: string) => entityApi.addComponent(id, createChild(WORLD));
    for (const [i] of LANDSCAPES.entries()) {
      const row = { y: i * HEIGHT, scale: SCALE };
      const sky = picture(i % 2 ? 'landscapeSkySunset.png' : 'landscapeSkyDay.png');
      add(createSprite({ texture: sky, ...row, scaleX: 1280, layer: 1 }));
      createLandscape(context, 0, i);
      const landscape = getIDsOfFilteredEntities('stSection').at(-1) ?? '';
      entityApi.getComponent(landscape, 'position').move({ x: 150, y: row.y });
      entityApi.getComponent(landscape, 'scale').setScale(SCALE);
      for (const x of [0, 1, 2])
        add(
          createSprite({
            texture: picture('trainTrack.png'),
            ...row,
            x: x * 1280 * SCALE,
            y: row.y + 524 * SCALE,
            layer: 90,
          }),
        );
    }
  },
};

export const moments: Moments = {
  'the first three': [],
  'the last three': [({ component }) => component(WORLD, 'position').move({ y: -768 }), wait(0.1)],
};
