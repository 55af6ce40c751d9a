import { backEasing, expoEasing } from '../../../common/easing';
import { createTextEstimator } from '../../../common/textEstimator';
import { createCoreFactory, createTween } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import type { TextStyle } from '../../../core/render/textStyle';
import { getHTMLTextYOffset } from '../../../student';
import { type Letter, type LetterTable, lettersInRow, pictureOf, textOf } from './table';

const GAP = 10; // between letters that stand as a word

/** Seconds. */
const CLOSE_UP = 0.8;
const APPEAR = 0.3;

const FALL = { way: 500, seconds: 0.4 };
const TEXT_LAYER = 75;
const SMALLEST = 0.001;

type Look = Pick<LetterTable, 'size' | 'style'>;

/** Where the boxes of letters lie that stand as one word in the middle of the stage. */
function lineUp({ engine }: Context, letters: readonly string[], { size, style }: Look) {
  const camera = engine.getSingleton('camera');
  const { estimateInitialDimensions } = createTextEstimator({ engine });
  const widths = letters.map((letter) => estimateInitialDimensions(letter, style, 1, camera).width);
  const wordWidth = widths.reduce((sum, width) => sum + width + GAP, -GAP);
  let left = (camera.state.virtualWidth - wordWidth) / 2;
  return widths.map((width) => {
    const x = left - (size.width - width) / 2;
    left += width + GAP;
    return x;
  });
}

/** Letters are drawn in the middle of their boxes: so far each lies below or above the line of the word. */
const toLine = ({ engine }: Context, letter: string, style: LetterTable['style']) =>
  -getHTMLTextYOffset(letter, style, engine.getSingleton('studentData').state.schoolFont);

/** The letters close up into the word that was spelt, at the height of their slots: the last may still be on its way. */
export function closeUp(context: Context, letters: readonly Letter[], { size, style }: LetterTable) {
  const { getComponent } = context.engine.entityApi;
  const { slots, slotScale } = context.engine.getSingleton('letterPlaces').state;
  const word = lettersInRow(letters);
  const places = lineUp(
    context,
    word.map(({ slotLetter }) => slotLetter.state.letter),
    { size, style },
  );
  word.forEach(({ id, slotLetter, position, scale, tween }, i) => {
    const props = { ease: backEasing.easeInOut };
    const y = (slots[slotLetter.state.slot ?? 0]?.y ?? 0) - (size.height * (1 - slotScale)) / 2;
    tween.clearAll();
    tween.add({ target: position, duration: CLOSE_UP, values: { x: places[i], y }, props });
    tween.add({ target: scale, duration: CLOSE_UP, values: { x: 1, y: 1 }, props });
    const text = getComponent(textOf(id), 'tween');
    text.clearAllForComp('position');
    text.add({
      target: getComponent(textOf(id), 'position'),
      duration: CLOSE_UP,
      values: { y: toLine(context, slotLetter.state.letter, style) },
      props,
    });
  });
}

/** Whatever carried a letter stays in its slot. */
export function setDown({ engine: { entityApi } }: Context, { id }: Letter, layer: number) {
  const picture = pictureOf(id);
  if (!entityApi.hasComponent(picture, 'child')) return;
  const { x, y, scaleX } = entityApi.getComponent(picture, 'display').state;
  entityApi.removeComponent(picture, 'child');
  entityApi.addComponent(picture, 'letterSlot');
  entityApi.getComponent(picture, 'position').move({ x, y });
  entityApi.getComponent(picture, 'scale').setScale(scaleX);
  entityApi.getComponent(picture, 'layer').state.layer = layer;
}

/** Out of the stage. */
export function fallAway({ engine }: Context, id: string) {
  const position = engine.entityApi.getComponent(id, 'position');
  const tween = engine.entityApi.getComponent(id, 'tween');
  tween.clearAll();
  tween.add({
    target: position,
    duration: FALL.seconds,
    values: { y: position.state.y + FALL.way },
    props: { ease: expoEasing.easeIn },
  });
}

type RightWord = {
  word: string;
  y: number;
  /** It stands out from the letters that were put there. */
  paint: Partial<TextStyle>;
  /** Seconds until a letter appears, by its place. */
  delayOf(place: number): number;
};

/** Above what was spelt. It goes with the letters. */
export function showRightWord(
  context: Context,
  { size, style }: Look,
  { word, y, paint, delayOf }: RightWord,
) {
  const { entityApi } = context.engine;
  const letters = [...word];
  const box = { alignH: 'center', alignV: 'center', maxWidth: size.width, maxHeight: size.height } as const;
  lineUp(context, letters, { size, style }).forEach((x, i) => {
    const letter = letters[i] ?? '';
    const id = createCoreFactory(context).createText({
      text: letter,
      style: { ...style, ...box, ...paint },
      x,
      y: y + toLine(context, letter, style),
      alpha: 0,
      scale: SMALLEST,
      layer: TEXT_LAYER,
    });
    entityApi.addComponent(id, ['rightWordLetter', createTween()]);
    const { add } = entityApi.getComponent(id, 'tween');
    const [alpha, scale] = [entityApi.getComponent(id, 'alpha'), entityApi.getComponent(id, 'scale')];
    const delay = delayOf(i);
    add({ target: alpha, duration: APPEAR, values: { alpha: 1 }, props: { delay } });
    const props = { delay, ease: backEasing.easeOut };
    add({ target: scale, duration: APPEAR, values: { x: 1, y: 1 }, props });
  });
}
