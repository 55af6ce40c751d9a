import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'renderSVG',
    entities: [],
    system() {},
  });
