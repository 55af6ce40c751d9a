import { backEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { fitStyle, sizeForAll } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { makePiece, PIECE, setOpen } from '../common/pieces';
import { CLOUD_EDGE, HALVES, type Half } from './assets';
import { cutWord, layOut } from './halves';
import { createWholeWord, createWordPlaces, listWord } from './wholeWords';

export const CARD = { width: 184, height: 72 };
/** On the stage at 1024 by 768. */
const COLUMNS = { start: 106, end: 430 };
const FIRST_ROW_Y = 242;
const ROW = 82;
const LAYER = 100;
const LOWEST = 604; // the Check button stays free

const FROM_SEAM = 5;
const WORD_STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  textColour: '#000000',
  alignV: 'center',
  maxWidth: CARD.width - FROM_SEAM,
  maxHeight: CARD.height,
  trim: false,
} as const;
/** The letters meet at the seam. */
const LETTERS = { start: { x: 0, alignH: 'right' }, end: { x: FROM_SEAM, alignH: 'left' } } as const;
const LETTERS_Y = -1;
/** All words are written in one size, but a very long one in its own; the face of a cloud stays free. */
const ROOM = { widest: 128, largest: 54 };
const SMALLEST = 34;

const EXIT = { duration: 0.4, cards: 1000, words: 400 }; // seconds; down, and to the right

export const backingOf = (card: string) => `${card}_backing`;

type Card = EntityView<'jigCard' | 'visible' | (typeof PIECE)[number]>;

/** Whatever became of the card, it pops up at home, to be chosen again. */
export function bringHome(context: Context, { id, jigCard, piece, tween, position, layer, visible }: Card) {
  jigCard.state.isChosen = false;
  tween.clearAll();
  position.move({ x: piece.state.homeX, y: piece.state.homeY });
  layer.state.layer = piece.state.homeLayer;
  visible.state.visible = true;
  createMotions(context).popIn(id, CARD, { delay: 0.1 });
}

/** Cuts the words of a board in halves, each on a cloud of its own; a finished board leaves the stage. */
export const cards = (context: Context) => {
  const { entityApi } = context.engine;
  const { popIn } = createMotions(context);

  function findFontSize(
    { state }: Components['jigQuestionData'],
    bannedWords: readonly string[],
    camera: Components['camera'],
  ) {
    const halves = state.data.map(({ wordObj }) => cutWord(wordObj.name.trim(), bannedWords));
    const letters = halves.flatMap(({ start, end }) => [start, end]);
    const styleAt = (fontSize: number) => ({ ...WORD_STYLE, fontSize, maxWidth: 0 });
    return Math.max(SMALLEST, sizeForAll(context, letters, styleAt, ROOM, camera));
  }

  function create(half: Half, letters: string, row: number, fontSize: number, camera: Components['camera']) {
    const place = { x: camera.translateX(COLUMNS[half]), y: camera.translateY(FIRST_ROW_Y + row * ROW) };
    const id = createCoreFactory(context).createContainer({ ...place, layer: LAYER });
    makePiece(context, id, { name: letters, ...CARD, y: { min: 0, max: camera.translateY(LOWEST) } });
    entityApi.addComponent(id, { type: 'jigCard', params: { half, letters } });
    const part = createPartsOf(context, id);
    entityApi.addComponent(
      part.sprite('backing', { texture: HALVES[half].cloud, ...CLOUD_EDGE, layer: 1 }),
      createTween(),
    );
    const { x, alignH } = LETTERS[half];
    const fitted = fitStyle(context, letters, { ...WORD_STYLE, fontSize, maxWidth: 0 }, ROOM.widest, camera);
    const style = { ...WORD_STYLE, fontSize: fitted.fontSize, alignH };
    const text = part.text('letters', { text: letters, style, x, y: LETTERS_Y, layer: 2 });
    entityApi.getComponent(text, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
    entityApi.getComponent(id, 'hitTest').state.enabled = false; // until it has popped up
    popIn(id, CARD, { delay: 0.1 });
  }

  return defineSystem({
    id: 'jig_card_creation',
    singleton: [
      { name: 'game', component: 'jigGameState' },
      { name: 'questions', component: 'jigQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'dictionaryData', component: 'dictionaryData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [
      { name: 'all', components: ['jigCard', ...PIECE] },
      { name: 'wholeWords', components: ['jigMergedWord', 'tween', 'position'] },
      { name: 'wordPlaces', components: ['jigWordPlace', 'tween', 'alpha'] },
    ],
    state: atFirstAct(),
    system(
      {
        game,
        questions,
        camera,
        dictionaryData,
        hotStreakCounter,
        all,
        wholeWords,
        wordPlaces,
        state: progress,
      },
      dt,
    ) {
      const { state } = game;
      if (state.cardState === 'setupNextBoard') {
        state.cardState = SLEEP;
        const { bannedWords } = dictionaryData.state;
        const fontSize = questions.state.fontSize || findFontSize(questions, bannedWords, camera);
        questions.state.fontSize = fontSize;
        const names = questions.getWordsForThisBoard().map(({ name }) => name.trim());
        const { starts, ends } = layOut(
          names.map((name) => cutWord(name, bannedWords)),
          bannedWords,
        );
        createWordPlaces(context, names.length, camera);
        for (const [row, letters] of starts.entries()) create('start', letters, row, fontSize, camera);
        for (const [row, letters] of ends.entries()) create('end', letters, row, fontSize, camera);
        // A resumed board has some of its words already.
        names.slice(0, questions.getWordIndex()).forEach((name, index) => {
          const id = createWholeWord(context, { word: name, fontSize, isRight: true }, camera);
          listWord(context, id, index, camera);
        });
      } else if (state.cardState === 'cleanupBoardSection') {
        const isOver = inTurn(progress, dt, [
          () => {
            hotStreakCounter.forget();
            setOpen(all, false);
            const props = { ease: backEasing.easeInOut };
            for (const { tween, position } of all) {
              const values = { y: position.state.y + EXIT.cards };
              tween.add({ target: position, duration: EXIT.duration, values, props });
            }
            for (const { tween, alpha } of wordPlaces)
              tween.add({ target: alpha, duration: EXIT.duration, values: { alpha: 0 } });
            for (const { tween, position } of wholeWords) {
              const values = { x: position.state.x + EXIT.words };
              tween.add({ target: position, duration: EXIT.duration, values, props });
            }
          },
          () => entityQueries.areAllTweensComplete([...all, ...wholeWords, ...wordPlaces]),
        ]);
        if (!isOver) return;
        entityApi.destroyAllEntitiesInList([...all, ...wholeWords, ...wordPlaces]);
        state.cardState = SLEEP;
        game.setGlobalState('incrementBoardIndex');
      }
    },
  });
};
