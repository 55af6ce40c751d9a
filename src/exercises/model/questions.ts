/** Between the runner of an exercise, which shows its questions, and the pieces that stand in them. */
import { useEffect } from 'react';
import { createContextModule } from '../../app/contextModule';
import { useExerciseStore } from './exerciseStore';
import type { Marker, Step } from './marking';
import type { Identifier, Response } from './responses';

export type Questions = {
  getStep(questionIndex: number): Step;
  getCorrectAnswer(questionIndex: number): string[] | undefined;
  isQuestionVisible(questionIndex: number): boolean;
  /** The right answer is on show in place of the student's own. */
  isAnswerVisible(questionIndex: number): boolean;
  /** Tells how a question is marked, until the function that it gives is called. */
  addMarker(marker: Marker): () => void;
  /** Lets the student look at the right answer once the question has been marked wrong. */
  offerAnswer(questionIndex: number): void;
};

const doNothing = () => {};
/** Every runner provides it. */
export const QuestionsContext = createContextModule<Questions>({
  getStep: () => ({}),
  getCorrectAnswer: () => undefined,
  isQuestionVisible: () => false,
  isAnswerVisible: () => false,
  addMarker: () => doNothing,
  offerAnswer: doNothing,
});

/** A question as the pieces in it see it. */
export function useQuestion(questionIndex: number) {
  const questions = QuestionsContext.use();
  const { dispatch } = useExerciseStore();
  const step = questions.getStep(questionIndex);
  return {
    step,
    isMarked: step.mark !== undefined,
    /** The right answers while they are on show. */
    shownAnswer: questions.isAnswerVisible(questionIndex)
      ? (questions.getCorrectAnswer(questionIndex) ?? [])
      : undefined,
    respond: (response: Response) => dispatch({ type: 'SetQuestionState', questionIndex, response }),
    takeBack: (identifier: Identifier) =>
      dispatch({ type: 'DeleteResponseIdentifier', questionIndex, identifier }),
  };
}

/** For the piece that holds a whole question. Its document never changes, and nor does its marker. */
export function useMarker(marker: Marker) {
  const { addMarker } = QuestionsContext.use();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first marker stays
  useEffect(() => addMarker(marker), [addMarker]);
}

export function useAnswerOffer(questionIndex: number) {
  const { offerAnswer } = QuestionsContext.use();
  useEffect(() => offerAnswer(questionIndex), [offerAnswer, questionIndex]);
}
