import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'renderSpine',
    entities: [],
    system() {},
  });
