import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'prepreloader',
    entities: [],
    system() {},
  });
