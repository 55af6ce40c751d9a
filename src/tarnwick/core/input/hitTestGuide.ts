import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'hit_test_guide',
    entities: [],
    system() {},
  });
