import { defineComponent, type Instance } from '../../../core/declare';
import * as poses from '../characterPoses';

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
export default character;

declare global {
  interface Components {
    character: Instance<typeof character>;
  }
}
