import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'custom_cursor',
    entities: [],
    system() {},
  });
