import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'vocal_sound',
    entities: [],
    system() {},
  });
