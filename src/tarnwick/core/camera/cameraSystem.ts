import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'camera',
    entities: [],
    system() {},
  });
