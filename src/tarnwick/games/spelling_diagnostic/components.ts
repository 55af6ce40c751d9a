import { defineComponent, type Instance } from '../../core/declare';
import type { ActivityProps, WordRecord } from '../../student/activityProps';
import { defineGameState, defineQuestionList, orders, type Question } from '../common/activity';

const sdGameState = defineGameState('sdGameState', {
  globalState: orders('setupNextQuestion', 'correctAnswer', 'wrongAnswer', 'exit'),
  vocalState: orders('hearWordAndSentence'),
  loadQuestionsPopupState: orders('showLoadingPopup', 'waitForWords'),
});

const sdQuestionData = defineQuestionList('sdQuestionData', {
  state: {
    /** The host has heard enough: the word on the screen is the last. */
    finishedFlagArrived: false,
    answered: [] as Question[],
    /** Of these the host has no answer yet, though it was told. */
    askedAgain: [] as Question[],
  },
});

/** More words, or the news that there are no more; whatever else the host sends with them is ignored. */
export type Batch = Partial<Pick<ActivityProps, 'wordGameContent'>> & { status?: string };

const sdReceivedData = defineComponent({
  type: 'sdReceivedData',
  state: {
    /** Not looked at yet, the oldest first. */
    batches: [] as Batch[],
    /** New words whose clips are on their way. */
    wordsBeingLoaded: [] as WordRecord[],
  },
});

export const components = [sdGameState, sdQuestionData, sdReceivedData];

declare global {
  interface Components {
    sdGameState: Instance<typeof sdGameState>;
    sdQuestionData: Instance<typeof sdQuestionData>;
    sdReceivedData: Instance<typeof sdReceivedData>;
  }
}
