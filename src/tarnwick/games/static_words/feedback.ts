import { backEasing } from '../../common/easing';
import { type BurstKind, burst, FLASH, STARS } from '../../common/effects';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries, UI_CORRECT_GREEN, UI_WRONG_RED } from '../../ui';
import { SLEEP, type StepOf } from '../common/activity';
import { move, TRACKS, WORD } from './crabs';

/** Of what the word does, there and back; seconds. */
const FLASHING = { duration: 0.2, times: 2 };
const GROWING = { scale: 1.2, duration: 0.5 };
const NODDING = { x: 0, y: -4, duration: 1 / 6, times: 3 };
const SHAKING = { x: -4, y: 0, duration: 0.09, times: 4 };

const EFFECTS = { width: 245, height: 85, layer: 250 };
const WHITE_STARS: BurstKind = {
  ...STARS,
  config: {
    ...STARS.config,
    color: { start: '#ffffff', end: '#ffffff' },
    speed: { start: 550, end: 300, minimumSpeedMultiplier: 0.5 },
    startRotation: { min: -100, max: -80 },
    lifetime: { min: 0.4, max: 0.8 },
  },
};

/** The crab shows whether it was the right one, and so does the word on its card. */
export const feedback = (context: Context) => {
  const { getComponent } = context.engine.entityApi;

  function moveWord(id: string, isRight: boolean) {
    const [tween, scale, position] = [
      getComponent(id, 'tween'),
      getComponent(id, 'scale'),
      getComponent(id, 'position'),
    ];
    createMotions(context).flashTint(id, isRight ? UI_CORRECT_GREEN : UI_WRONG_RED, FLASHING);
    const size = { x: GROWING.scale, y: GROWING.scale };
    const back = { repeatCount: 2, reflect: true, ease: backEasing.easeOut };
    tween.add({ target: scale, duration: GROWING.duration, values: size, props: back });
    const { x, y, duration, times } = isRight ? NODDING : SHAKING;
    const place = { x: position.state.x + x, y: position.state.y + y };
    const props = { repeatCount: 2 * times, reflect: true };
    tween.add({ target: position, duration, values: place, props });
  }

  return defineSystem({
    id: 'sw_feedback',
    singleton: [
      { name: 'game', component: 'swGameState' },
      { name: 'questions', component: 'swQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [
      { name: 'crabs', components: ['swCrab', 'wordChoice', 'position'] },
      { name: 'words', components: ['text', 'child', 'tween'] },
    ],
    state: { next: SLEEP as StepOf<'sw'> },
    system({ game, questions, hotStreakCounter, crabs, words, state: memory }) {
      const { state } = game;
      const isRight = state.feedbackState === 'showCorrectAnswerFeedback';
      if (isRight || state.feedbackState === 'showWrongAnswerFeedback') {
        state.feedbackState = 'waitForFeedbackComplete';
        memory.next = isRight ? 'cleanupWordSection' : 'enable';
        for (const { id, wordChoice, position } of crabs) {
          if (wordChoice.state.mark === 'none') continue;
          wordChoice.state.mark = 'none';
          move(context, id, isRight ? 'correct' : 'wrong', TRACKS.reaction);
          moveWord(`${id}_${WORD}`, isRight);
          if (isRight && questions.isFirstAttemptForThisQuestion())
            burst(context, { ...position.state, ...EFFECTS, kinds: [FLASH, WHITE_STARS] });
        }
        if (isRight) hotStreakCounter.increment();
        else hotStreakCounter.reset();
      } else if (state.feedbackState === 'waitForFeedbackComplete') {
        if (!entityQueries.areAllTweensComplete(words)) return;
        state.feedbackState = SLEEP;
        game.setGlobalState(memory.next);
      }
    },
  });
};
