import { cubicEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { fitStyle } from '../../common/textEstimator';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { duplicateThenRandomise } from '../../core/helpers/arrayUtils';
import type { WordRecord } from '../../student/activityProps';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { type FontSizeRules, fontSizeFor } from '../common/fontSize';
import { makePiece, PIECE } from '../common/pieces';
import { createTurningCards } from '../common/turningCards';
import { wordStyle } from '../common/word_choice';
import { CARD_BACK, CARD_FLIP, CARD_FRONT, TRUMPET } from './assets';
import { cardName } from './texts';

const COLUMNS = 4;
const ROWS = 4;
export const MOST_PAIRS = (COLUMNS * ROWS) / 2;

const CARD = { width: 194, height: 143 };
const GAP = 10;
const CARD_LAYER = 30;
/** Of the card that is left free beside a word. */
const MARGIN = 14;
const TRUMPET_SIZE = { width: 168, height: 141 };
/** What a card shows besides words: it lies in the middle. */
const PICTURE = { width: 134.4, height: 112.8, scale: 0.8 };

/** By the longest word of a board. */
const FONT_SIZES: FontSizeRules = [
  [4, 30],
  [8, 27],
  [10, 25],
  [12, 22],
  [14, 19.5],
  [16, 19],
  [18, 17],
  [20, 15],
  [22, 14],
  [25, 12.5],
  [27, 11.5],
  [Number.POSITIVE_INFINITY, 10],
];

/** Seconds. */
const BLARE = { scale: 0.88, delay: 0.16, duration: 0.12, times: 2 };
const APPEAR = { duration: 0.3, ease: cubicEasing.easeOut };
const STAGGER = 0.02;

export const createCards = (context: Pick<Context, 'engine'>) =>
  createTurningCards(context, { ...CARD, back: CARD_BACK, front: CARD_FRONT, along: 'y', sound: CARD_FLIP });

/** The trumpet blares while its card speaks. */
export function blare(context: Pick<Context, 'engine'>, card: string) {
  createMotions(context).pulse(`${card}_front_picture`, TRUMPET_SIZE, BLARE.scale, BLARE);
}

type Face = { word: WordRecord; shows: 'text' | 'picture' | 'sound' };
/** A word and what belongs to it: its picture, else its sound, else the word again. */
const pairOf = (word: WordRecord): Face[] => [
  { word, shows: 'text' },
  { word, shows: word.image?.source ? 'picture' : word.audio?.source ? 'sound' : 'text' },
];

/** Deals the pairs of a board face down in the middle of the stage, and clears it when all have been found. */
export const board = (context: Context) => {
  const { entityApi } = context.engine;
  const cards = createCards(context);
  const { popIn } = createMotions(context);

  function draw(front: string, { word, shows }: Face, fontSize: number, camera: Components['camera']) {
    const parts = createPartsOf(context, front);
    if (shows === 'text') {
      const text = word.name.trim();
      const style = { ...wordStyle({ ...CARD, fontSize }), fontSize };
      const fitted = fitStyle(context, text, style, CARD.width - 2 * MARGIN, camera);
      const id = parts.text('word', { text, style: fitted, layer: 1 });
      entityApi.getComponent(id, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
      return;
    }
    const texture = shows === 'picture' ? (word.image?.source ?? '') : TRUMPET;
    const { width = 1, height = 1 } = context.engine.getSingleton('assets').state.texture[texture] ?? {};
    const scale = Math.min(PICTURE.scale, PICTURE.width / width, PICTURE.height / height);
    const x = (CARD.width - width * scale) / 2;
    const y = (CARD.height - height * scale) / 2;
    entityApi.addComponent(parts.sprite('picture', { texture, x, y, scale, layer: 1 }), createTween());
  }

  function deal(words: readonly WordRecord[], camera: Components['camera']) {
    const fontSize = fontSizeFor(
      words.map(({ name }) => name.trim()),
      FONT_SIZES,
    );
    const faces = duplicateThenRandomise(words.flatMap(pairOf));
    const sizeOf = (count: number, size: number) => count * (size + GAP) - GAP;
    const { virtualWidth, virtualHeight } = camera.state;
    const left = (virtualWidth - sizeOf(Math.min(faces.length, COLUMNS), CARD.width)) / 2;
    const top = (virtualHeight - sizeOf(Math.ceil(faces.length / COLUMNS), CARD.height)) / 2;
    for (const [index, face] of faces.entries()) {
      const [row, column] = [Math.floor(index / COLUMNS), index % COLUMNS];
      const place = { x: left + column * (CARD.width + GAP), y: top + row * (CARD.height + GAP) };
      const id = createCoreFactory(context).createContainer({ ...place, layer: CARD_LAYER });
      makePiece(context, id, { name: cardName(row, column), ...CARD, canBeDragged: false });
      const clip = face.shows === 'sound' ? (face.word.audio?.source ?? '') : '';
      entityApi.addComponent(id, { type: 'memCard', params: { word: face.word.name.trim(), clip } });
      draw(cards.dress(id), face, fontSize, camera);
      popIn(id, CARD, { ...APPEAR, delay: index * STAGGER });
    }
  }

  return defineSystem({
    id: 'mem_board',
    singleton: [
      { name: 'game', component: 'memGameState' },
      { name: 'questions', component: 'memQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'cards', components: [...PIECE, 'memCard'] }],
    system({ game, questions, camera, cards }) {
      const { state } = game;
      if (state.boardState === 'setupNextBoard') {
        state.boardState = SLEEP;
        deal(questions.getWordsForThisBoard(), camera);
      } else if (state.boardState === 'cleanupBoard') {
        if (!entityQueries.areAllTweensComplete(cards)) return; // the last pair still fades
        state.boardState = SLEEP;
        entityApi.destroyAllEntitiesInList(cards);
        game.setGlobalState('incrementBoardIndex');
      }
    },
  });
};
