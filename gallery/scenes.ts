import type { ViewEntry } from '../src/tarnwick/core/context';
import type { SceneModule } from '../src/tarnwick/testing/scene';

const scenes = import.meta.glob<SceneModule>('../src/**/*.scene.ts');
const views = import.meta.glob<{ default?: ViewEntry<never> }>('../src/tarnwick/**/index.ts');

const SOURCES = '../src/';
const folderOf = (file: string) => file.slice(0, file.lastIndexOf('/'));

/** 'tarnwick/games/lantern_row/lanternRow' for each scene file. */
export const sceneNames = Object.keys(scenes).map((file) =>
  file.slice(SOURCES.length).replace('.scene.ts', ''),
);

/** A scene that names neither view nor widget shows the view of its folder. */
export async function loadScene(name: string): Promise<SceneModule> {
  const file = `${SOURCES}${name}.scene.ts`;
  const scene = await scenes[file]?.();
  if (!scene) throw new Error(`There is no scene ${name}`);
  if (scene.view || scene.widget) return scene;
  const view = (await views[`${folderOf(file)}/index.ts`]?.())?.default;
  return view ? { ...scene, view } : scene;
}
