import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'loader_non_essential',
    entities: [],
    system() {},
  });
