import { SLEEP } from '../../common/orders';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { STEP_SECONDS } from '../../physics';
import { CANNON_X_POS, CANNON_Y_POS } from './constants';
import { createEffects } from './effects';
import { allTurtlesHaveEnteredWater, getDryDynamicPobs } from './pobs/pob';

const END_OF_ROUND_TIMER_DUR = 1; // seconds
const REMAINING_SHOTS_BONUS_TIMER_DUR = 0.3; // seconds
const MAX_NUM_OF_SLEEPING_BODY_CHECKS = 10;
/** Metres a second along each axis, and radians a second. */
type Speeds = { linear: number; angular: number };
/** So slow may things be when the round is won. */
const SETTLED: Speeds = { linear: 3, angular: 3 };
/** And so slow before it is lost: a turtle that tips over may yet fall in. */
const AT_REST: Speeds = { linear: 0.15, angular: 0.5 };
const POINTS_REMAINING_SHOTS = 1000;

function isSettled({ tkPob, physics }: EntityView<'tkPob' | 'physics'>, { linear, angular }: Speeds) {
  if (!physics.getIsAwake()) return true;
  if (!tkPob.state.hasTouchedAnything) return false; // a ball at the top of its flight is slow, too
  const { x, y } = physics.getBodyLinearVelocityVec();
  return (
    Math.max(Math.abs(x), Math.abs(y)) <= linear && Math.abs(physics.getBodyAngularVelocity()) <= angular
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
      const speeds = allTurtlesHaveEnteredWater(pobs) ? SETTLED : AT_REST;
      const areSettled = getDryDynamicPobs(pobs).every((pob) => isSettled(pob, speeds));
      if (areSettled || state.checks === MAX_NUM_OF_SLEEPING_BODY_CHECKS) decide();
    },
  });
};
