import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'render_filter',
    entities: [],
    system() {},
  });
