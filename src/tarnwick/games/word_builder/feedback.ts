import type { Context } from '../../core/context';
import { toHsl } from '../../core/helpers/colourUtils';
import { UI_CORRECT_GREEN, UI_WRONG_RED } from '../../ui';
import { type Letter, lettersInRow, showRightWord, textOf } from '../common/letter_slots';
import { BALLS } from './balls';

/** Seconds. */
const WHOLE_WORD = 2.5; // as long as shots are fired
const COLOUR = 0.3;
const RIGHT_WORD_LAG = 0.25;

const FLASHES = 3; // there, back and there: a wrong letter ends red
const RIGHT_WORD_Y = 507;
const RIGHT_WORD_PAINT = {
  textColour: '#ffffff',
  fill: UI_CORRECT_GREEN,
  stroke: 'white',
  strokeThickness: 7,
};

/** Letter by letter: was it right, and what should be there? Once for each word. */
export function showFeedback(
  context: Context,
  { getCurrentWordStr }: Components['wbQuestionData'],
  letters: readonly Letter[],
) {
  const { getComponent } = context.engine.entityApi;
  if (context.engine.getIDsOfFilteredEntities('rightWordLetter').length > 0) return;
  const word = getCurrentWordStr();
  const delayOf = (place: number) => (place * WHOLE_WORD) / word.length;

  lettersInRow(letters).forEach(({ id, slotLetter }, place) => {
    const isRight = slotLetter.state.letter === word[place];
    getComponent(textOf(id), 'tween').add({
      target: getComponent(textOf(id), 'tint'),
      duration: COLOUR,
      values: toHsl(isRight ? UI_CORRECT_GREEN : UI_WRONG_RED),
      props: { delay: delayOf(place), reflect: true, repeatCount: isRight ? 1 : FLASHES },
    });
  });
  showRightWord(context, BALLS, {
    word,
    y: RIGHT_WORD_Y,
    paint: RIGHT_WORD_PAINT,
    delayOf: (place) => delayOf(place) + RIGHT_WORD_LAG,
  });
}
