import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'renderInputText',
    entities: [],
    system() {},
  });
