export {
  type CreateSystem,
  gameOf,
  type OwnOrder,
  type Prefix,
  type PrefixWith,
  type QuestionsOf,
  questionsOf,
  type StepOf,
} from './activitySystem';
export { failQuestion, rightChoice } from './answerSteps';
export { boardHelpers, boardSteps, onBoards, splitIntoBoards } from './boards';
export { type Activity, defineActivity } from './defineActivity';
export { BY_NUMBER, createDispatch } from './dispatch';
export { distractorHelpers, distractorsFor, wordsWithDistractors } from './distractors';
export { createDriver } from './driver';
export type { PreloaderMessages } from './exerciseLoader';
export { defineGameState, orders, SLEEP } from './gameState';
export * from './hostEvents';
export { createHudLayout } from './hudLayout';
export { createIntroPopup, INTRO_VOCAL } from './introPopup';
export {
  createListParser,
  shuffledWords,
  wordAndSentenceClips,
  wordClip,
  wordsWithSentence,
} from './listParser';
export { markChoice } from './markChoice';
export { createPrompt } from './prompt';
export {
  currentQuestion,
  defineQuestionList,
  type Question,
  sentenceAudioOf,
} from './questionList';
export { createSpeakerRestart } from './speakerRestart';
export { createSpeakerSwitch } from './speakerSwitch';
export { createStepMachine, type Play, type Steps, settle } from './stepMachine';
export { AS_IN_VOCAL, createVocals, wordAndSentence } from './vocals';
