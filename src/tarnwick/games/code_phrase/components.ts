import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import { defineGameState, defineQuestionList, orders } from '../common/activity';
import { openingState } from '../common/opening';
import { TRUST } from './rules';

const cpGameState = defineGameState('cpGameState', {
  ...openingState,
  globalState: orders(
    'setupNextQuestion',
    'actorTransition',
    'adversaryChallenge',
    'phrasePrefix',
    'hearPhrase',
    'writePhrase',
    'correctAnswer',
    'wrongAnswer',
    'exit',
    'showLastScreen',
  ),
  /** Each has a place and a guard of its own; -1 before the first. */
  level: -1,
  trust: TRUST.atFirst,
  /** Before the last answer; null while nothing has been answered in this level. */
  previousTrust: null as number | null,
  driverState: orders('waitForStage'),
  backgroundState: orders('stageEnter', 'exit'),
  characterState: orders('stageEnter', 'showAnswerFeedback', 'exit'),
  panelState: orders('init', 'write', 'exit', 'leave'),
  trustMeterState: orders('show'),
  dialogueState: orders(
    'adversaryChallenge',
    'phrasePrefix',
    'showCorrectAnswerFeedback',
    'showWrongAnswerFeedback',
    'exit',
    'showLastScreen',
  ),
  feedbackState: orders('waitForCorrectFeedbackComplete'),
  vocalState: orders('hearPhrase'),
});

const cpQuestionData = defineQuestionList('cpQuestionData', {
  helpers: {
    getCurrentPhraseText: ({ data, questionIndex }) =>
      (data[questionIndex]?.wordObj.exampleSentence?.text ?? '').trim(),
  },
});

/** Lights up from this much trust on. */
const cpTrustMeterLight = defineComponent({ type: 'cpTrustMeterLight', state: { trustLevel: 0 } });

export const components = [
  cpGameState,
  cpQuestionData,
  cpTrustMeterLight,
  defineTag('cpBackground'),
  defineTag('cpCharacter'),
];

declare global {
  interface Components {
    cpGameState: Instance<typeof cpGameState>;
    cpQuestionData: Instance<typeof cpQuestionData>;
    cpTrustMeterLight: Instance<typeof cpTrustMeterLight>;
    cpBackground: Tag;
    cpCharacter: Tag;
    /** The kinds of the three figures with poses. */
    cpSpy: Tag;
    cpVan: Tag;
    cpAdversary: Tag;
  }
}
