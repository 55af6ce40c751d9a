import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'display',
    entities: [],
    system() {},
  });
