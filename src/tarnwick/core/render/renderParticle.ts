import { Container } from 'pixi.js';
import { defineSystem } from '../declare';
import { Emitter } from '../particles/emitter';
import { copyDisplay, placeByCorner, removeDeleted } from './drawnObjects';
import { findTexture } from './findTexture';

/** Emitters by the names of their particle bits, with what each was last told. */
type Emitters = Map<string, { emitter: Emitter; isEmitting: boolean | null }>;

/** Runs the particle emitters of an entity inside one container that follows it. */
export const create = () =>
  defineSystem({
    id: 'render_particle',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'render', component: 'render' },
      { name: 'assets', component: 'assets' },
    ],
    entities: [{ name: 'particles', components: ['display', 'particle'] }],
    deleted: [{ name: 'deleted', components: ['display', 'particle'] }],
    state: { emitters: new Map<string, Emitters>() },
    system({ camera, render, assets, particles, deleted, state: { emitters } }, dt) {
      const { drawnParticles } = render.state;
      const { stage } = camera.state;
      if (!stage) return;
      removeDeleted(drawnParticles, deleted);
      for (const id of deleted) emitters.delete(id);
      for (const { id, display, particle } of particles) {
        drawnParticles[id] ??= stage.addChild(new Container());
        const container = drawnParticles[id];
        copyDisplay(container, display.state);
        placeByCorner(container, display.state);
        const own: Emitters = emitters.get(id) ?? new Map();
        emitters.set(id, own);
        const { particleBits, isAllowedToEmitNewParticles, ownerXPos, ownerYPos, ownerPosUpdated } =
          particle.state;
        for (const { instanceName, assetKeys, config } of Object.values(particleBits)) {
          let running = own.get(instanceName);
          if (!running) {
            const textures = assetKeys.map((key) =>
              findTexture(assets.state.texture, key, id, 'Particle Texture'),
            );
            running = { emitter: new Emitter(container, textures, config), isEmitting: null };
            own.set(instanceName, running);
          }
          if (ownerPosUpdated) running.emitter.setOwnerPosition(ownerXPos, ownerYPos);
          if (running.isEmitting !== isAllowedToEmitNewParticles) {
            running.isEmitting = isAllowedToEmitNewParticles;
            running.emitter.emit = isAllowedToEmitNewParticles;
          }
          running.emitter.advance(dt);
        }
        particle.state.ownerPosUpdated = false;
      }
    },
  });
