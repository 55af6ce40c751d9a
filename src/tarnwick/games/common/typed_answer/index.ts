export { createCorrectFeedback, createWrongFeedback } from './feedback';
export { DEFAULT_TAGS as typedAnswerTags } from './typedAnswerStyles';
export { createUserInput } from './userInput';
export { createWordField } from './wordField';
