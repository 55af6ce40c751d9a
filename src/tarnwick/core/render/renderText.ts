import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'renderText',
    entities: [],
    system() {},
  });
