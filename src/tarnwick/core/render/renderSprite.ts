import { Sprite } from 'pixi.js';
import { defineSystem } from '../declare';
import { applyTint, copyDisplay, createFinder, placeByCorner, removeDeleted } from './drawnObjects';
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
    state: { findObjects: createFinder<Sprite>() },
    system({ camera, render, assets, sprites, deleted, state }) {
      const { drawnSprites } = render.state;
      const { stage } = camera.state;
      if (!stage) return;
      removeDeleted(drawnSprites, deleted);
      const objects = state.findObjects(sprites, deleted, (id) => {
        drawnSprites[id] ??= stage.addChild(new Sprite());
        return drawnSprites[id];
      });
      const textures = assets.state.texture;
      for (let index = 0; index < sprites.length; index++) {
        const { id, display, texture, tint } = sprites[index] as (typeof sprites)[number];
        const sprite = objects[index] as Sprite;
        const picture = textures[texture.state.texture] ?? findTexture(textures, texture.state.texture, id);
        sprite.texture = picture;
        copyDisplay(sprite, display.state);
        placeByCorner(sprite, display.state);
        display.state.width = picture.width * Math.abs(display.state.scaleX);
        display.state.height = picture.height * Math.abs(display.state.scaleY);
        applyTint(sprite, tint);
      }
    },
  });
