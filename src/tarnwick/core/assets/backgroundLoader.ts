import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'backgroundLoader',
    entities: [],
    system() {},
  });
