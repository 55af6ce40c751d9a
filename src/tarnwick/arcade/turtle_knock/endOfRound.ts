import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { SLEEP } from '../../games/common/orders';
import { STEP_SECONDS } from '../../physics';
import { CANNON_X_POS, CANNON_Y_POS } from './constants';
import { createEffects } from './effects';
import { allTurtlesHaveEnteredWater, getDryDynamicPobs } from './pobs/pob';

const END_OF_ROUND_TIMER_DUR = 1; // seconds
const REMAINING_SHOTS_BONUS_TIMER_DUR = 0.3; // seconds
const MAX_NUM_OF_SLEEPING_BODY_CHECKS = 10;
const MIN_LINEAR_VEL = 3; // metres a second along each axis
const MIN_ANGULAR_VEL = 3; // radians a second
const POINTS_REMAINING_SHOTS = 1000;

function isSettled({ tkPob, physics }: EntityView<'tkPob' | 'physics'>) {
  if (!physics.getIsAwake()) return true;
  if (!tkPob.state.hasTouchedAnything) return false; // a ball at the top of its flight is slow, too
  const { x, y } = physics.getBodyLinearVelocityVec();
  return (
    Math.max(Math.abs(x), Math.abs(y)) <= MIN_LINEAR_VEL &&
    Math.abs(physics.getBodyAngularVelocity()) <= MIN_ANGULAR_VEL
  );
}

/**
 * Waits until everything has come to rest, then says whether the round is won, and pays for the shots left. It counts
 * the steps of the physics, so that a slow computer gives the pobs as much time as a quick one.
 */
export const endOfRound = ({ engine }: Pick<Context, 'engine'>) => {
  const effects = createEffects({ engine });

  return defineSystem({
    id: 'levelManager',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
    ],
    entities: [
      { name: 'pobs', components: ['tkPob', 'physics'] },
      { name: 'floatingPoints', components: ['tkPoints'] },
    ],
    state: { timer: 0, checks: 0, isPayingShots: false },
    system({ game, data, pobs, floatingPoints, state }) {
      function end(step: 'levelComplete' | 'levelFailed') {
        game.state.levelState = SLEEP;
        game.setGlobalState(step);
      }
      function payShot() {
        data.deductShot();
        data.addPointsToCurrentScore(POINTS_REMAINING_SHOTS);
        effects.showPoints({ x: CANNON_X_POS, y: CANNON_Y_POS }, POINTS_REMAINING_SHOTS);
      }
      function decide() {
        if (!allTurtlesHaveEnteredWater(pobs)) return end('levelFailed');
        if (!data.thereAreShotsRemaining()) return end('levelComplete');
        payShot();
        state.isPayingShots = true;
      }

      const { levelState } = game.state;
      if (levelState === 'startTimer') {
        Object.assign(state, { timer: 0, checks: 0, isPayingShots: false });
        game.state.levelState = 'updateTimer';
      } else if (levelState === 'waitForBonusPointsComplete' && floatingPoints.length === 0) {
        end('levelComplete');
      }
      if (game.state.levelState !== 'updateTimer') return;

      state.timer += STEP_SECONDS;
      const duration = state.isPayingShots ? REMAINING_SHOTS_BONUS_TIMER_DUR : END_OF_ROUND_TIMER_DUR;
      if (state.timer < duration) return;
      state.timer = 0;
      if (state.isPayingShots) {
        if (data.thereAreShotsRemaining()) payShot();
        else game.state.levelState = 'waitForBonusPointsComplete';
        return;
      }
      state.checks += 1;
      if (state.checks === MAX_NUM_OF_SLEEPING_BODY_CHECKS || getDryDynamicPobs(pobs).every(isSettled))
        decide();
    },
  });
};
