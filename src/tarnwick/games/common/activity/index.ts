export type { CreateSystem } from './activitySystem';
export { type Activity, defineActivity } from './defineActivity';
export { createDispatch } from './dispatch';
export { createDriver } from './driver';
export type { PreloaderMessages } from './exerciseLoader';
export { defineGameState, SLEEP } from './gameState';
export * from './hostEvents';
export { createIntroPopup, KEY_INTRO } from './introPopup';
export { createListParser } from './listParser';
export { createPrompt } from './prompt';
export {
  currentQuestion,
  defineQuestionList,
  type Question,
  type QuestionListState,
  questionListHelpers,
  questionListState,
} from './questionList';
export { createStepMachine, type Play, type Steps } from './stepMachine';
export { createVocals } from './vocals';
