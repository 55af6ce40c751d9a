import { backEasing, cubicEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createTextEstimator } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import {
  createChild,
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
  createTween,
} from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Ease } from '../../core/components/tween';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { HAND_CURSOR } from '../../core/helpers/cursors';
import { createKeyChoice } from '../../ui';
import { SLEEP } from '../common/activity';
import { setOpen } from '../common/pieces';
import { layLines } from '../common/sentence';
import { piecesOf, placesFor } from './rules';

export const SENTENCE = 'sentence';
/** Of its first line, in the 1024 by 768 layout. */
export const SENTENCE_Y = 620;
export const SENTENCE_FONT_SIZE = 50;
const STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  fontSize: SENTENCE_FONT_SIZE,
  textColour: '#333333',
  trim: false,
  // keeps the white letters of the spoken word apart from the page
  dropShadow: true,
  dropShadowColor: '#000000',
  dropShadowAlpha: 0.55,
  dropShadowBlur: 5,
  dropShadowDistance: 0,
};
const LAYER = 50;
const MARGIN = 64; // of both sides together
const GAP = 20; // on a phone, too, the keyboard's ring fits between two words
const AIR = 3; // between the letters and the ring
const LINE_HEIGHT = 58;
const LIFT = LINE_HEIGHT / 3; // for each line more
const GAP_ALPHA = 0.33;

/** Seconds. */
const ENTRY = { delay: 0.2, gap: 0.15, duration: 0.5 };
const SMALLEST = 0.001; // a larger one leaves a speck where the word will be
const SWELL = { scale: 1.25, duration: 0.5 };
const HEARD_COLOUR = '#FFFFFF';

type Word = EntityView<'ssSentenceWord' | 'tween' | 'alpha'>;

/** It swells with its word. Above the letters there is room enough. */
const fitArea = ({ hitTest, display: { state: drawn } }: EntityView<'hitTest' | 'display'>) =>
  hitTest.setType({ type: TYPE_RECT, width: drawn.width + 2 * AIR, height: drawn.height + AIR });

/** Grows about its middle and shrinks back. */
function swell(context: Context, { id, ssSentenceWord }: Word, ease: Ease) {
  createMotions(context).pulse(id, ssSentenceWord.state, SWELL.scale, { duration: SWELL.duration, ease });
}

/** Swells, lights up and is spoken. */
export function sayWord(context: Context, word: Word) {
  const { state } = context.engine.getSingleton('ssGameState');
  context.engine.getSingleton('ssQuestionData').setCurrentSentenceWord(word.ssSentenceWord.state.piece);
  state.vocalState = 'hearSentenceWord';
  if (word.tween.state.tweening) return;
  const ease = cubicEasing.easeOut;
  const { duration } = SWELL;
  swell(context, word, ease);
  createMotions(context).flashTint(word.id, HEARD_COLOUR, { duration, ease });
  const props = { repeatCount: 2, reflect: true, ease };
  word.tween.add({ target: word.alpha, duration, values: { alpha: 1 }, props });
}

/** Each word of the sentence can be heard; where the card belongs it is faded. */
export const sentence = (context: Context) => {
  const { entityApi } = context.engine;
  const factory = createCoreFactory(context);

  function show(word: string, text: string, camera: Components['camera']) {
    const { virtualWidth } = camera.state;
    const places = placesFor(word, piecesOf(text));
    const { estimateInitialDimensions } = createTextEstimator(context);
    const sizes = places.map(({ piece }) => estimateInitialDimensions(piece, STYLE, 1, camera));
    const widths = sizes.map(({ width }) => width);
    const layout = layLines(widths, GAP, virtualWidth - MARGIN);
    factory.createContainer({
      id: SENTENCE,
      x: (virtualWidth - layout.width) / 2,
      y: camera.translateY(SENTENCE_Y - (layout.lines - 1) * LIFT),
      layer: LAYER,
    });
    for (const [index, { piece, isGap, isPlace }] of places.entries()) {
      const { x = 0, line = 0 } = layout.places[index] ?? {};
      const { width = 0, height = 0 } = sizes[index] ?? {};
      const yPos = line * LINE_HEIGHT;
      const alpha = isGap ? GAP_ALPHA : 1;
      const id = factory.createText({ text: piece, style: STYLE, x, y: yPos, alpha });
      entityApi.addComponent(id, [
        createChild(SENTENCE),
        { type: 'ssSentenceWord', params: { index, piece, yPos, width, height } },
        createClick(),
        createHitTest({ offsetX: -AIR }),
        createCustomCursor(HAND_CURSOR),
        createTween(),
        createKeyChoice(piece, { offer: isPlace ? 'never' : 'always' }),
        ...(isPlace ? (['ssDestWord', 'piecePlace'] as const) : []),
      ]);
      popUp(id, height, ENTRY.delay + index * ENTRY.gap);
    }
  }
  /** Out of the middle of its left edge. */
  function popUp(id: string, height: number, delay: number) {
    const [position, scale] = [entityApi.getComponent(id, 'position'), entityApi.getComponent(id, 'scale')];
    const { add } = entityApi.getComponent(id, 'tween');
    const props = { delay, ease: backEasing.easeOut };
    const { y } = position.state;
    position.state.y += height / 2;
    scale.setScale(SMALLEST);
    add({ target: position, duration: ENTRY.duration, values: { y }, props });
    add({ target: scale, duration: ENTRY.duration, values: { x: 1, y: 1 }, props });
  }

  return defineSystem({
    id: 'ss_sentence',
    singleton: [
      { name: 'game', component: 'ssGameState' },
      { name: 'questions', component: 'ssQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'words', components: ['ssSentenceWord', 'click', 'hitTest', 'display', 'tween', 'alpha'] },
      { name: 'places', components: ['ssDestWord', 'ssSentenceWord', 'tween', 'alpha'] },
      { name: 'cards', components: ['ssHeroWord', 'drag'] },
    ],
    system({ game, questions, camera, words, places, cards }) {
      const { state } = game;
      if (state.sentenceState === 'show') {
        show(questions.getCurrentWordStr(), questions.getCurrentSentence(), camera);
        state.sentenceState = SLEEP;
      } else if (state.sentenceState === 'reveal') {
        for (const { tween, alpha } of places) {
          tween.clearAllForComp('alpha');
          alpha.state.alpha = 1;
        }
        setOpen(words, false);
        state.sentenceState = SLEEP;
      }
      for (const word of words) fitArea(word);
      // where the card belongs calls for it while it is held, and whenever its word is heard
      const isHeld = cards.some(({ drag }) => drag.state.dragging);
      if (isHeld || (cards.length > 0 && state.vocalState === 'hearWord')) {
        for (const place of places)
          if (!place.tween.state.tweening) swell(context, place, cubicEasing.easeIn);
        return;
      }
      const tapped = words.find(({ click }) => click.state.clicked);
      if (!tapped || state.vocalState !== SLEEP || state.userInputState === SLEEP) return;
      sayWord(context, tapped);
      state.promptState = 'startPromptTimer';
    },
  });
};
