import { Sprite } from 'pixi.js';
import { defineSystem } from '../declare';
import { applyTint, copyDisplay, placeByCorner, removeDeleted, writeSize } from './drawnObjects';
import { findTexture } from './findTexture';

/** Draws the entities that have a texture. */
export const create = () =>
  defineSystem({
    id: 'renderSprite',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'render', component: 'render' },
      { name: 'assets', component: 'assets' },
    ],
    entities: [{ name: 'sprites', components: ['display', 'texture'], optional: ['tint'] }],
    deleted: [{ name: 'deleted', components: ['display', 'texture'] }],
    system({ camera, render, assets, sprites, deleted }) {
      const { drawnSprites } = render.state;
      const { stage } = camera.state;
      if (!stage) return;
      removeDeleted(drawnSprites, deleted);
      for (const { id, display, texture, tint } of sprites) {
        const key = texture.state.texture;
        const picture = assets.state.texture[key] ?? findTexture(assets.state.texture, key, id);
        drawnSprites[id] ??= stage.addChild(new Sprite());
        const sprite = drawnSprites[id];
        sprite.texture = picture;
        copyDisplay(sprite, display.state);
        placeByCorner(sprite, display.state);
        writeSize(sprite, display.state);
        applyTint(sprite, tint);
      }
    },
  });
