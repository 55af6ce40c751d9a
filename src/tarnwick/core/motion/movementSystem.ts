import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'movement',
    entities: [{ name: 'mp', components: ['movement', 'position'] }],
    system({ mp }, dt) {
      const steps = 60 * dt;
      for (const { movement, position } of mp) {
        const { state } = movement;
        state.xVeloc += state.xAccel * steps;
        state.yVeloc += state.yAccel * steps;
        position.state.x += state.xVeloc * steps;
        position.state.y += state.yVeloc * steps;
      }
    },
  });
