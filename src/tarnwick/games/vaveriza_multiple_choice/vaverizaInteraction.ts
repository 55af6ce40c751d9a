import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { markChoice, SLEEP } from '../common/activity';
import { setOpen } from '../common/pieces';

/** Opens the Vaverizas to clicks while an answer is awaited, and marks the first click. */
export const vaverizaInteraction = () =>
  defineSystem({
    id: 'smc_vaveriza_interaction',
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'questions', component: 'smcQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [{ name: 'vaverizas', components: ['smcVaveriza', 'click', 'hitTest'] }],
    system({ game, questions, hotStreakCounter, vaverizas }) {
      if (game.state.characterState !== 'waitForUserAnswer') return;
      const free = vaverizas.filter(({ smcVaveriza }) => !smcVaveriza.state.isLocked);
      setOpen(free, true);
      const clicked = entityQueries.getClickedEntity(free);
      if (!clicked) return;

      setOpen(vaverizas, false);
      game.state.characterState = SLEEP;
      const vaveriza = clicked.smcVaveriza.state;
      vaveriza.isLocked = true;
      vaveriza.mark = markChoice({ game, questions, hotStreakCounter }, vaveriza.word);
    },
  });
