import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'animation',
    entities: [],
    system() {},
  });
