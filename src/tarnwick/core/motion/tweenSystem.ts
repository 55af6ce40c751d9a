import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'tween',
    entities: [],
    system() {},
  });
