import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'renderSprite',
    entities: [],
    system() {},
  });
