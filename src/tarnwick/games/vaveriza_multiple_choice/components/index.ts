import smcBackground from './smcBackground';
import smcCloud from './smcCloud';
import smcCorrectAnswer from './smcCorrectAnswer';
import smcExpectedAnswer from './smcExpectedAnswer';
import smcGameState from './smcGameState';
import smcQuestionData from './smcQuestionData';
import smcText from './smcText';
import smcVaveriza from './smcVaveriza';
import smcWrongAnswer from './smcWrongAnswer';

export const components = [
  smcGameState,
  smcQuestionData,
  smcBackground,
  smcCloud,
  smcText,
  smcVaveriza,
  smcCorrectAnswer,
  smcWrongAnswer,
  smcExpectedAnswer,
];
