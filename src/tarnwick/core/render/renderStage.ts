import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'renderStage',
    entities: [],
    system() {},
  });
