import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';

/** Clears the shelves after each word. */
export const cleanup = ({ engine: { entityApi } }: Context) =>
  defineSystem({
    id: 'mc_word_section_cleanup',
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [
      { name: 'cans', components: ['mcLetterCan'] },
      { name: 'squares', components: ['mcLetterSquare'] },
    ],
    system({ game, hotStreakCounter, cans, squares }) {
      if (game.state.cleanupState !== 'cleanupWordSection') return;
      entityApi.destroyAllEntitiesInList([...cans, ...squares]);
      hotStreakCounter.forget();
      game.state.cleanupState = SLEEP;
      game.setGlobalState('incrementWordIndex');
    },
  });
