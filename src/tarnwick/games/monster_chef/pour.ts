import { createChild, createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { SLEEP } from '../common/activity';
import { checkAndStartJobs, createJob, type Job } from '../common/delayedJobs';
import { backEasing, quadEasing, sineEasing } from '../common/easing';
import { createKillOnTweenComplete, endTrail, playOneOf, startTrail } from '../common/effects';
import { createMotions } from '../common/motions';
import { sound } from './assets';
import { CORRECT_PHONEME, WRONG_PHONEME } from './cookware';
import { SILENT_E_TRAIL } from './cookwareEffects';
import { KITCHEN } from './kitchen';
import { currentSquare, fillSquare, isSilentEThere, silentESquare } from './squares';
import { createTin, LETTERS, TIN_SIZE, textOf, write } from './tins';
import { hasSilentE, withoutSilentE } from './words';

/** The tin that splits off from one with a silent e. */
export const SILENT_E_CAN = 'bossyELetterCan';

const LIFTED_LAYER = 70;
const POURED_SCALE = 1.1;
/** Where tins hang while they are poured, in the kitchen. */
const HIGH = { can: { x: 735, y: 40 }, silentE: { x: 850, y: 40 } };

/** Seconds from the drop; the clock stands while a silent e flies and comes to rest. */
const TIMES = { jump: 0, fill: 0.6, grow: 0.7, fly: 0.9, pour: 1.5 };
const LONGEST_FRAME = 0.05; // after a hitch all else still comes one after the other
const JUMP_SECONDS = 0.25;
const SHOWN_JUMP_SECONDS = 0.4; // nobody carried it: eyes must follow
const GROW_SECONDS = 0.2;
const FLY_SECONDS = 0.4;

const HOP = { seconds: 1, height: 100 };
const REST_SECONDS = 0.9; // until its stars have gone out
const TRAIL = { width: 75, height: 50, layer: 268, kind: SILENT_E_TRAIL };

const POURED_LETTERS = { count: 4, gap: 0.2, seconds: 0.8, fade: 0.4, scale: 0.7, fontSize: 50, layer: 80 };
const SILENT_E_AIM = 30; // to the right of the others

const WOOSH = sound('phonemeWoosh04');
const POURING = [sound('phonemeWoosh01'), sound('phonemeWoosh02'), sound('phonemeWoosh03')];

/** What comes of each answer: the pot's reaction, and the step that follows. */
const OUTCOMES = {
  rightAtOnce: { reaction: CORRECT_PHONEME, next: 'correctAnswer' },
  rightAtLast: { reaction: null, next: 'correctAnswer' },
  wrong: { reaction: WRONG_PHONEME, next: 'wrongAnswer' },
  shown: { reaction: null, next: 'showExpectedAnswer' },
} as const;

type Pour = {
  game: Components['mcGameState'];
  questions: Components['mcQuestionData'];
  soundEffect: Components['soundEffect'];
  pots: readonly EntityView<'mcCookware' | 'character'>[];
};

/** A tin covers the next place of the word and leaves its letters there; then they are poured into a pot. */
export const pour = (context: Context) => {
  const { entityApi } = context.engine;
  const { getComponent, hasEntity } = entityApi;
  const motions = createMotions(context);

  function move(id: string, to: { x: number; y: number }, duration: number, ease = quadEasing.easeOut) {
    getComponent(id, 'tween').add({
      target: getComponent(id, 'position'),
      duration,
      values: { x: to.x, y: to.y },
      props: { ease },
    });
  }
  const tins = (can: string) => (hasEntity(SILENT_E_CAN) ? [can, SILENT_E_CAN] : [can]);

  function jump({ game: { state }, questions }: Pour) {
    const { x, y } = getComponent(currentSquare(questions), 'position').state;
    getComponent(state.pouredCan, 'tween').clearAll();
    getComponent(state.pouredCan, 'layer').state.layer = LIFTED_LAYER;
    const seconds = state.answer === 'shown' ? SHOWN_JUMP_SECONDS : JUMP_SECONDS;
    move(state.pouredCan, { x, y }, seconds, quadEasing.easeInOut);
  }

  function sendSilentE(can: string, square: string) {
    const { x, y } = getComponent(can, 'position').state;
    createTin(context, SILENT_E_CAN, { x, y, layer: LIFTED_LAYER, text: 'e' });
    const to = getComponent(square, 'position').state;
    const target = getComponent(SILENT_E_CAN, 'position');
    const { add } = getComponent(SILENT_E_CAN, 'tween');
    const half = HOP.seconds / 2;
    add({ target, duration: HOP.seconds, values: { x: to.x } });
    add({ target, duration: half, values: { y: to.y - HOP.height }, props: { ease: sineEasing.easeOut } });
    const fall = { delay: half, ease: sineEasing.easeIn };
    add({ target, duration: half, values: { y: to.y }, props: fall });
    startTrail(context, SILENT_E_CAN, TRAIL);
  }

  function fill({ game: { state }, questions }: Pour) {
    const can = state.pouredCan;
    const letters = textOf(context, can);
    if (hasSilentE(letters)) {
      sendSilentE(can, silentESquare(questions));
      write(context, can, withoutSilentE(letters));
      state.feedbackState = 'waitForBossyETweenComplete';
    }
    fillSquare(context, currentSquare(questions), withoutSilentE(letters));
  }

  function grow({ game: { state } }: Pour) {
    for (const tin of tins(state.pouredCan))
      motions.grow(tin, TIN_SIZE, POURED_SCALE, { duration: GROW_SECONDS });
  }

  function fly({ game: { state }, soundEffect }: Pour) {
    move(state.pouredCan, HIGH.can, FLY_SECONDS, quadEasing.easeInOut);
    if (hasEntity(SILENT_E_CAN)) move(SILENT_E_CAN, HIGH.silentE, FLY_SECONDS, quadEasing.easeInOut);
    soundEffect.add({ assetKey: WOOSH });
  }

  /** The letters of a tin leave one after the other, and are gone when they reach the soup. */
  function pourFrom(tin: string, x: number, y: number) {
    const { count, gap, seconds, fade, scale, fontSize, layer } = POURED_LETTERS;
    const start = getComponent(tin, 'position').state;
    const style = { ...LETTERS, fontSize, maxWidth: 0, maxHeight: 0 };
    for (let i = 0; i < count; i += 1) {
      const letters = createCoreFactory(context).createText({
        id: `${tin}_pouredText_${i}`,
        text: textOf(context, tin),
        style,
        x: start.x + (TIN_SIZE.width * POURED_SCALE) / 2,
        y: start.y + (TIN_SIZE.height * POURED_SCALE) / 2,
        layer,
        alpha: 0,
      });
      entityApi.addComponent(letters, [createChild(KITCHEN), createTween(), createKillOnTweenComplete()]);
      const { add } = getComponent(letters, 'tween');
      const position = getComponent(letters, 'position');
      const alpha = getComponent(letters, 'alpha');
      const delay = i * gap;
      add({ target: alpha, duration: 0.001, values: { alpha: 1 }, props: { delay } });
      const across = { delay, ease: backEasing.easeOut };
      add({ target: position, duration: seconds, values: { x }, props: across });
      const down = { delay, ease: quadEasing.easeIn };
      add({ target: position, duration: seconds, values: { y }, props: down });
      const values = { x: scale, y: scale };
      add({ target: getComponent(letters, 'scale'), duration: seconds, values, props: { delay } });
      const going = { delay: delay + seconds - fade };
      add({ target: alpha, duration: fade, values: { alpha: 0 }, props: going });
    }
  }

  function pourOut({ game: { state }, soundEffect, pots }: Pour) {
    const pot = chooseRandomElement(pots);
    const { pourX, pourY } = pot.mcCookware.state;
    pourFrom(state.pouredCan, pourX, pourY);
    if (hasEntity(SILENT_E_CAN)) pourFrom(SILENT_E_CAN, pourX + SILENT_E_AIM, pourY);
    const { reaction } = OUTCOMES[state.answer];
    if (reaction) pot.character.setPendingPose(reaction);
    playOneOf(soundEffect, POURING);
    state.vocalState = state.answer === 'shown' ? 'hearExpectedPhoneme' : 'hearCan';
    state.feedbackState = 'waitForPourPhonemesComplete';
  }

  const createJobs = () => [
    createJob(TIMES.jump, jump),
    createJob(TIMES.fill, fill),
    createJob(TIMES.grow, grow),
    createJob(TIMES.fly, fly),
    createJob(TIMES.pour, pourOut),
  ];

  return defineSystem({
    id: 'mc_pour_ingredients',
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'questions', component: 'mcQuestionData' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'pots', components: ['mcCookware', 'character'] }],
    state: { seconds: 0, restSeconds: 0, jobs: [] as Job<Pour>[] },
    system({ game, questions, soundEffect, pots, state: memory }, dt) {
      const { state } = game;
      switch (state.feedbackState) {
        case 'startTimer':
          Object.assign(memory, { seconds: 0, jobs: createJobs() });
          state.feedbackState = 'updateTimer';
          break;
        case 'updateTimer':
          memory.seconds += Math.min(dt, LONGEST_FRAME);
          checkAndStartJobs(memory.jobs, memory.seconds, { game, questions, soundEffect, pots });
          break;
        case 'waitForBossyETweenComplete':
          if (!getComponent(SILENT_E_CAN, 'tween').isComplete()) break;
          if (!isSilentEThere(questions)) fillSquare(context, silentESquare(questions), 'e');
          endTrail(context, SILENT_E_CAN);
          memory.restSeconds = 0;
          state.feedbackState = 'waitForBossyERestComplete';
          break;
        case 'waitForBossyERestComplete':
          memory.restSeconds += dt;
          if (memory.restSeconds >= REST_SECONDS) state.feedbackState = 'updateTimer';
          break;
        case 'waitForPourPhonemesComplete':
          if (state.vocalState !== 'playlistComplete') break;
          state.feedbackState = SLEEP;
          game.setGlobalState(OUTCOMES[state.answer].next);
      }
    },
  });
};
