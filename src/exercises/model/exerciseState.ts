/** All that a student has done in one exercise. Lists hold one entry a question, in the order of their making. */
import { isAnswered, type Mark, type Marker, markResponses } from './marking';
import { type Identifier, type Response, respond, withoutResponse } from './responses';

export type Mode = 'Activity' | 'Assessment';
type QuestionEntry = { questionIndex: number; responses?: Response[] };
type MarkEntry = { questionIndex: number; mark?: Mark };

export type ExerciseState = {
  questionStates: QuestionEntry[];
  markStates: MarkEntry[];
  /** In an assessment all questions are marked together at the end. */
  mode: Mode;
  questionsComplete: number;
  questionsCorrect: number;
  questionsIncorrect: number;
};

export const initialState: ExerciseState = {
  questionStates: [],
  markStates: [],
  mode: 'Activity',
  questionsComplete: 0,
  questionsCorrect: 0,
  questionsIncorrect: 0,
};

export type ExerciseAction =
  | { type: 'SetQuestionState'; questionIndex: number; response: Response }
  | { type: 'DeleteResponseIdentifier'; questionIndex: number; identifier: Identifier }
  | { type: 'MarkQuestion'; marker: Marker }
  /** What was answered on another computer. */
  | { type: 'AddAnswers'; elsewhere: ExerciseState };

type Entry = { questionIndex: number };
const find = <E extends Entry>(entries: E[], index: number) =>
  entries.find(({ questionIndex }) => questionIndex === index);

export const findResponses = ({ questionStates }: ExerciseState, questionIndex: number) =>
  find(questionStates, questionIndex)?.responses;
export const findMark = ({ markStates }: ExerciseState, questionIndex: number) =>
  find(markStates, questionIndex)?.mark;

/** A question's first entry goes to the front; a later one takes its place. */
const put = <E extends Entry>(entries: E[], entry: E) =>
  find(entries, entry.questionIndex)
    ? entries.map((old) => (old.questionIndex === entry.questionIndex ? entry : old))
    : [entry, ...entries];

const withResponses = (state: ExerciseState, questionIndex: number, responses?: Response[]) => ({
  ...state,
  questionStates: put(state.questionStates, { questionIndex, responses }),
});

function markQuestion(state: ExerciseState, marker: Marker): ExerciseState {
  const { questionIndex } = marker;
  const mark = markResponses(findResponses(state, questionIndex), marker);
  const isRight = mark.questionCorrect;
  return {
    ...state,
    markStates: put(state.markStates, { questionIndex, mark }),
    questionsComplete: state.questionsComplete + 1,
    questionsCorrect: state.questionsCorrect + (isRight ? 1 : 0),
    questionsIncorrect: state.questionsIncorrect + (isRight ? 0 : 1),
  };
}

/** A marked answer counts more than one that is not marked yet, and least a question that was left open. */
function weigh(state: ExerciseState, questionIndex: number) {
  const responses = findResponses(state, questionIndex);
  if (findMark(state, questionIndex)) return isAnswered({ responses }) ? 3 : 1;
  return find(state.questionStates, questionIndex) ? 2 : 0; // an answer that was taken back has its entry
}

/** The newer state, with each question that has come further in the older one. */
export function joinStates(older: ExerciseState, newer: ExerciseState): ExerciseState {
  const isFurther = ({ questionIndex }: Entry) => weigh(older, questionIndex) > weigh(newer, questionIndex);
  if (![...older.questionStates, ...older.markStates].some(isFurther)) return newer;
  const join = <E extends Entry>(before: E[], now: E[]) => [
    ...now.filter((entry) => !isFurther(entry)),
    ...before.filter(isFurther),
  ];
  const markStates = join(older.markStates, newer.markStates);
  const marks = markStates.flatMap(({ mark }) => mark ?? []);
  const questionsCorrect = marks.filter((mark) => mark.questionCorrect).length;
  return {
    ...newer,
    questionStates: join(older.questionStates, newer.questionStates),
    markStates,
    questionsComplete: marks.length,
    questionsCorrect,
    questionsIncorrect: marks.length - questionsCorrect,
  };
}

/** A marked question stays as it is. */
export function reducer(state: ExerciseState, action: ExerciseAction): ExerciseState {
  if (action.type === 'AddAnswers') return joinStates(action.elsewhere, state);
  const { questionIndex } = action.type === 'MarkQuestion' ? action.marker : action;
  if (findMark(state, questionIndex)) return state;
  const responses = findResponses(state, questionIndex) ?? [];
  switch (action.type) {
    case 'SetQuestionState': {
      const changed = respond(responses, action.response);
      return withResponses(state, questionIndex, changed.length > 0 ? changed : undefined);
    }
    case 'DeleteResponseIdentifier':
      return withResponses(state, questionIndex, withoutResponse(responses, action.identifier));
    case 'MarkQuestion':
      return markQuestion(state, action.marker);
  }
}
