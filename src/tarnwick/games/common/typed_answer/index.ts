export { createCorrectFeedback, createWrongFeedback } from './feedback';
export { isSpeltRight } from './marking';
export { DEFAULT_TAGS as typedAnswerTags } from './typedAnswerStyles';
export { createUserInput } from './userInput';
export { createWordField } from './wordField';
