import { defineComponent, type Instance } from '../../core/declare';
import { boardHelpers, defineGameState, defineQuestionList, orders } from '../common/activity';

const memGameState = defineGameState('memGameState', {
  globalState: orders(
    'incrementWordIndex',
    'incrementBoardIndex',
    'setupNextBoard',
    'setupNextWord',
    'enable',
    'correctAnswer',
    'wrongAnswer',
    'cleanupBoardSection',
  ),
  backgroundState: orders('init'),
  boardState: orders('setupNextBoard', 'cleanupBoard'),
  choiceState: orders('enable'),
});

/** The current question is a count: pairs are found in any order. */
const memQuestionData = defineQuestionList('memQuestionData', {
  state: { foundWord: '' },
  helpers: {
    ...boardHelpers,
    /** Of the pair that was found last. A word that stands there twice is always the first of them. */
    getFoundWord(state) {
      const name = state.foundWord;
      const found = boardHelpers.getWordsForThisBoard(state).find((word) => word.name.trim() === name);
      return { id: found?.id ?? '', name };
    },
  },
});

const memCard = defineComponent({
  type: 'memCard',
  state: {
    word: '',
    /** It says its word when it is turned up. */
    clip: '',
    side: 'down' as 'down' | 'up' | 'found',
    /** It has lain face up in a wrong pair. */
    wasSeen: false,
  },
});

export const components = [memGameState, memQuestionData, memCard];

declare global {
  interface Components {
    memGameState: Instance<typeof memGameState>;
    memQuestionData: Instance<typeof memQuestionData>;
    memCard: Instance<typeof memCard>;
  }
}
