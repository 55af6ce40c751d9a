import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'masking_by_rect',
    entities: [],
    system() {},
  });
