import { backEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { entityQueries } from '../../ui';
import { currentQuestion, SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { makePiece, PIECE, setOpen } from '../common/pieces';
import { HALVES, type Half } from './assets';
import { cutWord, type Dealt, layOut } from './halves';
import { createWholeWord, listWord } from './wholeWords';

export const CARD = { width: 138, height: 57 };
/** On the stage at 1024 by 768. */
const COLUMNS = { start: 152, end: 430 };
const FIRST_ROW_Y = 250;
const ROW = CARD.height + 25;
const LAYER = 100;
const LOWEST = 620; // the Check button stays free

const WORD_STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  textColour: '#000000',
  alignV: 'center',
  maxWidth: CARD.width - 3,
  maxHeight: CARD.height,
  trim: false,
} as const;
/** The letters meet at the seam. */
const LETTERS = { start: { x: 0, alignH: 'right' }, end: { x: 3, alignH: 'left' } } as const;
const LETTERS_Y = -1;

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

  function create(half: Half, letters: string, row: number, fontSize: number, camera: Components['camera']) {
    const place = { x: camera.translateX(COLUMNS[half]), y: camera.translateY(FIRST_ROW_Y + row * ROW) };
    const id = createCoreFactory(context).createContainer({ ...place, layer: LAYER });
    makePiece(context, id, { name: letters, ...CARD, y: { min: 0, max: camera.translateY(LOWEST) } });
    entityApi.addComponent(id, { type: 'jigCard', params: { half, letters } });
    const part = createPartsOf(context, id);
    entityApi.addComponent(part.sprite('backing', { texture: HALVES[half].cloud, layer: 1 }), createTween());
    const { x, alignH } = LETTERS[half];
    const style = { ...WORD_STYLE, fontSize, alignH };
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
    ],
    state: atFirstAct(),
    system(
      { game, questions, camera, dictionaryData, hotStreakCounter, all, wholeWords, state: progress },
      dt,
    ) {
      const { state } = game;
      if (state.cardState === 'setupNextBoard') {
        state.cardState = SLEEP;
        const { bannedWords } = dictionaryData.state;
        const { fontSize } = currentQuestion(questions.state) as Dealt & ReturnType<typeof currentQuestion>;
        const names = questions.getWordsForThisBoard().map(({ name }) => name.trim());
        const { starts, ends } = layOut(
          names.map((name) => cutWord(name, bannedWords)),
          bannedWords,
        );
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
            for (const { tween, position } of wholeWords) {
              const values = { x: position.state.x + EXIT.words };
              tween.add({ target: position, duration: EXIT.duration, values, props });
            }
          },
          () => entityQueries.areAllTweensComplete([...all, ...wholeWords]),
        ]);
        if (!isOver) return;
        entityApi.destroyAllEntitiesInList([...all, ...wholeWords]);
        state.cardState = SLEEP;
        game.setGlobalState('incrementBoardIndex');
      }
    },
  });
};
