import { defineSystem } from '../../core/declare';
import { PLAY_ANIMATION, UPDATE_IMAGE, UPDATE_TEXT } from '../uiNotifications';

// A widget shows the text, picture or animation that it was told.

export const uiText = () =>
  defineSystem({
    id: 'uiText',
    entities: [{ name: 'entities', components: ['uiComponent', 'text'] }],
    system({ entities }) {
      for (const { uiComponent, text } of entities)
        for (const { name, value } of uiComponent.state.notifications)
          if (name === UPDATE_TEXT) text.updateText(String(value));
    },
  });

export const uiImage = () =>
  defineSystem({
    id: 'uiImage',
    entities: [{ name: 'entities', components: ['uiComponent', 'texture'] }],
    system({ entities }) {
      for (const { uiComponent, texture } of entities)
        for (const { name, value } of uiComponent.state.notifications)
          if (name === UPDATE_IMAGE) texture.updateTexture(value);
    },
  });

export const uiAnimation = () =>
  defineSystem({
    id: 'uiAnimation',
    entities: [{ name: 'entities', components: ['uiComponent', 'animation'] }],
    system({ entities }) {
      for (const { uiComponent, animation } of entities)
        for (const { name, value } of uiComponent.state.notifications)
          if (name === PLAY_ANIMATION) animation.play(value);
    },
  });
