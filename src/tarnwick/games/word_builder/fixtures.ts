import type { ActivityProps } from '../../student/activityProps';
import { launchActivity } from '../common/activity/fixtures';
import { letterIn, rowOf, spell } from '../common/letter_slots/fixtures';
import cannonBalls from './index';

export async function playCannonBalls(props: ActivityProps, options: { isPausedAlways?: boolean } = {}) {
  const play = await launchActivity(cannonBalls, 'wb', { props, soundSeconds: 0.3, ...options });
  function waitFor(step: string) {
    play.waitUntil(() => play.game.state.userInputState === step);
    play.run(0.1); // until it can be seen
  }
  const waitForWord = () => waitFor('waitForCheckBtnClick');

  return {
    ...play,
    waitForWord,
    waitForResult: () => waitFor('waitForContinueBtnClick'),
    put: (text: string) => spell(play, text),
    row: () => rowOf(play),
    ball: (letter: string) => letterIn(play, letter),
    /** Puts the letters into the row, right or the wrong way round, and checks them. */
    answer(isRight: boolean) {
      waitForWord();
      const word = play.word();
      const answer = isRight ? word : [...word].reverse().join('');
      spell(play, answer);
      play.run(0.1);
      play.tap('checkBtn');
      play.run(0.1);
      return answer;
    },
    /** What the crocodiles sail in. */
    ship: () => play.component('wbOceanTargetSpine', 'spine').state.skinName,
  };
}
