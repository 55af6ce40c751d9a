import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'movement',
    entities: [],
    system() {},
  });
