import type { Body, World } from 'planck';
import { defineSystem } from '../core/declare';
import { applyRequests, createBody, createWorld, follow } from './bodies';
import { float } from './buoyancy';
import type { BuoyancyController } from './components';

export const STEP_SECONDS = 1 / 60;
const VELOCITY_ITERATIONS = 8;
const POSITION_ITERATIONS = 3;

/**
 * Moves all bodies on, by one step of the same length in every frame: what a child sees depends on what it did, not
 * on the computer. Nothing moves while the engine is paused.
 */
export const create = () =>
  defineSystem({
    id: 'box_calculations',
    singleton: [{ name: 'data', component: 'box2DData' }],
    entities: [
      { name: 'entities', components: ['physics', 'position'], optional: ['rotation', 'collidable'] },
    ],
    deleted: [{ name: 'deleted', components: ['physics', 'position'] }],
    state: {
      world: null as World | null,
      bodies: new Map<string, Body>(),
      floating: new Map<Body, BuoyancyController>(),
    },
    system({ data, entities, deleted, state, isPaused }) {
      for (const id of deleted) {
        const body = state.bodies.get(id);
        if (!body) continue;
        state.world?.destroyBody(body);
        state.bodies.delete(id);
        state.floating.delete(body);
      }
      if (isPaused || entities.length === 0) return;
      // Empty, it begins anew: nothing that was there before can change what the next bodies do.
      if (state.bodies.size === 0) state.world = null;
      state.world ??= createWorld(data.state.gravity);
      const { world } = state;

      for (const entity of entities) {
        const own = entity.physics.state;
        if (!own.body) state.bodies.set(entity.id, createBody(world, entity));
        const body = own.body as Body;
        applyRequests(body, own);
        if (own.controllerToJoin !== null) {
          const controller = data.state.controllers[own.controllerToJoin];
          const known = Object.keys(data.state.controllers).join(', ');
          if (!controller)
            throw new Error(`Controller not found: ${own.controllerToJoin}. There are: ${known}`);
          state.floating.set(body, controller);
          own.controllerToJoin = null;
        }
        entity.collidable?.resetContactEvents();
      }

      for (let steps = data.state.preStepIterations || 1; steps > 0; steps -= 1) {
        world.step(STEP_SECONDS, VELOCITY_ITERATIONS, POSITION_ITERATIONS);
        for (const [body, controller] of state.floating) float(body, controller, data.state.gravity.y);
      }
      data.state.preStepIterations = 0;
      for (const entity of entities) follow(entity.physics.state.body as Body, entity);
    },
  });
