import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'hitTestAreaUpdater',
    entities: [],
    system() {},
  });
