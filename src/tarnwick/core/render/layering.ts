import type { Container } from 'pixi.js';
import { defineSystem, type EntityView } from '../declare';
import { createFinder, type Display } from './drawnObjects';

type Drawable = EntityView<'display' | 'layer'>;
type Place = { object?: Container; display?: Display; layer: number };
/** The drawn objects of one kind, in the order in which their entities came. */
type Kind = { places: Map<string, Place>; findPlaces: ReturnType<typeof createFinder<Place>> };

const NOWHERE = Number.NaN;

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
    state: {
      kinds: Array.from({ length: 6 }, (): Kind => ({ places: new Map(), findPlaces: createFinder() })),
    },
    system({ state: { kinds }, camera, render, ...lists }) {
      const { drawnParticles, drawnSVGs, drawnBitmapTexts, drawnTexts, drawnSpines, drawnSprites } =
        render.state;
      const { stage } = camera.state;
      if (!stage) return;
      const changes =
        place(kinds[0], lists.particles, lists.goneParticles, drawnParticles) +
        place(kinds[1], lists.svgs, lists.goneSvgs, drawnSVGs) +
        place(kinds[2], lists.bitmapTexts, lists.goneBitmapTexts, drawnBitmapTexts) +
        place(kinds[3], lists.texts, lists.goneTexts, drawnTexts) +
        place(kinds[4], lists.spines, lists.goneSpines, drawnSpines) +
        place(kinds[5], lists.sprites, lists.goneSprites, drawnSprites);
      if (changes > 0) sort(stage, kinds);
    },
  });

/** Notes the layers of one kind's objects and tells how many are new. */
function place(
  kind: Kind | undefined,
  entities: readonly Drawable[],
  gone: ReadonlySet<string>,
  drawn: Record<string, Container>,
) {
  if (!kind) return 0;
  for (const id of gone) kind.places.delete(id);
  const places = kind.findPlaces(entities, gone, (id) => {
    const known = kind.places.get(id) ?? { layer: NOWHERE };
    kind.places.set(id, known);
    return known;
  });
  let changes = 0;
  for (let index = 0; index < entities.length; index++) {
    const { id, display, layer } = entities[index] as Drawable;
    const known = places[index] as Place;
    if (known.layer === display.state.layer) continue;
    const object = drawn[id];
    if (!object) continue;
    Object.assign(known, { object, display: display.state, layer: display.state.layer });
    layer.state.isFirstRun = false;
    changes++;
  }
  return changes;
}

function sort(stage: Container, kinds: readonly Kind[]) {
  const fromBottom = kinds
    .flatMap(({ places }) => [...places.values()].reverse())
    .filter(({ object }) => object)
    .sort((a, b) => a.layer - b.layer);
  for (const [index, { object, display }] of fromBottom.entries()) {
    if (!object || !display) continue;
    if (stage.children[index] !== object) stage.addChildAt(object, index);
    display.displayListIndex = index;
  }
}
