import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'maskingBySprite',
    entities: [],
    system() {},
  });
