import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'killOnParticleComplete',
    entities: [{ name: 'bursts', components: ['particle', 'killOnParticleComplete'] }],
    system({ bursts, isPaused }, dt) {
      if (isPaused) return;
      for (const { id, killOnParticleComplete } of bursts) {
        killOnParticleComplete.incrementAliveTime(dt);
        if (killOnParticleComplete.hasExpired()) engine.entityApi.destroy(id);
      }
    },
  });
