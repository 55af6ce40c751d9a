import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'loader_regular',
    entities: [],
    system() {},
  });
