import { CORE_ASSETS } from '../core/assets/coreAssets';
import type { ViewEntry } from '../core/context';
import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { defineSystem } from '../core/declare';
import { definePackage } from '../core/definePackage';
import type { SceneModule, Widget } from './scene';
import { startView, type TestOptions } from './startView';

/** A view that shows nothing but the widget. */
export function viewOf({ packages = [], assets = [], build }: Widget): ViewEntry<unknown> {
  const builder = definePackage({
    systems: [
      (context) =>
        defineSystem({
          id: 'widget_builder',
          entities: [],
          singleton: [{ name: 'loader', component: 'loader' }],
          state: { isBuilt: false },
          system({ state, loader }) {
            if (state.isBuilt || !loader.state.regularAssetsLoaded) return;
            state.isBuilt = true;
            build(context);
          },
        }),
    ],
  });
  return createView({
    packages: [corePackage, ...packages, builder],
    setUp: ({ engine }) => engine.getSingleton('assets').add([...CORE_ASSETS, ...assets]),
  });
}

/** Starts what a scene shows and waits until its game begins. */
export async function startScene(
  { view, widget, props = {}, options }: SceneModule,
  more: Partial<TestOptions<unknown>> = {},
) {
  const entry = widget ? viewOf(widget) : (view as ViewEntry<unknown> | undefined);
  if (!entry) throw new Error('The scene names no view and no widget, and no index.ts beside it exports one');
  const started = startView(entry, { ...options, ...more, props });
  await started.launch();
  return started;
}
