import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import { defineGameState, defineQuestionList, orders } from '../common/activity';
import { letterState } from '../common/letter_slots';
import { openingState } from '../common/opening';
import type { Shot } from './ships';

const wbGameState = defineGameState('wbGameState', {
  ...openingState,
  ...letterState,
  globalState: orders(
    'showIntroSequence',
    'skipIntroSequence',
    'setupNextTarget',
    'skipTargetSpotted',
    'targetSpotted',
    'setupNextQuestion',
    'correctAnswer',
    'wrongAnswer',
    'skipFiring',
    'showResult',
    'exit',
  ),
  sceneState: orders('init'),
  battleState: orders(
    'showIntroSequence',
    'skipIntroSequence',
    'setupNextTarget',
    'skipTargetSpotted',
    'fire',
    'skipFiring',
  ),
  vocalState: orders('hearWord', 'hearWordAndSentence'),
  /** Ships look different, one after another. */
  ship: 0,
  /** The crocodiles fire now and then. */
  isUnderFire: false,
  /** The student does not want to watch: whatever belongs to it is silent. */
  isSkipping: false,
  knowsHowToPlay: false,
});

const wbQuestionData = defineQuestionList('wbQuestionData', {
  helpers: {
    /** From 0 to 1: letters in their right places. */
    getShareOfRightLetters(state) {
      const { wordObj, enteredAnswer } = state.data[state.questionIndex] ?? {};
      const [word, answer] = [wordObj?.name ?? '', enteredAnswer ?? ''].map((text) => [
        ...text.trim().toLowerCase(),
      ]) as [string[], string[]];
      return answer.filter((letter, i) => letter === word[i]).length / Math.max(1, word.length);
    },
  },
});

/** On its way to the crocodiles' ship, or into the water. */
const wbShot = defineComponent({ type: 'wbShot', state: { damage: null as Shot['damage'] } });

/** Particles. */
const wbEffect = defineTag('wbEffect');

export const components = [wbGameState, wbQuestionData, wbShot, wbEffect];

declare global {
  interface Components {
    wbGameState: Instance<typeof wbGameState>;
    wbQuestionData: Instance<typeof wbQuestionData>;
    wbShot: Instance<typeof wbShot>;
    wbEffect: Tag;
  }
}
