import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';

type Loading = {
  /** Asks for the view's own files, in its first frame. */
  load?(assets: Components['assets'], context: Context): void;
  /** Begins the view, in the one frame in which the loading screen lets go. */
  launch(context: Context): void;
  /** Whatever else it times, in every frame. */
  keepTime?(dt: number): void;
};

/** Loads a view and launches it. How files arrive is the loaders' affair, how long a child waits the loading screen's. */
export const createLoadingDriver =
  (id: string, { load, launch, keepTime }: Loading) =>
  (context: Context) =>
    defineSystem({
      id,
      entities: [],
      singleton: [
        { name: 'loader', component: 'loader' },
        { name: 'assets', component: 'assets' },
      ],
      state: { hasAsked: false },
      system({ loader, assets, state }, dt) {
        if (!state.hasAsked) load?.(assets, context);
        state.hasAsked = true;
        if (loader.state.needsToLaunchView) launch(context);
        keepTime?.(dt);
      },
    });
