import { createPartsOf } from '../../common/parts';
import type { Point } from '../../common/pointHelpers';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { SLEEP, type StepOf } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { makePiece, PIECE } from '../common/pieces';
import { createTurningCards } from '../common/turningCards';
import { CARD_BACK, CARD_FLIP, CARD_FRONT } from './assets';
import { orderOfLetters, placesIn } from './letters';
import { placeName } from './texts';

export const CARD = { width: 105, height: 141 };
const GAP = 10;
/** At least so much is free beside the row. */
const EDGE = 160;
const ROW_Y = 250;

/** It asks where its letter belongs; all others come from it and go back to it. */
const HERO_CARD = 'wbcHeroCard';
const HERO_CARD_Y = 450; // in the 1024 by 768 layout
const HERO_CARD_LAYER = 80;
const ROW_LAYER = 20;
const CARD_LAYERS = 2; // for each card, so that no letter shines through another card

const LETTER_STYLE = {
  fontSize: 80,
  textColour: '#000000',
  alignH: 'center',
  alignV: 'center',
  maxWidth: CARD.width,
  maxHeight: CARD.height,
  trim: false, // all letters stand on one line: p hangs, and l is tall
} as const;

/** Seconds. */
const FLIGHT = 0.2;
const STAGGER = 0.1;
const BETWEEN_LETTERS = 0.6;

export const createCards = (context: Pick<Context, 'engine'>) =>
  createTurningCards(context, { ...CARD, back: CARD_BACK, front: CARD_FRONT, along: 'x', sound: CARD_FLIP });

/** The card with the letter that is asked for, and the row with a card for each letter of the word. */
export const cards = (context: Context) => {
  const { entityApi } = context.engine;
  const { createContainer } = createCoreFactory(context);
  const { dress, turn } = createCards(context);

  function write(card: string, letter: string) {
    const text = createPartsOf(context, dress(card)).text('letter', {
      text: letter,
      style: LETTER_STYLE,
      layer: 1,
    });
    const { state } = entityApi.getComponent(text, 'text');
    state.needsToInheritAncestorScaleForTextAlignment = true;
  }

  function createHeroCard({ state, translateY }: Components['camera']) {
    const place = { x: (state.virtualWidth - CARD.width) / 2, y: translateY(HERO_CARD_Y) };
    createContainer({ id: HERO_CARD, ...place, layer: HERO_CARD_LAYER });
    write(HERO_CARD, '');
  }

  /** Long words make smaller cards. */
  function deal(word: string, stageWidth: number, from: Point) {
    const letters = [...word];
    const width = letters.length * (CARD.width + GAP) - GAP;
    const scale = Math.min(1, (stageWidth - 2 * EDGE) / width);
    const left = (stageWidth - width * scale) / 2;
    placesIn(word).forEach((place, index) => {
      const letter = letters[place] ?? '';
      const id = createContainer({ ...from, scale, layer: ROW_LAYER + index * CARD_LAYERS });
      const size = { width: CARD.width * scale, height: CARD.height * scale };
      makePiece(context, id, { name: placeName(place), ...size, canBeDragged: false });
      entityApi.addComponent(id, { type: 'wbcSmallCard', params: { place, letter } });
      write(id, letter);
      fly(id, { x: left + place * (CARD.width + GAP) * scale, y: ROW_Y }, index);
    });
  }
  function fly(id: string, values: Point, index: number) {
    const target = entityApi.getComponent(id, 'position');
    const props = { delay: index * STAGGER };
    entityApi.getComponent(id, 'tween').add({ target, duration: FLIGHT, values, props });
  }

  return defineSystem({
    id: 'wbc_card_creation',
    singleton: [
      { name: 'game', component: 'wbcGameState' },
      { name: 'questions', component: 'wbcQuestionData' },
      { name: 'dictionaryData', component: 'dictionaryData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'row', components: [...PIECE, 'wbcSmallCard'] }],
    state: atFirstAct(),
    system({ game, questions, dictionaryData, camera, row, state: progress }, dt) {
      const { state } = game;
      const goOn = (step: StepOf<'wbc'>) => {
        state.cardState = SLEEP;
        game.setGlobalState(step);
      };
      const heroPlace = () => {
        const { x, y } = entityApi.getComponent(HERO_CARD, 'position').state;
        return { x, y };
      };
      const hasLanded = () => entityQueries.areAllTweensComplete(row);

      switch (state.cardState) {
        case 'init':
          createHeroCard(camera);
          state.cardState = SLEEP;
          break;
        case 'dealSmallCards': {
          const word = questions.getCurrentWordStr();
          const begin = () => {
            const order = orderOfLetters(word, dictionaryData.state.bannedWords);
            Object.assign(questions.state, { order, letterIndex: 0 });
            deal(word, camera.state.virtualWidth, heroPlace());
          };
          if (inTurn(progress, dt, [begin, hasLanded])) goOn('setupNextLetter');
          break;
        }
        case 'revealHeroCard':
          entityApi.getComponent(`${HERO_CARD}_front_letter`, 'text').updateText(questions.getHeroLetter());
          turn(HERO_CARD, true);
          state.cardState = SLEEP;
          break;
        case 'hideHeroCard':
          if (inTurn(progress, dt, [() => turn(HERO_CARD, false), (seconds) => seconds >= BETWEEN_LETTERS]))
            goOn('incrementLetterIndex');
          break;
        case 'packUpSmallCards': {
          const leave = () => {
            for (const [index, { id }] of row.entries()) fly(id, heroPlace(), index);
          };
          if (!inTurn(progress, dt, [leave, hasLanded])) break;
          entityApi.destroyAllEntitiesInList(row);
          goOn('incrementQuestionIndex');
        }
      }
    },
  });
};
