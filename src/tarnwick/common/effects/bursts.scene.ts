import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createCoreFactory, createMovement } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { type Moments, type Widget, wait } from '../../testing/scene';
import { COMMON_GAME_ASSETS } from '../commonGameAssets';
import { burst, effectsPackage, FLASH, PUFFS, SPARKLES, STARS, startTrail } from './index';

const CARD = { width: 200, height: 70 };
const KINDS = {
  dust: [PUFFS],
  sparkles: [SPARKLES],
  stars: [STARS],
  flash: [FLASH],
  together: [PUFFS, STARS],
};

/** A card for each kind, and one that flies by with its trail. */
function build(context: Context) {
  const { createSprite, createText } = createCoreFactory(context);
  const fill = { texture: WHITE_PIXEL, scaleX: CARD.width, scaleY: CARD.height, tint: '#fff3d8' };
  createSprite({ texture: WHITE_PIXEL, scaleX: 1280, scaleY: 768, tint: '#2b5a86', layer: 1 });
  Object.entries(KINDS).forEach(([name, kinds], index) => {
    const place = { x: 60 + 240 * index, y: 300 };
    createSprite({ ...fill, ...place, layer: 10 });
    createText({ text: name, style: { textColour: '#3d2f58' }, ...place, layer: 11 });
    burst(context, { ...CARD, ...place, layer: 12, kinds });
  });
  createSprite({ ...fill, id: 'flying', x: 100, y: 560, layer: 10 });
  context.engine.entityApi.addComponent('flying', createMovement({ xVeloc: 12 }));
  startTrail(context, 'flying', { ...CARD, layer: 5 });
}

export const widget: Widget = { packages: [effectsPackage], assets: COMMON_GAME_ASSETS, build };
export const moments: Moments = {
  'thrown up': [wait(0.25)],
  'half way': [wait(0.5)],
  'nearly gone': [wait(0.9)],
};
