import { type ComponentType, defineComponent } from '../../../core/declare';
import type { Clip, ExampleSentence, WordRecord } from '../../../student/activityProps';

export type Question = {
  wordObj: WordRecord;
  /** As typed or chosen; null before the first answer. */
  enteredAnswer: string | null;
  wrongResponsesAr: string[];
};

/** After so many a game shows the answer itself. */
const MAX_WRONG_ATTEMPTS = 2;

const questionListState = () => ({
  data: [] as Question[], // in play order
  questionIndex: 0,
  numCorrect: 0,
  seed: 0 as number | string,
});
export type QuestionListState = ReturnType<typeof questionListState>;

function complaintAbout({ data }: QuestionListState, index: number) {
  if (index < 0) return 'questionIndex < 0';
  if (data.length === 0) return 'question array is null or empty';
  return index >= data.length ? 'questionIndex > question array length' : null;
}

export function currentQuestion(state: QuestionListState) {
  const question = state.data[state.questionIndex];
  if (!question)
    throw new Error(`Can not retrieve current question: ${complaintAbout(state, state.questionIndex)}`);
  return question;
}

const getNumWrongAttempts = (state: QuestionListState) => currentQuestion(state).wrongResponsesAr.length;

const sourceOf = (clip: Clip | null | undefined) => clip?.source ?? '';

/** One clip where the whole sentence was recorded, else one a word; none where a word would stay silent. */
export function sentenceAudioOf(sentence: ExampleSentence | null | undefined): string[] {
  if (!sentence) return [];
  if (sentence.fullTextAudio) return [sentence.fullTextAudio.source];
  const clips = sentence.words.map(({ audio }) => sourceOf(audio));
  return clips.every(Boolean) ? clips : [];
}

/** How a list of questions is filled and asked about. */
const questionListHelpers = (gameName: string) => ({
  addQuestion(state: QuestionListState, wordObj: WordRecord, more: object = {}) {
    state.data.push({ wordObj, enteredAnswer: null, wrongResponsesAr: [], ...more });
  },
  setCurrentQuestion(state: QuestionListState, questionIndex: number) {
    const complaint = complaintAbout(state, questionIndex);
    if (complaint) {
      const questions = { questionArrayLength: state.data.length, questions: state.data };
      const dump = JSON.stringify({ gameName, questionIndex, ...questions });
      throw new Error(`Can not set current question: ${complaint} ${dump}`);
    }
    state.questionIndex = questionIndex;
  },
  isThereAnotherQuestion: ({ questionIndex, data }: QuestionListState) => questionIndex + 1 < data.length,
  getNumberOfQuestions: ({ data }: QuestionListState) => data.length,
  /** The host counts from 1. */
  getCurrentQuestionNumber: ({ questionIndex }: QuestionListState) => questionIndex + 1,
  setNumCorrect(state: QuestionListState, count: number) {
    state.numCorrect = count;
  },
  setSeed(state: QuestionListState, seed: number | string) {
    state.seed = seed;
  },
  getCurrentWordID: (state: QuestionListState) => currentQuestion(state).wordObj.id,
  getCurrentWordStr: (state: QuestionListState) => currentQuestion(state).wordObj.name.trim(),
  getCurrentWordAudioKey: (state: QuestionListState) => sourceOf(currentQuestion(state).wordObj.audio),
  getCurrentSentenceAudioKeys: (state: QuestionListState) =>
    sentenceAudioOf(currentQuestion(state).wordObj.exampleSentence),
  setCurrentEnteredAnswer(state: QuestionListState, answer: string) {
    currentQuestion(state).enteredAnswer = answer;
  },
  getCurrentEnteredAnswer: (state: QuestionListState) => (currentQuestion(state).enteredAnswer ?? '').trim(),
  addWrongAnswer(state: QuestionListState, answer: string) {
    currentQuestion(state).wrongResponsesAr.push(answer);
  },
  getNumWrongAttempts,
  isFirstAttemptForThisQuestion: (state: QuestionListState) => getNumWrongAttempts(state) === 0,
  hasMadeTooManyWrongAttempts: (state: QuestionListState) => getNumWrongAttempts(state) >= MAX_WRONG_ATTEMPTS,
});

// biome-ignore lint/suspicious/noExplicitAny: a helper's arguments after the state are its own affair
type Helpers<State> = Record<string, (state: State, ...more: any[]) => unknown>;

/** The words of an activity, one question each, with what else the activity keeps and asks of them. */
export const defineQuestionList = <
  Own extends object = Record<never, never>,
  OwnHelpers extends Helpers<QuestionListState & Own> = Record<never, never>,
>(
  type: ComponentType,
  { state, helpers }: { state?: Own; helpers?: OwnHelpers & Helpers<QuestionListState & Own> } = {},
) =>
  defineComponent({
    type,
    state: { ...questionListState(), ...(state as Own) },
    helpers: { ...questionListHelpers(type.replace('QuestionData', '')), ...(helpers as OwnHelpers) },
  });
