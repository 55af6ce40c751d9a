import { defineSystem } from '../../../core/declare';

export const create = () =>
  defineSystem({
    id: 'gravity',
    entities: [{ name: 'falling', components: ['gravity', 'movement'] }],
    system({ falling }) {
      for (const { gravity, movement } of falling) movement.state.yVeloc += gravity.state.yAccel;
    },
  });
