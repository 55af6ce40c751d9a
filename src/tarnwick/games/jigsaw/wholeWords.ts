import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { UI_CORRECT_GREEN } from '../../ui';
import { WHOLE_CLOUD } from './assets';

type Camera = Components['camera'];

/** On the stage at 1024 by 768: where two halves have met, and the list of the board's words. */
const SEAM = { x: 222, y: 600 };
const LIST = { x: 700, y: 250, row: 82 };
const LAYER = 120;

const WORD_STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  textColour: '#000000',
  alignH: 'center',
  alignV: 'center',
  maxWidth: 276,
  maxHeight: 57,
  trim: false,
} as const;
const WORD_Y = -1;

/** Seconds. */
const GREEN_FADES = { delay: 1, duration: 0.4 };
const WAY_TO_LIST = 0.4;

type WholeWord = { word: string; fontSize: number; isRight: boolean };

/** A right one shines green for a while. */
export function createWholeWord(context: Context, { word, fontSize, isRight }: WholeWord, camera: Camera) {
  const place = { x: camera.translateX(SEAM.x), y: camera.translateY(SEAM.y) };
  const id = createCoreFactory(context).createContainer({ ...place, layer: LAYER });
  context.engine.entityApi.addComponent(id, ['jigMergedWord', createTween()]);
  const part = createPartsOf(context, id);
  const backing = part.sprite('backing', { texture: WHOLE_CLOUD, layer: 1 });
  part.text('word', { text: word, style: { ...WORD_STYLE, fontSize }, y: WORD_Y, layer: 2 });
  context.engine.entityApi.addComponent(backing, createTween());
  if (isRight) createMotions(context).fadeTint(backing, UI_CORRECT_GREEN, '#ffffff', GREEN_FADES);
  return id;
}

/** Puts it into its row of the list, at once or on the way from the seam. */
export function listWord({ engine }: Context, id: string, row: number, camera: Camera, isFlying = false) {
  const { getComponent } = engine.entityApi;
  const place = { x: camera.translateX(LIST.x), y: camera.translateY(LIST.y + row * LIST.row) };
  const position = getComponent(id, 'position');
  getComponent(id, 'jigMergedWord').state.isInList = true;
  if (isFlying) getComponent(id, 'tween').add({ target: position, duration: WAY_TO_LIST, values: place });
  else position.move(place);
}
