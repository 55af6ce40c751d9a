import { checkAndStartJobs, createJob, type Job } from '../../common/delayedJobs';
import { quadEasing } from '../../common/easing';
import { endTrail, playOneOf } from '../../common/effects';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { SLEEP } from '../common/activity';
import { sound } from './assets';
import { CORRECT_PHONEME, WRONG_PHONEME } from './cookware';
import { POURED_SCALE, pourLetters } from './pouredLetters';
import { SILENT_E_CAN, sendSilentE } from './silentE';
import { currentSquare, fillSquare, isSilentEThere, silentESquare } from './squares';
import { TIN_SIZE, textOf, write } from './tins';
import { hasSilentE, withoutSilentE } from './words';

const LIFTED_LAYER = 70;
const PRESSED_SCALE = 0.88;
/** Where tins hang while they are poured, in the kitchen. */
const HIGH = { can: { x: 735, y: 40 }, silentE: { x: 850, y: 40 } };

/** Seconds from the drop; the clock stands while a silent e flies and comes to rest. */
const TIMES = { jump: 0, press: 0.3, fill: 0.6, grow: 0.7, fly: 0.9, pour: 1.5 };
const JUMP_SECONDS = 0.3;
const PRESS_SECONDS = 0.35;
const GROW_SECONDS = 0.2;
const FLY_SECONDS = 0.55;

const REST_SECONDS = 0.9; // until its stars have gone out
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

const nextTime = (jobs: readonly Job<Pour>[]) =>
  jobs.find(({ started }) => !started)?.delay ?? Number.POSITIVE_INFINITY;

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

  function move(id: string, to: { x: number; y: number }, duration: number) {
    getComponent(id, 'tween').add({
      target: getComponent(id, 'position'),
      duration,
      values: { x: to.x, y: to.y },
      props: { ease: quadEasing.easeInOut },
    });
  }
  const tins = (can: string) => (hasEntity(SILENT_E_CAN) ? [can, SILENT_E_CAN] : [can]);

  function jump({ game: { state }, questions }: Pour) {
    const { x, y } = getComponent(currentSquare(questions), 'position').state;
    getComponent(state.pouredCan, 'tween').clearAll();
    getComponent(state.pouredCan, 'scale').setScale(1);
    getComponent(state.pouredCan, 'layer').state.layer = LIFTED_LAYER;
    move(state.pouredCan, { x, y }, JUMP_SECONDS);
  }
  /** It leaves its letters like a stamp. */
  function press({ game: { state }, questions }: Pour) {
    const rest = getComponent(currentSquare(questions), 'position').state;
    motions.grow(state.pouredCan, TIN_SIZE, PRESSED_SCALE, { duration: PRESS_SECONDS, rest });
  }

  function fill({ game: { state }, questions }: Pour) {
    const can = state.pouredCan;
    const letters = textOf(context, can);
    if (hasSilentE(letters)) {
      sendSilentE(context, can, silentESquare(questions));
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
    move(state.pouredCan, HIGH.can, FLY_SECONDS);
    if (hasEntity(SILENT_E_CAN)) move(SILENT_E_CAN, HIGH.silentE, FLY_SECONDS);
    soundEffect.add({ assetKey: WOOSH });
  }

  function pourOut({ game: { state }, soundEffect, pots }: Pour) {
    const pot = chooseRandomElement(pots);
    const { pourX, pourY } = pot.mcCookware.state;
    pourLetters(context, state.pouredCan, { x: pourX, y: pourY });
    if (hasEntity(SILENT_E_CAN)) pourLetters(context, SILENT_E_CAN, { x: pourX + SILENT_E_AIM, y: pourY });
    const { reaction } = OUTCOMES[state.answer];
    if (reaction) pot.character.setPendingPose(reaction);
    playOneOf(soundEffect, POURING);
    state.vocalState = state.answer === 'shown' ? 'hearExpectedPhoneme' : 'hearCan';
    state.feedbackState = 'waitForPourPhonemesComplete';
  }

  const createJobs = () => [
    createJob(TIMES.jump, jump),
    createJob(TIMES.press, press),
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
          // After a hitch, too, one comes after the other.
          memory.seconds = Math.min(memory.seconds + dt, nextTime(memory.jobs));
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
