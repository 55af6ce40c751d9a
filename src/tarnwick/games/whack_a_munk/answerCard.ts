import { backEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { createTextEstimator } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { ANSWER_BACKING } from './assets';

const CARD = 'expectedAnswerBackingID';
/** In the 1024 by 768 layout. */
const PLACE = { x: 372, y: 266 };
const SIZE = { width: 309, height: 171 };
const LAYER = 42; // over the near leaves
const STYLE = { fontFamily: SCHOOL_FONT_AR, fontSize: 105, textColour: '#3C3E3F', trim: false };
/** On the card. */
const WRITING = { x: 144, y: 68, width: 250 };

/** Seconds. */
const POP = { duration: 0.3, ease: backEasing.easeOut };
const TEXT_DELAY = 0.15;
const FADE = { delay: 5, duration: 0.75 };

/** Shows the sound to look for, before a level and again when it is done. */
export const answerCard = (context: Context) => {
  const { entityApi } = context.engine;

  function show(text: string, camera: Components['camera']) {
    const [x, y] = [camera.translateX(PLACE.x), camera.translateY(PLACE.y)];
    createCoreFactory(context).createSprite({ id: CARD, texture: ANSWER_BACKING, x, y, layer: LAYER });
    entityApi.addComponent(CARD, createTween());
    const full = createTextEstimator(context).estimateInitialDimensions(text, STYLE, 1, camera);
    const fit = Math.min(1, WRITING.width / full.width);
    const size = { width: full.width * fit, height: full.height * fit };
    const word = createPartsOf(context, CARD).text('text', {
      text,
      style: { ...STYLE, fontSize: STYLE.fontSize * fit },
      x: WRITING.x - size.width / 2,
      y: WRITING.y - size.height / 2,
    });
    entityApi.addComponent(word, createTween());

    const { popIn } = createMotions(context);
    popIn(CARD, SIZE, POP);
    popIn(word, size, { ...POP, delay: TEXT_DELAY });
    const props = { delay: FADE.delay, ease: backEasing.easeIn };
    const target = entityApi.getComponent(CARD, 'alpha');
    entityApi
      .getComponent(CARD, 'tween')
      .add({ target, duration: FADE.duration, values: { alpha: 0 }, props });
  }
  const hasFaded = () => entityApi.getComponent(CARD, 'tween').isComplete();

  return defineSystem({
    id: 'wam_feedback',
    entities: [],
    singleton: [
      { name: 'game', component: 'wamGameState' },
      { name: 'questions', component: 'wamQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    state: atFirstAct(),
    system({ game, questions, camera, state: progress }, dt) {
      const { state } = game;
      const isBefore = state.feedbackState === 'showExpectedAnswer';
      if (!isBefore && state.feedbackState !== 'showCorrectAnswerFeedback') return;
      const isOver = inTurn(progress, dt, [
        () => show(questions.getCurrentWordStr(), camera),
        hasFaded,
        () => entityApi.destroy(CARD),
        () => !isBefore || state.vocalState === SLEEP,
      ]);
      if (!isOver) return;
      state.feedbackState = SLEEP;
      game.setGlobalState(isBefore ? 'startQuestion' : 'exit');
    },
  });
};
