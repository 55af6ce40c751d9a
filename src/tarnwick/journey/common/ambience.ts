import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import type { Prefix } from './scene';

/** Calls `start` once, as soon as the scene has been launched and its sounds have come in behind it. */
export const createAmbience = (prefix: Prefix, start: (context: Context) => void) => (context: Context) =>
  defineSystem({
    id: `${prefix}_sound_effects`,
    entities: [],
    singleton: [{ name: 'loader', component: 'loader' }],
    state: { needsToLaunchViewHasBeenCalled: false, hasStartedPlaying: false },
    system({ loader, state }) {
      if (loader.state.needsToLaunchView) state.needsToLaunchViewHasBeenCalled = true;
      const isDue = state.needsToLaunchViewHasBeenCalled && loader.haveNonEssentialAssetsLoaded();
      if (state.hasStartedPlaying || !isDue) return;
      state.hasStartedPlaying = true;
      start(context);
    },
  });
