import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'tint',
    entities: [],
    system() {},
  });
