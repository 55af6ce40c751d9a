import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'render_particle',
    entities: [],
    system() {},
  });
