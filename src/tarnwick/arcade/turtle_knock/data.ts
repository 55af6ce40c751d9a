import { defineComponent, type Instance } from '../../core/declare';
import type { Level } from './pobs/pobTypes';

const initialState = {
  worlds: [] as readonly (readonly Level[])[],
  /** Both count from 1. */
  currentWorldNum: 1,
  currentLevelNum: 1,

  remainingShots: 0,
  remainingShotsUpdated: true,
  currentScore: 0,
  currentScoreUpdated: true,
  /** Of the last level completed, 0 to 3. */
  starRating: 0,
  /** From the start of a round until it is won or lost: the cannon fires. */
  gameIsActive: false,
};
type State = typeof initialState;

const getCurrentLevelObj = ({ worlds, currentWorldNum, currentLevelNum }: State) => {
  const level = worlds[currentWorldNum - 1]?.[currentLevelNum - 1];
  if (!level) throw new Error(`There is no level ${currentLevelNum} in world ${currentWorldNum}`);
  return level;
};

function rate({ currentScore }: State, { twoStar, threeStar }: Level) {
  if (!(currentScore > 0)) return 0;
  if (currentScore < twoStar) return 1;
  return currentScore < threeStar ? 2 : 3;
}

/** Singleton: where the play stands, its shots, points and stars. */
export const tkData = defineComponent({
  type: 'tkData',
  state: initialState,
  init(state, worlds: readonly (readonly Level[])[]) {
    state.worlds = worlds;
  },
  helpers: {
    getCurrentLevelObj,
    /** Every play begins in the first level. */
    resetData(state) {
      state.currentWorldNum = 1;
      state.currentLevelNum = 1;
    },
    /** Every attempt at a level has all its shots, and no points. */
    resetValues(state) {
      state.remainingShots = getCurrentLevelObj(state).numShots;
      state.currentScore = 0;
      state.starRating = 0;
      state.remainingShotsUpdated = true;
      state.currentScoreUpdated = true;
    },
    thereAreShotsRemaining: ({ remainingShots }) => remainingShots > 0,
    deductShot(state) {
      state.remainingShots -= 1;
      state.remainingShotsUpdated = true;
    },
    addPointsToCurrentScore(state, points: number) {
      if (!(points >= 0)) throw new Error('pointsToAdd must be positive');
      state.currentScore += points;
      state.currentScoreUpdated = true;
    },
    setStarRatingForCurrentLevel(state) {
      state.starRating = rate(state, getCurrentLevelObj(state));
    },
    starIndexIsFilled: ({ starRating }, index: number) => starRating > index,

    /** Goes on to the next level, also into the next world; false after the very last one. */
    nextLevel(state) {
      if (state.currentLevelNum < (state.worlds[state.currentWorldNum - 1]?.length ?? 0)) {
        state.currentLevelNum += 1;
        return true;
      }
      if (state.currentWorldNum === state.worlds.length) return false;
      state.currentWorldNum += 1;
      state.currentLevelNum = 1;
      return true;
    },
  },
});

declare global {
  interface Components {
    tkData: Instance<typeof tkData>;
  }
}
