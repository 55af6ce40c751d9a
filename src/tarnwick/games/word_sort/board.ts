import { backEasing, bounceEasing, cubicEasing } from '../../common/easing';
import { playOneOf } from '../../common/effects';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import type { Point } from '../../common/pointHelpers';
import { createTextEstimator, sizeForAll } from '../../common/textEstimator';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { randomise } from '../../core/helpers/arrayUtils';
import type { WordRecord } from '../../student/activityProps';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { makePiece } from '../common/pieces';
import { TRAVELLER } from '../common/travel';
import { BIG_WHOOSHES, CARD_WIDTHS, CHIMES, CLUNKS } from './assets';

/** On the stage at 1024 by 768: the middles of the columns, and the first row. */
const LEFT = 256;
const RIGHT = 768;
const BOARD_TOP_Y = 150;
const CARD_HEIGHT = 50;
const ROW = CARD_HEIGHT + 14;
const STAGE_HEIGHT = 768;

const SLOT_LAYER = 100;
const SLOT_RIM = 3;
const CARD_LAYER = 200;
const CARD_LAYERS = 3; // for each card, so that none shines through another
const SNOW_Y = -12; // it lies on the card, and goes beyond it
export const CARD_BACKING_COLOUR = '#eeeeff';
export const backingOf = (card: string) => `${card}_backing`;

const MARGIN = 16;
const WORD_Y = -3; // a card shows its lower edge
const FONT = { usual: 30, largest: 38 };
const WORD_STYLE = {
  textColour: '#111111',
  alignH: 'left',
  alignV: 'center',
  maxHeight: CARD_HEIGHT,
  trim: false,
} as const;
const styleAt = (fontSize: number) => ({ ...WORD_STYLE, fontSize });
type Kind = (typeof CARD_WIDTHS)[number] & { fontSize: number };

/** Seconds. The lowest row comes and goes first. */
const ENTER = { duration: 1.6, stagger: 0.05, sound: 0.35 };
const ENTER_PULSE = { delay: 0.55, duration: 0.3, ease: cubicEasing.easeOut };
const EXIT = { duration: 0.6, stagger: 0.04 };
const PULSE_SCALE = 1.15;
const SLOT = { duration: 0.5, stagger: 0.03 };

/** Where a row lies in the right column, for cards of that width. */
export const slotAt = ({ translateX, translateY }: Components['camera'], row: number, width: number) => ({
  x: translateX(RIGHT) - width / 2,
  y: translateY(BOARD_TOP_Y + row * ROW),
});

/** Deals a board: its words in any order at the left, a place for each at the right. A full board falls away. */
export const board = (context: Context) => {
  const { entityApi } = context.engine;
  const { createContainer, createSprite } = createCoreFactory(context);
  const { pulse } = createMotions(context);

  /** All cards of a board are as wide as its widest word needs, and all words as large as there is room. */
  function kindFor(words: readonly WordRecord[], camera: Components['camera']): Kind {
    const { estimateInitialDimensions } = createTextEstimator(context);
    const names = words.map(({ name }) => name);
    const widths = names.map((name) => estimateInitialDimensions(name, styleAt(FONT.usual), 1, camera).width);
    const kind = CARD_WIDTHS.find(({ width }) => width >= Math.max(...widths) + 2 * MARGIN) ?? CARD_WIDTHS[3];
    const room = { widest: kind.width - 2 * MARGIN, largest: FONT.largest };
    return { ...kind, fontSize: sizeForAll(context, names, styleAt, room, camera) };
  }

  function createCard(
    { name, audio }: WordRecord,
    place: Point & { layer: number },
    { width, card: texture, fontSize }: Kind,
  ) {
    const id = createContainer(place);
    makePiece(context, id, { name, width, height: CARD_HEIGHT });
    entityApi.addComponent(id, [
      'travel',
      { type: 'wsCard', params: { word: name, clip: audio?.source ?? '' } },
    ]);
    const part = createPartsOf(context, id);
    const backing = part.sprite('backing', {
      texture,
      tint: CARD_BACKING_COLOUR,
      y: SNOW_Y,
      layer: 1,
    });
    entityApi.addComponent(backing, createTween());
    const text = part.text('word', { text: name, style: styleAt(fontSize), x: MARGIN, y: WORD_Y, layer: 2 });
    entityApi.getComponent(text, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
    return id;
  }

  function createSlot(
    row: number,
    { width, slot }: (typeof CARD_WIDTHS)[number],
    camera: Components['camera'],
  ) {
    const { x, y } = slotAt(camera, row, width);
    const place = { x: x - SLOT_RIM, y: y - SLOT_RIM };
    const id = createSprite({ texture: slot, ...place, alpha: 0, layer: SLOT_LAYER });
    entityApi.addComponent(id, [{ type: 'wsSlot', params: { row, ...place } }, createTween()]);
    entityApi.getComponent(id, 'tween').add({
      target: entityApi.getComponent(id, 'alpha'),
      duration: SLOT.duration,
      values: { alpha: 1 },
      props: { delay: SLOT.stagger * row, ease: cubicEasing.easeOut },
    });
  }

  function dropIn(id: string, width: number, delay: number) {
    const position = entityApi.getComponent(id, 'position');
    const rest = { ...position.state };
    position.state.y -= STAGE_HEIGHT;
    entityApi.getComponent(id, 'tween').add({
      target: position,
      duration: ENTER.duration,
      values: { y: rest.y },
      props: { delay, ease: bounceEasing.easeOut },
    });
    const time = { ...ENTER_PULSE, delay: delay + ENTER_PULSE.delay };
    pulse(id, { width, height: CARD_HEIGHT }, PULSE_SCALE, { ...time, rest });
  }

  return defineSystem({
    id: 'ws_board',
    singleton: [
      { name: 'game', component: 'wsGameState' },
      { name: 'questions', component: 'wsQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [
      { name: 'cards', components: ['wsCard', ...TRAVELLER] },
      { name: 'backings', components: ['child', 'tween', 'tint'] },
    ],
    state: atFirstAct(),
    system({ game, questions, camera, soundEffect, cards, backings, state: progress }, dt) {
      const { state } = game;
      const whoosh = (delay: number) =>
        playOneOf(soundEffect, BIG_WHOOSHES.oneOf, { volume: BIG_WHOOSHES.volume, delay });

      /** What a resumed board has already been given lies at the right. */
      function build() {
        const words = questions.getWordsForThisBoard();
        const doneCount = questions.getWordIndex();
        const kind = kindFor(words, camera);
        const { width } = kind;
        randomise([...words]).forEach((word, row) => {
          const slot = words.indexOf(word);
          const isDone = slot < doneCount;
          const home = { x: camera.translateX(LEFT) - width / 2, y: slotAt(camera, row, width).y };
          const place = isDone ? slotAt(camera, slot, width) : home;
          const id = createCard(word, { ...place, layer: CARD_LAYER + row * CARD_LAYERS }, kind);
          if (isDone) entityApi.getComponent(id, 'wsCard').state.slot = slot;
          const delay = ENTER.stagger * (words.length - (isDone ? slot : row));
          dropIn(id, width, delay);
          for (const { oneOf, volume } of [CLUNKS, CHIMES])
            playOneOf(soundEffect, oneOf, { volume, delay: delay + ENTER.sound });
        });
        for (let row = doneCount; row < words.length; row += 1) createSlot(row, kind, camera);
        whoosh(0.05);
      }

      function fall() {
        const fromBelow = [...cards].sort((a, b) => b.position.state.y - a.position.state.y);
        fromBelow.forEach(({ id, tween, position, hitTest }, index) => {
          const values = { y: position.state.y + STAGE_HEIGHT };
          const props = { delay: EXIT.stagger * index, ease: backEasing.easeIn };
          tween.add({ target: position, duration: EXIT.duration, values, props });
          const size = { width: hitTest.state.rectWidth, height: CARD_HEIGHT };
          pulse(id, size, PULSE_SCALE, { delay: props.delay, duration: 0.2 });
        });
        whoosh(0.25);
      }

      if (state.boardState === 'setupNextBoard') {
        build();
        state.boardState = SLEEP;
      } else if (state.boardState === 'cleanupBoard') {
        const isOver = inTurn(progress, dt, [
          () =>
            entityQueries.areAllTweensComplete([...cards, ...backings]) &&
            cards.every(({ travel }) => travel.state.stage === 'atRest'),
          fall,
          () => entityQueries.areAllTweensComplete(cards),
        ]);
        if (!isOver) return;
        entityApi.destroyAllEntitiesInList(cards);
        state.boardState = SLEEP;
        game.setGlobalState('incrementBoardIndex');
      }
    },
  });
};
