export { ShowAnswerWrapper } from './ShowAnswerWrapper';
export { ShuffleChildren } from './ShuffleChildren';
