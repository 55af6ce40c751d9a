import { burst, effectsPackage } from '../../common/effects';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { type Moments, type Widget, wait } from '../../testing/scene';
import { ASSETS } from './assets';
import * as bursts from './bursts';

const { BOARD_GLOW, EDGE_CONFETTI, CENTRAL_CONFETTI, FALLING_RIBBONS, FALLING_CONFETTI, ...small } = bursts;

/** What belongs to a card or a heart, each in a place of its own. */
function build(context: Context) {
  const { createSprite, createText } = createCoreFactory(context);
  createSprite({ texture: WHITE_PIXEL, scaleX: 1280, scaleY: 768, tint: '#79aab3', layer: 1 });
  Object.entries(small).forEach(([name, kind], index) => {
    const place = { x: 140 + 250 * (index % 5), y: 190 + 250 * Math.floor(index / 5), layer: 12 };
    createText({
      text: name,
      style: { textColour: '#ffffff', fontSize: 18 },
      x: place.x - 90,
      y: place.y + 110,
    });
    burst(context, { ...place, width: 0, height: 0, kinds: [kind] });
  });
}

export const widget: Widget = { packages: [effectsPackage], assets: ASSETS, build };
export const moments: Moments = {
  'at first': [wait(0.06)],
  'on their way': [wait(0.25)],
  'nearly gone': [wait(0.5)],
};
