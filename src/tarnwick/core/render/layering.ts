import type { Container } from 'pixi.js';
import { defineSystem, type EntityView } from '../declare';
import type { Display } from './drawnObjects';

type Drawable = EntityView<'display' | 'layer'>;
type Place = { object: Container; display: Display; layer: number; kind: number; joined: number };

/**
 * Orders what is drawn by layer. Within a layer the kinds of objects lie over each other in a fixed order, and the
 * entity that came first lies on top.
 */
export const create = () =>
  defineSystem({
    id: 'layering',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'render', component: 'render' },
    ],
    entities: [
      { name: 'particles', components: ['display', 'layer', 'particle'] },
      { name: 'svgs', components: ['display', 'layer', 'svg'] },
      { name: 'bitmapTexts', components: ['display', 'layer', 'bitmapText'] },
      { name: 'texts', components: ['display', 'layer', 'text'] },
      { name: 'spines', components: ['display', 'layer', 'spine'] },
      { name: 'sprites', components: ['display', 'layer', 'texture'] },
    ],
    deleted: [
      { name: 'goneParticles', components: ['display', 'layer', 'particle'] },
      { name: 'goneSvgs', components: ['display', 'layer', 'svg'] },
      { name: 'goneBitmapTexts', components: ['display', 'layer', 'bitmapText'] },
      { name: 'goneTexts', components: ['display', 'layer', 'text'] },
      { name: 'goneSpines', components: ['display', 'layer', 'spine'] },
      { name: 'goneSprites', components: ['display', 'layer', 'texture'] },
    ],
    state: { kinds: Array.from({ length: 6 }, () => new Map<string, Place>()), joined: 0 },
    system(lists) {
      const { stage } = lists.camera.state;
      const { drawnParticles, drawnSVGs, drawnBitmapTexts, drawnTexts, drawnSpines, drawnSprites } =
        lists.render.state;
      if (!stage) return;
      let hasChanged = false;

      const place = (
        kind: number,
        entities: readonly Drawable[],
        gone: ReadonlySet<string>,
        drawn: Record<string, Container>,
      ) => {
        const places = lists.state.kinds[kind] as Map<string, Place>;
        for (const id of gone) places.delete(id);
        for (const { id, display, layer } of entities) {
          const known = places.get(id);
          if (known?.layer === display.state.layer) continue;
          const object = drawn[id];
          if (!object) continue;
          hasChanged = true;
          layer.state.isFirstRun = false;
          const joined = known?.joined ?? lists.state.joined++;
          places.set(id, { object, display: display.state, layer: display.state.layer, kind, joined });
        }
      };
      place(0, lists.particles, lists.goneParticles, drawnParticles);
      place(1, lists.svgs, lists.goneSvgs, drawnSVGs);
      place(2, lists.bitmapTexts, lists.goneBitmapTexts, drawnBitmapTexts);
      place(3, lists.texts, lists.goneTexts, drawnTexts);
      place(4, lists.spines, lists.goneSpines, drawnSpines);
      place(5, lists.sprites, lists.goneSprites, drawnSprites);
      if (hasChanged) sort(stage, lists.state.kinds);
    },
  });

function sort(stage: Container, kinds: readonly Map<string, Place>[]) {
  const fromBottom = kinds
    .flatMap((places) => [...places.values()])
    .sort((a, b) => a.layer - b.layer || a.kind - b.kind || b.joined - a.joined);
  for (const [index, { object, display }] of fromBottom.entries()) {
    if (stage.children[index] !== object) stage.addChildAt(object, index);
    display.displayListIndex = index;
  }
}
