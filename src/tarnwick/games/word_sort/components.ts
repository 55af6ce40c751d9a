import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import {
  boardHelpers,
  currentQuestion,
  defineGameState,
  defineQuestionList,
  orders,
  type Question,
} from '../common/activity';
import { AFTER_WORD, FIRST_WORD, NEXT_WORD } from './assets';
import type { Dealt } from './questions';

const wsGameState = defineGameState('wsGameState', {
  globalState: orders(
    'incrementWordIndex',
    'incrementBoardIndex',
    'setupNextBoard',
    'setupNextWord',
    'waitForUserInput',
    'correctAnswer',
    'wrongAnswer',
    'cleanupBoardSection',
  ),
  backgroundState: orders('init'),
  boardState: orders('setupNextBoard', 'cleanupBoard'),
  vocalState: orders('hearPrompt'),
});

const wsQuestionData = defineQuestionList('wsQuestionData', {
  state: { namesLastWord: false },
  helpers: {
    ...boardHelpers,
    /** After the first word of a board every other prompt names the word that was sorted last. */
    getPrompt(state) {
      const { previous } = currentQuestion(state) as Question & Pick<Dealt, 'previous'>;
      if (!previous) return [FIRST_WORD.key];
      const isLong = state.namesLastWord;
      state.namesLastWord = !isLong;
      return isLong ? [AFTER_WORD.key, previous.wordObj.audio?.source ?? ''] : [NEXT_WORD.key];
    },
  },
});

const wsCard = defineComponent({
  type: 'wsCard',
  state: {
    word: '',
    clip: '',
    /** Its row in the right column, from 0; -1 in the left one. */
    slot: -1,
    /** What it was marked when it was picked; "shown" is the right one that moves by itself. */
    mark: 'none' as 'none' | 'right' | 'wrong' | 'shown',
  },
});

/** An empty place of the right column, by its row, and where it lies at rest. */
const wsSlot = defineComponent({ type: 'wsSlot', state: { row: 0, x: 0, y: 0 } });
const wsGlow = defineTag('wsGlow');
const wsWalrus = defineComponent({ type: 'wsWalrus', state: { idleSeconds: 0 } });

export const components = [wsGameState, wsQuestionData, wsCard, wsSlot, wsGlow, wsWalrus];

declare global {
  interface Components {
    wsGameState: Instance<typeof wsGameState>;
    wsQuestionData: Instance<typeof wsQuestionData>;
    wsCard: Instance<typeof wsCard>;
    wsSlot: Instance<typeof wsSlot>;
    wsGlow: Tag;
    wsWalrus: Instance<typeof wsWalrus>;
  }
}
