import type { Components } from '../document';
import { AudioQuestionContainer, QuestionVisible } from './pieces';

export { ActivityContext } from './ActivityContext';
export { answerBoxStyle } from './answerBoxStyle';
export {
  AudioQuestionContainer,
  ExitButton,
  MarkCallbackContainer,
  MultiChoiceOption,
  MultiChoiceQuestion,
  QuestionMarkClass,
  QuestionVisible,
} from './pieces';
export { QuestionByQuestion } from './QuestionByQuestion';

/** What the documents of these layouts have in common. */
export const oneByOneComponents: Components = {
  SkilfulQuestionVisible: QuestionVisible,
  PieceOfCakeQuestionVisible: QuestionVisible,
  AudioQuestionContainer,
};
