export { type ExerciseEvents, ExerciseEventsContext } from './exerciseEvents';
export { type ExerciseState, findMark, initialState, type Mode } from './exerciseState';
export { ExerciseStoreProvider, useExerciseStore } from './exerciseStore';
export {
  isAnswered,
  isChosen,
  isRight,
  type MarkType,
  markOfChoice,
  markOfField,
  markOfOption,
  type Step,
} from './marking';
export { type Questions, QuestionsContext, useAnswerOffer, useMarker, useQuestion } from './questions';
export * from './responses';
export { readState, writeState } from './stateSerialization';
export { useMarking } from './useMarking';
export { useShownAnswers } from './useShownAnswers';
export { useSubmit } from './useSubmit';
export { useSubmitAll } from './useSubmitAll';
