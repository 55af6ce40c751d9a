import { Sprite } from 'pixi.js';
import { defineSystem } from '../declare';
import {
  applyTints,
  copyDisplay,
  placeByCorner,
  removeDeleted,
  whitenUntinted,
  writeSize,
} from './drawnObjects';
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
    entities: [
      { name: 'sprites', components: ['display', 'texture'] },
      { name: 'tinted', components: ['display', 'texture', 'tint'] },
    ],
    deleted: [
      { name: 'deleted', components: ['display', 'texture'] },
      { name: 'untinted', components: ['display', 'texture', 'tint'] },
    ],
    system({ camera, render, assets, sprites, tinted, deleted, untinted }) {
      const { drawnSprites } = render.state;
      removeDeleted(drawnSprites, deleted);
      whitenUntinted(drawnSprites, untinted);
      for (const { id, display, texture } of sprites) {
        const key = texture.state.texture;
        const picture = assets.state.texture[key] ?? findTexture(assets.state.texture, key, id);
        drawnSprites[id] ??= camera.state.stage.addChild(new Sprite());
        const sprite = drawnSprites[id];
        sprite.texture = picture;
        copyDisplay(sprite, display.state);
        placeByCorner(sprite, display.state);
        writeSize(sprite, display.state);
      }
      applyTints(drawnSprites, tinted);
    },
  });
