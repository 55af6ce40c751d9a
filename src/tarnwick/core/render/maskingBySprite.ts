import { defineSystem } from '../declare';

/** Clips what is drawn of an entity to the sprite of another. */
export const create = () =>
  defineSystem({
    id: 'maskingBySprite',
    singleton: [{ name: 'render', component: 'render' }],
    entities: [{ name: 'masked', components: ['maskableBySprite'] }],
    deleted: [{ name: 'unmasked', components: ['maskableBySprite'] }],
    system({ render, masked, unmasked }) {
      const { drawnSprites, drawnSpines, drawnTexts, drawnBitmapTexts } = render.state;
      const maskable = [drawnSprites, drawnSpines, drawnTexts, drawnBitmapTexts];
      for (const id of unmasked)
        for (const drawn of maskable) {
          const object = drawn[id];
          if (object) object.mask = null;
        }
      for (const { id, maskableBySprite } of masked) {
        const mask = drawnSprites[maskableBySprite.state.maskID ?? ''];
        for (const drawn of maskable) {
          const object = drawn[id];
          if (!object) continue;
          if (!mask) object.mask = null;
          else if (object.mask !== mask) object.setMask({ mask, channel: 'alpha' });
        }
        if (mask) mask.renderable = false; // it still clips
      }
    },
  });
