import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'drag_extents_repositioner',
    entities: [],
    system() {},
  });
