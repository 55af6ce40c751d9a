import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import { defineGameState, defineQuestionList, distractorHelpers, orders } from '../common/activity';

const fwmGameState = defineGameState('fwmGameState', {
  globalState: orders(
    'setupNextQuestion',
    'enterBigWord',
    'hearWord',
    'enterSmallWords',
    'dragSmallWords',
    'correctAnswerOnFirstAttempt',
    'correctAnswerOnRepeatAttempt',
    'wrongAnswer',
    'exitSmallWords',
    'exit',
  ),
  backgroundState: orders('init'),
  bigCardState: orders('enter'),
  smallCardState: orders('create', 'dragSmallWords', 'markAnswer', 'exit'),
  characterState: orders(
    'init',
    'openMouth',
    'closeMouth',
    'showCorrectAnswerFeedback',
    'showWrongAnswerFeedback',
  ),
  vocalState: orders('hearWord'),
  /** The card that the Word Monster follows with its eyes; without one it looks at the student. */
  watchedCard: '',
});

const fwmQuestionData = defineQuestionList('fwmQuestionData', { helpers: distractorHelpers });

/** Part of the thought: the place it grows from, and its seconds. */
const fwmBubble = defineComponent({
  type: 'fwmBubble',
  state: { startX: 0, startY: 0, duration: 0, delay: 0 },
});
const fwmBubbleText = defineTag('fwmBubbleText');

const fwmSmallCard = defineComponent({
  type: 'fwmSmallCard',
  state: {
    word: '',
    /** It was fed, and is on its way in. */
    isFed: false,
    /** No more of it in this question. */
    isLocked: false,
    /** It has to come back out. */
    isWrong: false,
  },
});

/** The head: what it does in turn. */
const fwmWordMonster = defineComponent({
  type: 'fwmWordMonster',
  state: {
    move: 'breathe' as
      | 'breathe'
      | 'open'
      | 'close'
      | 'eatRight'
      | 'swallow'
      | 'eatWrong'
      | 'burp'
      | 'fallAsleep'
      | 'snore',
  },
});

/** A pupil or a lid, by where it lies in an eye that looks ahead. */
const fwmEye = defineComponent({
  type: 'fwmEye',
  state: {
    part: 'pupil' as 'pupil' | 'lid',
    restX: 0,
    restY: 0,
    /** To the other eye: 1 is to the right. */
    inwards: 1,
  },
});

export const components = [
  fwmGameState,
  fwmQuestionData,
  fwmBubble,
  fwmBubbleText,
  fwmSmallCard,
  fwmWordMonster,
  fwmEye,
];

declare global {
  interface Components {
    fwmGameState: Instance<typeof fwmGameState>;
    fwmQuestionData: Instance<typeof fwmQuestionData>;
    fwmBubble: Instance<typeof fwmBubble>;
    fwmBubbleText: Tag;
    fwmSmallCard: Instance<typeof fwmSmallCard>;
    fwmWordMonster: Instance<typeof fwmWordMonster>;
    fwmEye: Instance<typeof fwmEye>;
  }
}
