import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'layering',
    entities: [],
    system() {},
  });
