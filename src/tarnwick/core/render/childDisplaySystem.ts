import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'childDisplay',
    entities: [],
    system() {},
  });
