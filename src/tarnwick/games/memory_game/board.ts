import { cubicEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { duplicateThenRandomise } from '../../core/helpers/arrayUtils';
import type { WordRecord } from '../../student/activityProps';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { makePiece, PIECE } from '../common/pieces';
import { createTurningCards } from '../common/turningCards';
import { createWordStyles } from '../common/word_choice';
import { CARD_BACK, CARD_FLIP, CARD_FRONT, TRUMPET } from './assets';
import { cardName } from './texts';

const COLUMNS = 4;
const ROWS = 4;
export const MOST_PAIRS = (COLUMNS * ROWS) / 2;

const CARD = { width: 194, height: 143 };
const GAP = 10;
const CARD_LAYER = 30;
const WORDS = { ...CARD, widest: 154, largest: 60 };
const TRUMPET_SIZE = { width: 168, height: 141 };
/** What a card shows besides words: it lies in the middle. */
const PICTURE = { width: 134.4, height: 112.8, scale: 0.8 };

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

/** As few rows as there can be, none shorter than its neighbours by more than a card, and each in the middle. */
export function cellsFor(count: number, stage: { virtualWidth: number; virtualHeight: number }) {
  const rows = Math.ceil(count / COLUMNS);
  const shortest = Math.floor(count / rows);
  const longer = count % rows; // rows with a card more: they lie in the middle
  const first = Math.floor((rows - longer) / 2);
  const startOf = (space: number, cards: number, size: number) => (space - cards * (size + GAP) + GAP) / 2;
  return Array.from({ length: rows }, (_, row) => {
    const cards = shortest + (row >= first && row < first + longer ? 1 : 0);
    const left = startOf(stage.virtualWidth, cards, CARD.width);
    const y = startOf(stage.virtualHeight, rows, CARD.height) + row * (CARD.height + GAP);
    return Array.from({ length: cards }, (_, column) => ({
      row,
      column,
      x: left + column * (CARD.width + GAP),
      y,
    }));
  }).flat();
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

  function draw(front: string, { word, shows }: Face, styleOf: ReturnType<typeof createWordStyles>) {
    const parts = createPartsOf(context, front);
    if (shows === 'text') {
      const text = word.name.trim();
      const id = parts.text('word', { text, style: styleOf(text), layer: 1 });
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
    const names = words.map(({ name }) => name.trim());
    const styleOf = createWordStyles(context, names, WORDS, camera);
    const faces = duplicateThenRandomise(words.flatMap(pairOf));
    const cells = cellsFor(faces.length, camera.state);
    for (const [index, face] of faces.entries()) {
      const { row, column, ...place } = cells[index] ?? { row: 0, column: 0 };
      const id = createCoreFactory(context).createContainer({ ...place, layer: CARD_LAYER });
      makePiece(context, id, { name: cardName(row, column), ...CARD, canBeDragged: false });
      const clip = face.shows === 'sound' ? (face.word.audio?.source ?? '') : '';
      entityApi.addComponent(id, { type: 'memCard', params: { word: face.word.name.trim(), clip } });
      draw(cards.dress(id), face, styleOf);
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
