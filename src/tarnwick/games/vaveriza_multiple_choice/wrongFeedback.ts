import { isMoveOver, startMove } from '../../characters/vaveriza';
import { cubicEasing } from '../../common/easing';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { toHsl } from '../../core/helpers/colourUtils';
import { entityQueries } from '../../ui';
import { SLEEP, type StepOf } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';

/** After the second wrong answer the right card shows itself. Seconds. */
const REVEAL = { colour: '#E9F44D', duration: 0.4 };
const SWELL = { scale: 1.3, duration: 0.4 };
const LAST_LOOK = 130 / 60;

/** A wrong Vaveriza sinks back into its hole; after the second one the right card shows itself. */
export const wrongFeedback = ({ engine }: Context) =>
  defineSystem({
    id: 'smc_wrong_feedback',
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'questions', component: 'smcQuestionData' },
      { name: 'vocalSound', component: 'vocalSound' },
    ],
    entities: [
      { name: 'vaverizas', components: ['smcVaveriza', 'vaveriza', 'character', 'loiter'] },
      { name: 'texts', components: ['smcText', 'tween', 'scale'] },
      { name: 'cards', components: ['vaverizaCard', 'child', 'tween', 'tint'] },
    ],
    state: atFirstAct(),
    system({ game, questions, vocalSound, vaverizas, texts, cards, state: progress }, dt) {
      const { state } = game;
      if (state.feedbackState !== 'showWrongAnswerFeedback') return;
      const { entityApi } = engine;
      const word = questions.getCurrentWordStr();
      const textsOf = (name: string) => texts.filter(({ smcText }) => smcText.state.word === name);
      const dropTexts = (of: typeof vaverizas) => {
        for (const { smcVaveriza } of of) entityApi.destroyAllEntitiesInList(textsOf(smcVaveriza.state.word));
      };
      const wrong = vaverizas.filter(({ smcVaveriza }) => smcVaveriza.state.mark === 'wrong');
      const right = vaverizas.filter(({ smcVaveriza }) => smcVaveriza.state.word === word);
      const rightCards = right.flatMap(({ id }) => entityQueries.getAllChildEntitiesForParent(id, cards));
      const leave = (step: StepOf<'smc'>) => {
        state.feedbackState = SLEEP;
        game.setGlobalState(step);
      };

      function sink() {
        const sinking = wrong.filter(({ vaveriza }) => !vaveriza.state.wrongAnimStarted);
        startMove(sinking, 'wrong');
        dropTexts(sinking);
      }
      function reveal() {
        for (const { smcVaveriza } of wrong) smcVaveriza.state.mark = 'none';
        const values = toHsl(REVEAL.colour);
        for (const { tween, tint } of rightCards)
          tween.add({ target: tint, duration: REVEAL.duration, values });
        const leaving = vaverizas.filter(
          ({ smcVaveriza: { state } }) => !state.isLocked && state.word !== word,
        );
        startMove(leaving, 'exit');
        dropTexts(leaving);
        for (const { smcVaveriza } of vaverizas) smcVaveriza.state.isLocked = true;
      }
      function swell() {
        const props = { repeatCount: 2, reflect: true, ease: cubicEasing.easeOut };
        const values = { x: SWELL.scale, y: SWELL.scale };
        for (const { tween, scale } of textsOf(word))
          tween.add({ target: scale, duration: SWELL.duration, values, props });
      }

      if (progress.act === 0 && !questions.hasMadeTooManyWrongAttempts()) {
        sink();
        return leave('waitForUserAnswer');
      }
      const isOver = inTurn(progress, dt, [
        sink,
        () => isMoveOver(wrong, 'wrong'),
        reveal,
        () => entityQueries.areAllTweensComplete(rightCards),
        () => {
          state.vocalState = 'playHeroWord';
        },
        () => vocalSound.state.hasPlaylistStarted || vocalSound.state.hasPlaylistFinished,
        swell,
        () => vocalSound.state.hasPlaylistFinished,
        (seconds) => seconds >= LAST_LOOK,
      ]);
      if (isOver) leave('exitVaverizas');
    },
  });
