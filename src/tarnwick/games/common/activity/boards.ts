import type { AnyQuestions } from './activitySystem';
import { currentQuestion, type Question, type QuestionListState } from './questionList';

/** A question that is asked among others: those with the same number stand on the stage together. */
type OnBoard = { board: number };
const boardOf = (question: Question | undefined) => (question as (Question & OnBoard) | undefined)?.board;

/** As few boards as there can be, all but the last of one size. */
export function splitIntoBoards<Each>(list: readonly Each[], mostOnOne: number) {
  const boardCount = Math.ceil(list.length / mostOnOne);
  const size = Math.ceil(list.length / boardCount);
  return Array.from({ length: boardCount }, (_, board) => list.slice(board * size, (board + 1) * size));
}

/** Puts what lies on one board side by side into the play order; each question knows its board. */
export const onBoards = <Dealt extends object>(boards: readonly (readonly Dealt[])[]) =>
  boards.flatMap((questions, board) => questions.map((question) => ({ ...question, board })));

/** What stands on the stage with a question, also what has been done of it; and what comes after that. */
export function fromBoardOf<Dealt extends object>(dealt: readonly Dealt[], index: number) {
  const boardAt = (i: number) => (dealt[i] as Partial<OnBoard> | undefined)?.board ?? `alone ${i}`;
  const isHere = (_: Dealt, i: number) => boardAt(i) === boardAt(index);
  return {
    here: dealt.filter(isHere),
    later: dealt.filter((each, i) => i > index && !isHere(each, i)),
  };
}

const onThisBoard = (state: QuestionListState) =>
  state.data.filter((each) => boardOf(each) === boardOf(currentQuestion(state)));
const isNextOnBoard = ({ data, questionIndex }: QuestionListState) =>
  questionIndex + 1 < data.length && boardOf(data[questionIndex + 1]) === boardOf(data[questionIndex]);

/** Goes with `defineQuestionList`. */
export const boardHelpers = {
  getQuestionsForThisBoard: onThisBoard,
  getWordsForThisBoard: (state: QuestionListState) => onThisBoard(state).map(({ wordObj }) => wordObj),
  /** So many words of this board are done. */
  getWordIndex: (state: QuestionListState) => onThisBoard(state).indexOf(currentQuestion(state)),
  isThereAnotherWordForThisBoard: isNextOnBoard,
};

type NextStep = 'setupNextWord' | 'cleanupBoardSection' | 'setupNextBoard' | 'activityComplete';
type Play = { questions: AnyQuestions; next(step: NextStep): void };
function advance({ questions, next }: Play, step: NextStep) {
  questions.state.questionIndex += 1;
  next(step);
}

/** From word to word and from board to board; the game has the steps that set them up and clear them away. */
export const boardSteps = {
  incrementWordIndex(play: Play) {
    if (isNextOnBoard(play.questions.state)) advance(play, 'setupNextWord');
    else play.next('cleanupBoardSection');
  },
  incrementBoardIndex(play: Play) {
    if (play.questions.isThereAnotherQuestion()) advance(play, 'setupNextBoard');
    else play.next('activityComplete');
  },
};
