import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'rotation',
    entities: [],
    system() {},
  });
