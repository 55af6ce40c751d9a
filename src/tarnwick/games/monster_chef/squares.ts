import { createPartsOf } from '../../common/parts';
import { createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { picture } from './assets';
import { createTin, paint, RIGHT, TIN_SIZE, TIN_STEP, write } from './tins';
import { hasSilentE, withoutSilentE } from './words';

const ROW = { x: 154, y: 389, width: 964 };
const LAYER = 55;

const EMPTY = '#454e65';
const AWAITED = '#daf0fb';

type Questions = Components['mcQuestionData'];

export const squareAt = (place: number) => `letterSquare_${place}`;
const squaresOf = (questions: Questions) => questions.getPhonemes().length + (questions.hasSilentE() ? 1 : 0);
export const allSquares = (questions: Questions) =>
  Array.from({ length: squaresOf(questions) }, (_, place) => squareAt(place));

/** The place at the end of the word where the silent e goes. */
export const silentESquare = (questions: Questions) => squareAt(questions.getPhonemes().length);
/** With two of them in a word, the first brings the e; it stays when the second is asked for. */
export const isSilentEThere = (questions: Questions) =>
  questions
    .getPhonemes()
    .slice(0, questions.getPhonemeIndex())
    .some(({ name }) => hasSilentE(name));

export const currentSquare = (questions: Questions) => squareAt(questions.getPhonemeIndex());

/** Side by side in the middle; those of a very long word stand closer together. */
export function placeOfSquare(questions: Questions, place: number) {
  const gaps = squaresOf(questions) - 1;
  const step = Math.min(TIN_STEP, (ROW.width - TIN_SIZE.width) / gaps);
  const width = TIN_SIZE.width + gaps * step;
  return { x: ROW.x + (ROW.width - width) / 2 + step * place, y: ROW.y };
}

const wandOf = (square: string) => `${square}_wand`;

/** Puts letters on a square; without any it waits for them. */
export function fillSquare(context: Context, square: string, text: string) {
  const { getComponent, hasEntity } = context.engine.entityApi;
  const isMagic = hasEntity(wandOf(square));
  write(context, square, text);
  paint(context, square, text === '' && isMagic ? EMPTY : AWAITED);
  if (isMagic) getComponent(wandOf(square), 'visible').state.visible = text === '';
}

/** The word that is cooked, sound by sound, above the shelves. */
export const squares = (context: Context) =>
  defineSystem({
    id: 'mc_letter_square_creation',
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'questions', component: 'mcQuestionData' },
    ],
    entities: [],
    system({ game: { state }, questions }) {
      if (state.letterSquareState === 'setupNextWord') {
        const phonemes = questions.getPhonemes();
        for (const [place, square] of allSquares(questions).entries()) {
          createTin(context, square, { ...placeOfSquare(questions, place), layer: LAYER, tint: EMPTY });
          context.engine.entityApi.addComponent(square, ['mcLetterSquare', createTween()]);
          const isMagic = place === phonemes.length;
          if (isMagic)
            createPartsOf(context, square).sprite('wand', {
              texture: picture('kitchen/bossyEWand.png'),
              layer: 2,
            });
          // In a word that is resumed
          const isDone = isMagic ? isSilentEThere(questions) : place < questions.getPhonemeIndex();
          if (!isDone) continue;
          fillSquare(context, square, isMagic ? 'e' : withoutSilentE(phonemes[place]?.name ?? ''));
          paint(context, square, RIGHT);
        }
      }
      if (state.letterSquareState !== SLEEP) fillSquare(context, currentSquare(questions), '');
      state.letterSquareState = SLEEP;
    },
  });
