import { defineSystem } from '../../../core/declare';

export const create = () =>
  defineSystem({
    id: 'zozireziFinal',
    entities: [{ name: 'characters', components: ['character', 'zozirezi'] }],
    system({ characters }) {
      for (const { character } of characters) character.state.updated = false;
    },
  });
