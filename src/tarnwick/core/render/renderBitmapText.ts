import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'renderBitmapText',
    entities: [],
    system() {},
  });
