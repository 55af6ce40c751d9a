export { createCorrectFeedback, createWrongFeedback } from './feedback';
export { createInputTextFactory } from './inputTextFactory';
export { hideTypedAnswer, resetTypedAnswer } from './marking';
export { DEFAULT_TAGS as typedAnswerTags } from './typedAnswerStyles';
export { createUserInput } from './userInput';
