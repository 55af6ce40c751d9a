import { defineComponent, type Instance } from '../../core/declare';
import { currentQuestion, defineGameState, defineQuestionList, orders } from '../common/activity';

const wbcGameState = defineGameState('wbcGameState', {
  globalState: orders(
    'setupNextWord',
    'setupNextLetter',
    'correctLetter',
    'wrongLetter',
    'incrementLetterIndex',
    'cleanupWord',
  ),
  backgroundState: orders('init'),
  cardState: orders('init', 'dealSmallCards', 'revealHeroCard', 'hideHeroCard', 'packUpSmallCards'),
  userInputState: orders('checkForClick'),
  vocalState: orders('hearWordAndSentence', 'hearDetailedPrompt'),
});

const wbcQuestionData = defineQuestionList('wbcQuestionData', {
  state: {
    /** Places of the current word, in the order in which their letters are asked for. */
    order: [] as readonly number[],
    letterIndex: 0,
  },
  helpers: {
    getHeroLetter: (state) =>
      [...currentQuestion(state).wordObj.name.trim()][state.order[state.letterIndex] ?? -1] ?? '',
    isThereAnotherLetter: ({ order, letterIndex }) => letterIndex + 1 < order.length,
  },
});

/** A card of the row, by its place in the word. */
const wbcSmallCard = defineComponent({
  type: 'wbcSmallCard',
  state: { place: 0, letter: '', isFaceUp: false, mark: 'none' as 'none' | 'right' | 'wrong' },
});

export const components = [wbcGameState, wbcQuestionData, wbcSmallCard];

declare global {
  interface Components {
    wbcGameState: Instance<typeof wbcGameState>;
    wbcQuestionData: Instance<typeof wbcQuestionData>;
    wbcSmallCard: Instance<typeof wbcSmallCard>;
  }
}
