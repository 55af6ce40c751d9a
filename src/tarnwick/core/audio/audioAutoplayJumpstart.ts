import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'audio_autoplay_jumpstart',
    entities: [],
    system() {},
  });
