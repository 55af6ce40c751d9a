import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import {
  currentQuestion,
  defineGameState,
  defineQuestionList,
  orders,
  type Question,
} from '../common/activity';
import type { MoleMove } from './moles';
import type { Dealt } from './sentences';

const sjGameState = defineGameState('sjGameState', {
  globalState: orders(
    'setupNextQuestion',
    'setupNextWord',
    'correctAnswer',
    'wrongAnswer',
    'expectedAnswerShown',
    'incrementWordIndex',
    'cleanupBoardSection',
  ),
  backgroundState: orders('init'),
  boardState: orders('setupNextQuestion', 'cleanupBoardSection'),
  vocalState: orders('hearSentence'),
  moleState: orders('come', 'whole', 'leave'),
});

const sjQuestionData = defineQuestionList('sjQuestionData', {
  state: {
    /** Of the sentence. */
    wordIndex: 0,
    numWrongThisWord: 0,
    /** The last word of all has had its first answer: the host hears no more. */
    isDecided: false,
    /** Of the words on show; the widths are those of the sentence's words at a size of 1. */
    fontSize: 0,
    widths: [] as number[],
  },
  helpers: {
    getSentence: (state) => currentQuestion(state) as Question & Pick<Dealt, 'pieces' | 'bank'>,
  },
});

/** A word in either box. */
const sjWord = defineComponent({
  type: 'sjWord',
  state: {
    clean: '',
    /** Its place in the sentence, from 0; -1 in the upper box. */
    index: -1,
    /** What it was marked when it was chosen; "shown" is the right one that moves by itself. */
    mark: 'none' as 'none' | 'right' | 'wrong' | 'shown',
  },
});

const sjTextBox = defineTag('sjTextBox');
/** The lower box, and what is below it. */
const sjDropZone = defineTag('sjDropZone');
/** Where a word has its home. */
const sjEmptySlip = defineTag('sjEmptySlip');
const sjRuledLine = defineTag('sjRuledLine');
/** The head or the hands of a mole. */
const sjMole = defineComponent({ type: 'sjMole', state: { move: 'leave' as MoleMove } });

/** Likewise, of the one that waits for the next word. */
const sjScribe = defineTag('sjScribe');

export const components = [
  sjGameState,
  sjQuestionData,
  sjWord,
  sjTextBox,
  sjDropZone,
  sjEmptySlip,
  sjRuledLine,
  sjMole,
  sjScribe,
];

declare global {
  interface Components {
    sjGameState: Instance<typeof sjGameState>;
    sjQuestionData: Instance<typeof sjQuestionData>;
    sjWord: Instance<typeof sjWord>;
    sjTextBox: Tag;
    sjDropZone: Tag;
    sjEmptySlip: Tag;
    sjRuledLine: Tag;
    sjScribe: Tag;
    sjMole: Instance<typeof sjMole>;
  }
}
