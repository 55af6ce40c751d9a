import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { toHsl } from '../../../core/helpers/colourUtils';
import { entityQueries } from '../../../ui';
import { SLEEP } from '../../common/activity';
import { cubicEasing } from '../../common/easing';
import * as scene from '../constants';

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
      { name: 'wrong', components: ['smcWrongAnswer', 'smcVaveriza', 'vaveriza', 'character', 'loiter'] },
      { name: 'texts', components: ['smcText', 'tween', 'scale'] },
      { name: 'cards', components: ['vaverizaCard', 'child', 'tween', 'tint'] },
      { name: 'revealed', components: ['smcExpectedAnswer', 'tween'] },
    ],
    state: { delayTimer: 0 },
    system({ game, questions, vocalSound, vaverizas, wrong, texts, cards, revealed, state: memory }) {
      const { state } = game;
      const { entityApi } = engine;
      const textsOf = (word: string) => texts.filter(({ smcText }) => smcText.state.word === word);

      switch (state.feedbackState) {
        case 'showWrongAnswerFeedback':
          for (const { smcVaveriza, vaveriza, character, loiter } of wrong) {
            if (vaveriza.state.wrongAnimStarted) continue;
            loiter.disable();
            character.playLostPoint();
            entityApi.destroyAllEntitiesInList(textsOf(smcVaveriza.state.word));
          }
          if (questions.hasMadeTooManyWrongAttempts())
            state.feedbackState = 'waitForEndOfWrongAnswerFeedback';
          else {
            state.feedbackState = SLEEP;
            game.setGlobalState('waitForUserAnswer');
          }
          break;
        case 'waitForEndOfWrongAnswerFeedback':
          if (!wrong.every(({ vaveriza }) => vaveriza.state.wrongAnimComplete)) break;
          for (const { id } of wrong) entityApi.removeComponent(id, 'smcWrongAnswer');
          for (const { id, smcVaveriza, character, loiter } of vaverizas) {
            const { word, locked } = smcVaveriza.state;
            smcVaveriza.state.locked = true;
            if (word === questions.getCurrentWordStr()) {
              for (const card of entityQueries.getAllChildEntitiesForParent(id, cards)) {
                const { h, s, l } = toHsl(scene.EXPECTED_ANSWER_COLOUR);
                const tween = { target: card.tint, duration: scene.REVEAL_EXPECTED_DUR, values: { h, s, l } };
                card.tween.add(tween);
                entityApi.addComponent(card.id, 'smcExpectedAnswer');
              }
            } else if (!locked) {
              entityApi.destroyAllEntitiesInList(textsOf(word));
              loiter.disable(); // else it might sniff half way home, and stay
              character.playExit();
            }
          }
          state.feedbackState = 'waitForEndOfExpectedReveal';
          break;
        case 'waitForEndOfExpectedReveal':
          for (const { id, tween } of revealed) {
            if (!tween.isComplete()) continue;
            entityApi.removeComponent(id, 'smcExpectedAnswer');
            state.feedbackState = 'waitForStartOfHeroWordVocal';
            state.vocalState = 'playHeroWord';
          }
          break;
        case 'waitForStartOfHeroWordVocal':
          if (!vocalSound.state.hasPlaylistStarted && !vocalSound.state.hasPlaylistFinished) break;
          for (const { tween, scale } of textsOf(questions.getCurrentWordStr())) {
            const size = scene.EXPAND_EXPECTED_SCALE;
            tween.add({
              target: scale,
              duration: scene.EXPAND_EXPECTED_DUR,
              values: { x: size, y: size },
              props: { repeatCount: 2, reflect: true, ease: cubicEasing.easeOut },
            });
          }
          state.feedbackState = 'waitForEndOfHeroWordVocal';
          break;
        case 'waitForEndOfHeroWordVocal':
          if (!vocalSound.state.hasPlaylistFinished) break;
          memory.delayTimer = 0;
          state.feedbackState = 'incrementDelayTimer';
          break;
        case 'incrementDelayTimer':
          memory.delayTimer += 1;
          if (memory.delayTimer < scene.FEEDBACK_DELAY_TIMER) break;
          state.feedbackState = SLEEP;
          game.setGlobalState('exitVaverizas');
      }
    },
  });
