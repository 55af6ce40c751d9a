import type { BitmapText, Container, Sprite, Text } from 'pixi.js';
import { defineComponent, type Instance } from '../declare';
import type { Puppet } from '../skeleton';
import type { RectMask } from './maskableByRect';

/** The drawn objects by entity id, one map a kind. Only the renderers write here. */
const render = defineComponent({
  type: 'render',
  state: {
    drawnSprites: {} as Record<string, Sprite>,
    drawnSpines: {} as Record<string, Puppet>,
    drawnTexts: {} as Record<string, Text>,
    drawnBitmapTexts: {} as Record<string, BitmapText>,
    drawnSVGs: {} as Record<string, Sprite>,
    drawnParticles: {} as Record<string, Container>,
    drawnScissorMaskGraphics: {} as Record<string, RectMask>, // by mask key
  },
});
export default render;

declare global {
  interface Components {
    render: Instance<typeof render>;
  }
}
