import { burst, PUFFS, SPARKLES } from '../../common/effects';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries, UI_WRONG_RED } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { lift, PIECE } from '../common/pieces';
import { backingOf, bringHome, CARD } from './cards';
import { cutWord } from './halves';
import { createWholeWord, listWord } from './wholeWords';

/** On the stage at 1024 by 768: where the two halves touch. */
const JOINED = { start: { x: 176, y: 592 }, end: { x: 360, y: 592 } };
const PARTICLES = { x: 260, y: 600, width: 200, height: CARD.height, layer: 70 };
const RED_FADES = { delay: 0.4, duration: 0.4 };
const WHITE = '#FFFFFF';
/** Bits of cloud in the night. */
const CLOUD_PUFFS = { ...PUFFS, config: { ...PUFFS.config, color: { start: '#6986a3', end: '#fee5ff' } } };

/** Seconds. */
const MEET = 0.1;
const COME_TOGETHER = 0.4;

/** Right halves become a whole word that flies to the list, wrong ones knock together; after two tries the word joins by itself. */
export const feedback = (context: Context) => {
  const { fadeTint } = createMotions(context);

  return defineSystem({
    id: 'jig_feedback',
    singleton: [
      { name: 'game', component: 'jigGameState' },
      { name: 'questions', component: 'jigQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'dictionaryData', component: 'dictionaryData' },
    ],
    entities: [
      { name: 'cards', components: ['jigCard', 'visible', ...PIECE] },
      { name: 'wholeWords', components: ['jigMergedWord', 'tween'] },
    ],
    state: atFirstAct(),
    system({ game, questions, camera, dictionaryData, cards, wholeWords, state: progress }, dt) {
      const { state } = game;
      const chosen = cards.filter(({ jigCard }) => jigCard.state.isChosen);
      const hasMore = questions.isThereAnotherWordForThisBoard();

      const meet = (halves: typeof chosen, duration: number, knocks = 1) => {
        for (const { jigCard, tween, position } of halves) {
          const { x, y } = JOINED[jigCard.state.half];
          const values = { x: camera.translateX(x), y: camera.translateY(y) };
          const props = { repeatCount: knocks, reflect: true };
          tween.add({ target: position, duration, values, props });
        }
      };
      function join(isRight: boolean) {
        const { fontSize } = questions.state;
        createWholeWord(context, { word: questions.getCurrentWordStr(), fontSize, isRight }, camera);
        for (const { visible } of chosen) visible.state.visible = false;
      }
      /** The halves come back while the board goes on. */
      function toList() {
        for (const { id, jigMergedWord } of wholeWords)
          if (!jigMergedWord.state.isInList) listWord(context, id, wholeWords.length - 1, camera, true);
        for (const card of chosen) {
          if (hasMore) bringHome(context, card);
          else card.jigCard.state.isChosen = false;
        }
      }
      const isListed = () => hasMore || entityQueries.areAllTweensComplete(wholeWords);

      function throwSparks() {
        const kinds = questions.isFirstAttemptForThisQuestion() ? [CLOUD_PUFFS, SPARKLES] : [CLOUD_PUFFS];
        const { x, y } = PARTICLES;
        burst(context, { ...PARTICLES, x: camera.translateX(x), y: camera.translateY(y), kinds });
      }
      function knock() {
        meet(chosen, MEET, 4);
        for (const { id } of chosen) fadeTint(backingOf(id), UI_WRONG_RED, WHITE, RED_FADES);
      }
      const wait = (time: number) => (seconds: number) => seconds >= time;
      /** The right halves fly together from wherever they are. */
      function chooseRight() {
        const halves = cutWord(questions.getCurrentWordStr(), dictionaryData.state.bannedWords);
        for (const half of ['start', 'end'] as const) {
          const card = cards.find(
            ({ jigCard }) => jigCard.state.half === half && jigCard.state.letters === halves[half],
          );
          if (!card) continue;
          card.tween.clearAll();
          lift(card);
          card.jigCard.state.isChosen = true;
          meet([card], COME_TOGETHER);
        }
      }

      const acts = {
        showCorrectAnswerFeedback: [
          () => meet(chosen, MEET),
          wait(MEET),
          () => {
            join(true);
            throwSparks();
          },
          wait(0.4),
          toList,
          isListed,
        ],
        showWrongAnswerFeedback: [
          knock,
          wait(0.7),
          () => {
            for (const card of chosen) bringHome(context, card);
          },
        ],
        showExpectedAnswerFeedback: [
          wait(0.8),
          chooseRight,
          wait(COME_TOGETHER),
          () => {
            join(false);
            state.vocalState = 'hearWord';
          },
          wait(1.5),
          toList,
          isListed,
        ],
      };
      const { feedbackState } = state;
      if (!Object.hasOwn(acts, feedbackState)) return;
      if (!inTurn(progress, dt, acts[feedbackState as keyof typeof acts])) return;
      state.feedbackState = SLEEP;
      if (feedbackState !== 'showWrongAnswerFeedback') game.setGlobalState('cleanupWordSection');
      else game.setGlobalState(questions.hasMadeTooManyWrongAttempts() ? 'showExpectedAnswer' : 'enable');
    },
  });
};
