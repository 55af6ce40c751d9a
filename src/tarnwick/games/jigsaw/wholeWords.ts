import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { fitStyle } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { UI_CORRECT_GREEN } from '../../ui';
import { CLOUD_EDGE, WHOLE_CLOUD, WORD_PLACE } from './assets';

type Camera = Components['camera'];

/** On the stage at 1024 by 768: where two halves have met, and the list of the board's words. */
const SEAM = { x: 176, y: 592 };
const LIST = { x: 682, y: 248, row: 82, scale: 0.85 };
const LAYER = 120;
const PLACE_LAYER = 50;

const WORD_STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  textColour: '#000000',
  alignH: 'center',
  alignV: 'center',
  maxWidth: 368,
  maxHeight: 72,
  trim: false,
} as const;
const WORD_Y = -1;
const WIDEST = 256;

/** Seconds. */
const GREEN_FADES = { delay: 1, duration: 0.4 };
const WAY_TO_LIST = 0.4;
const PLACES_COME = 0.6;

type WholeWord = { word: string; fontSize: number; isRight: boolean };

/** A right one shines green for a while. */
export function createWholeWord(context: Context, { word, fontSize, isRight }: WholeWord, camera: Camera) {
  const place = { x: camera.translateX(SEAM.x), y: camera.translateY(SEAM.y) };
  const id = createCoreFactory(context).createContainer({ ...place, layer: LAYER });
  context.engine.entityApi.addComponent(id, ['jigMergedWord', createTween()]);
  const part = createPartsOf(context, id);
  const backing = part.sprite('backing', { texture: WHOLE_CLOUD, ...CLOUD_EDGE, layer: 1 });
  const fitted = fitStyle(context, word, { ...WORD_STYLE, fontSize, maxWidth: 0 }, WIDEST, camera);
  const style = { ...WORD_STYLE, fontSize: fitted.fontSize };
  const text = part.text('word', { text: word, style, y: WORD_Y, layer: 2 });
  context.engine.entityApi.getComponent(text, 'text').state.needsToInheritAncestorScaleForTextAlignment =
    true;
  context.engine.entityApi.addComponent(backing, createTween());
  if (isRight) createMotions(context).fadeTint(backing, UI_CORRECT_GREEN, '#ffffff', GREEN_FADES);
  return id;
}

const rowOfList = (row: number, { translateX, translateY }: Camera) => ({
  x: translateX(LIST.x),
  y: translateY(LIST.y + row * LIST.row),
});

/** As many as there are words on the board. */
export function createWordPlaces(context: Context, count: number, camera: Camera) {
  const { addComponent, getComponent } = context.engine.entityApi;
  for (let row = 0; row < count; row += 1) {
    const { x, y } = rowOfList(row, camera);
    const id = createCoreFactory(context).createSprite({
      texture: WORD_PLACE,
      x: x + CLOUD_EDGE.x * LIST.scale,
      y: y + CLOUD_EDGE.y * LIST.scale,
      scale: LIST.scale,
      alpha: 0,
      layer: PLACE_LAYER,
    });
    addComponent(id, ['jigWordPlace', createTween()]);
    const target = getComponent(id, 'alpha');
    getComponent(id, 'tween').add({ target, duration: PLACES_COME, values: { alpha: 1 } });
  }
}

/** Puts it into its row of the list, at once or on the way from the seam. */
export function listWord({ engine }: Context, id: string, row: number, camera: Camera, isFlying = false) {
  const { getComponent } = engine.entityApi;
  const place = rowOfList(row, camera);
  const position = getComponent(id, 'position');
  getComponent(id, 'jigMergedWord').state.isInList = true;
  const scale = getComponent(id, 'scale');
  if (!isFlying) {
    position.move(place);
    scale.setScale(LIST.scale);
    return;
  }
  const { add } = getComponent(id, 'tween');
  add({ target: position, duration: WAY_TO_LIST, values: place });
  add({ target: scale, duration: WAY_TO_LIST, values: { x: LIST.scale, y: LIST.scale } });
}
