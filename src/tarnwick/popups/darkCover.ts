import { WHITE_PIXEL } from '../core/assets/coreAssets';
import { createClick, createCoreFactory, createHitTest, createTween } from '../core/componentFactories';
import type { EntityView } from '../core/declare';
import type { Engine } from '../core/registry';
import { DARK_COVER_DEST_ALPHA, DARK_COVER_FADE_DUR, DARK_COVER_LAYER } from './popupConstants';
import { createDarkCoverComponent } from './popupFactory';

function fadeCover(engine: Engine, id: string, alpha: number) {
  engine.entityApi.getComponent(id, 'tween').add({
    target: engine.entityApi.getComponent(id, 'alpha'),
    duration: DARK_COVER_FADE_DUR,
    values: { alpha },
  });
}

/** Lies between a dialog and the scene. */
export function addDarkCover(engine: Engine, camera: Components['camera'], dialogID: string, fadesIn = true) {
  const id = `${dialogID}_darkCover`;
  engine.entityApi.destroy(id); // that of an earlier showing may still fade
  createCoreFactory({ engine }).createSprite({
    id,
    texture: WHITE_PIXEL,
    scaleX: camera.state.virtualWidth,
    scaleY: camera.state.virtualHeight,
    layer: DARK_COVER_LAYER,
    alpha: fadesIn ? 0 : DARK_COVER_DEST_ALPHA,
    tint: '#000000',
  });
  const own = [createDarkCoverComponent(), createTween(), createClick(), createHitTest({})];
  engine.entityApi.addComponent(id, own);
  if (fadesIn) fadeCover(engine, id, DARK_COVER_DEST_ALPHA);
  return id;
}

type Parts = readonly EntityView<'child'>[];
/** Left to follow by themselves, the parts would be seen for a frame without the panel. */
function destroyWithParts(engine: Engine, id: string, parts: Parts) {
  for (const part of parts) if (part.child.state.parent === id) destroyWithParts(engine, part.id, parts);
  engine.entityApi.destroy(id);
}

type Dialog = { darkCoverID: string | null; fadeDarkCoverOut: boolean };
export function removeDialog(
  engine: Engine,
  id: string,
  { darkCoverID, fadeDarkCoverOut }: Dialog,
  parts: Parts,
) {
  if (darkCoverID && engine.entityApi.hasEntity(darkCoverID)) {
    // Seen or not, it takes the second half of a double click, which would press what lies behind it.
    if (!fadeDarkCoverOut) engine.entityApi.getComponent(darkCoverID, 'alpha').state.alpha = 0;
    fadeCover(engine, darkCoverID, 0);
    engine.entityApi.addComponent(darkCoverID, 'killOnTweenComplete');
  }
  destroyWithParts(engine, id, parts);
}
