import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { endTrail } from '../bursts';

export const create = (context: Context) =>
  defineSystem({
    id: 'trail',
    entities: [{ name: 'trails', components: ['trail', 'particle'] }],
    system({ trails }) {
      const { entityApi } = context.engine;
      for (const { trail, particle } of trails) {
        const { owner } = trail.state;
        if (!entityApi.hasEntity(owner)) {
          endTrail(context, owner);
          continue;
        }
        const { x, y } = entityApi.getComponent(owner, 'display').state;
        particle.setOwnerXPos(x);
        particle.setOwnerYPos(y);
        particle.enable();
      }
    },
  });
