import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'rotation',
    entities: [{ name: 'rotationEntities', components: ['rotation'] }],
    system({ rotationEntities }, dt) {
      for (const { rotation } of rotationEntities) rotation.state.rotation += rotation.state.speed * 60 * dt;
    },
  });
