import { defineSystem } from '../../core/declare';

export const create = () =>
  defineSystem({
    id: 'chestFinal',
    entities: [{ name: 'chests', components: ['animatedChest'] }],
    system({ chests }) {
      for (const { animatedChest } of chests) animatedChest.state.updated = false;
    },
  });
