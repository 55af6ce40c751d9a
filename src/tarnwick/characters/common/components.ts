import { defineComponent, type Instance } from '../../core/declare';
import * as poses from './characterPoses';
import { pauseHelpers, pauseState } from './randomPause';

/** The student's side of a contest. */
const ally = defineComponent({
  type: 'ally',
  state: {},
});

export const BLINK_PAUSES = { min: 2, max: 4 };

const blink = defineComponent({
  type: 'blink',
  state: { ...pauseState(BLINK_PAUSES), needsToBlink: false },
  helpers: pauseHelpers,
});

type State = { pendingPose: string | null; requiredDelay: number; completedDelay: number };

/** The delay counts in seconds; a new request replaces a pending one. */
function setPendingPose(state: State, pose: string, delay = 0) {
  state.pendingPose = pose;
  state.requiredDelay = delay;
  state.completedDelay = 0;
}
const play = (pose: string) => (state: State, delay?: number) => setPendingPose(state, pose, delay);

/** The pose of a character. Its kind sets `initialised` once the skeleton is there, plays the pose in the frame
 * in which `updated` is set, and clears that flag last. */
const character = defineComponent({
  type: 'character',
  state: {
    initialised: false,
    updated: true,
    pose: poses.IDLE as string,
    pendingPose: null as string | null,
    requiredDelay: 0,
    completedDelay: 0,
  },
  helpers: {
    setPendingPose,
    playEnter: play(poses.ENTER),
    playExit: play(poses.EXIT),
    playIdle: play(poses.IDLE),
    playLoiter: play(poses.LOITER),
    playCelebration: play(poses.CELEBRATION),
    playWonPoint: play(poses.WON_POINT),
    playLostPoint: play(poses.LOST_POINT),
    playWonGame: play(poses.WON_GAME),
    playTiedGame: play(poses.TIED_GAME),
    playLostGame: play(poses.LOST_GAME),
  },
});

/** The other side of a contest. */
const enemy = defineComponent({
  type: 'enemy',
  state: {},
});

const healthBar = defineComponent({
  type: 'healthBar',
  state: {
    initialised: false,
    updated: false,
    progressBarTag: null as string | null,
    percent: 100,
    coloursAr: ['darkred', 'red', 'yellow', 'green'],
  },
  helpers: {
    setPercent(state, percent: number) {
      state.percent = percent;
      state.updated = true;
    },
    incrementPercent(state, by: number) {
      state.percent += by;
      state.updated = true;
    },
    decrementPercent(state, by: number) {
      state.percent -= by;
      state.updated = true;
    },
  },
});

export const LOITER_PAUSES = { min: 60, max: 120 };

/** After a quiet spell the character does something of its own accord. */
const loiter = defineComponent({
  type: 'loiter',
  state: pauseState(LOITER_PAUSES),
  helpers: pauseHelpers,
});

export const characterComponents = [character, ally, enemy, healthBar, loiter, blink];

declare global {
  interface Components {
    ally: Instance<typeof ally>;
    blink: Instance<typeof blink>;
    character: Instance<typeof character>;
    enemy: Instance<typeof enemy>;
    healthBar: Instance<typeof healthBar>;
    loiter: Instance<typeof loiter>;
  }
}
