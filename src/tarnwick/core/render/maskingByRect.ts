import { type Container, Graphics } from 'pixi.js';
import type { RectClip, RectMask } from '../components/maskableByRect';
import { defineSystem } from '../declare';
import { createRectClip } from './rectClip';

type MaskState = Components['maskableByRect']['state'];

/** Clips what is drawn of an entity to a rectangle of the stage. */
export const create = () =>
  defineSystem({
    id: 'masking_by_rect',
    singleton: [
      { name: 'render', component: 'render' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'masked', components: ['maskableByRect'] }],
    deleted: [{ name: 'unmasked', components: ['maskableByRect'] }],
    state: {
      masks: new Map<string, RectMask | null>(),
      applied: new WeakMap<Container, RectClip | Graphics>(),
    },
    system({ render, camera, masked, unmasked, state: { masks, applied } }) {
      const { drawnSprites, drawnSpines, drawnTexts, drawnBitmapTexts, drawnScissorMaskGraphics } =
        render.state;
      const maskable = [drawnSprites, drawnSpines, drawnTexts, drawnBitmapTexts];
      const { stage } = camera.state;
      if (!stage) return;
      for (const id of unmasked) {
        masks.delete(id);
        for (const drawn of maskable) if (drawn[id]) applyMask(drawn[id], null, applied);
      }
      for (const { id, maskableByRect } of masked) {
        const { state } = maskableByRect;
        if (state.needsToUpdateMask) masks.set(id, findMask(drawnScissorMaskGraphics, state, stage));
        state.needsToUpdateMask = false;
        const mask = masks.get(id) ?? null;
        for (const drawn of maskable) if (drawn[id]) applyMask(drawn[id], mask, applied);
      }
    },
  });

function findMask(
  masks: Record<string, RectMask>,
  { hasMask, maskX, maskY, maskW, maskH }: MaskState,
  stage: Container,
) {
  if (!hasMask) return null;
  const key = `maskGraphic_x${maskX}_y${maskY}_w${maskW}_h${maskH}`;
  const rect = { x: maskX ?? 0, y: maskY ?? 0, width: maskW ?? 0, height: maskH ?? 0 };
  masks[key] ??= { clip: createRectClip(stage, rect), graphics: null };
  return masks[key];
}

function applyMask(
  object: Container,
  mask: RectMask | null,
  applied: WeakMap<Container, RectClip | Graphics>,
) {
  const hasFilters = (object.filters?.length ?? 0) > 0;
  const wanted = mask && (hasFilters ? graphicsOf(mask) : mask.clip);
  const now = applied.get(object);
  if ((now ?? null) === wanted) return;
  if (now instanceof Graphics) {
    object.mask = null;
    hide(now);
  } else if (now) object.removeEffect(now);
  if (wanted instanceof Graphics) object.mask = wanted;
  else if (wanted) object.addEffect(wanted);
  if (wanted) applied.set(object, wanted);
  else applied.delete(object);
}

function graphicsOf(mask: RectMask) {
  const { stage, rect } = mask.clip;
  mask.graphics ??= hide(
    stage.addChild(new Graphics().rect(rect.x, rect.y, rect.width, rect.height).fill('white')),
  );
  return mask.graphics;
}

/** A mask that nobody uses would be drawn itself. */
function hide(graphics: Graphics) {
  graphics.includeInBuild = false;
  graphics.measurable = false;
  return graphics;
}
