import { create as createTarnwick } from './canvas/tarnwick';
import type { Context, LaunchRecord, ViewEntry } from './context';
import type { Package } from './definePackage';
import { create as createLoop } from './loop/updateLoop';
import { create as createEngine } from './registry';

export type ViewParts<Props> = {
  /** Registered in this order, which is the order within a frame; nearly always the core package first. */
  packages: readonly Package[];
  /** The view's singletons and first entities. */
  setUp?(context: Context, launch: LaunchRecord<Props>): void;
  /** Takes newer props while the view runs. */
  render?(props: Props, context: Context): void;
};

/** Told of every view that starts: tests and the gallery look into views through this. */
export const viewWatchers = new Set<(context: Context) => void>();

/** Makes the entry of a view. One that throws has released everything before the error reaches the page. */
export const createView =
  <Props>({ packages, setUp, render }: ViewParts<Props>): ViewEntry<Props> =>
  (launch) => {
    const context = { engine: createEngine(), tarnwick: createTarnwick() };
    const loop = createLoop(context);
    for (const watch of viewWatchers) watch(context);
    try {
      for (const each of packages) each.register(context);
      if (loop.init(launch)) {
        setUp?.(context, launch);
        loop.start();
      }
    } catch (error) {
      loop.cleanup();
      throw error;
    }
    return {
      render: (props) => loop.whileRunning(() => render?.(props, context)),
      cleanup: loop.cleanup,
    };
  };
