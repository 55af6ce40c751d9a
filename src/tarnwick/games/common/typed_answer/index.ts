export { createCorrectFeedback, createWrongFeedback } from './feedback';
export { createInputTextFactory } from './inputTextFactory';
export { isSpeltRight, resetTypedAnswer, showMark } from './marking';
export { DEFAULT_TAGS as typedAnswerTags } from './typedAnswerStyles';
