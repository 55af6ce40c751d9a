import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'sound_effect',
    entities: [],
    system() {},
  });
