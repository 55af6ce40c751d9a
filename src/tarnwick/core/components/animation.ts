import { defineComponent, type Instance } from '../declare';
import { DIRECTION_FORWARD, PLAYBACK_LOOPING, type Playback, SPEED_15_FPS } from './animationConstants';

export type AnimationRecord = {
  /** Texture keys; those of the animation before it where none are given. */
  frames?: readonly string[];
  start?: number;
  end?: number;
  /** Frames in a sixtieth of a second. */
  speed?: number;
  playback?: Playback;
  direction?: number;
};

/** Swaps the texture of a sprite through a list of frames. It stands still until `play` is called. */
const animation = defineComponent({
  type: 'animation',
  state: {
    frames: [] as readonly string[],
    start: 0,
    end: 0,
    speed: SPEED_15_FPS,
    playback: PLAYBACK_LOOPING as Playback,
    direction: DIRECTION_FORWARD, // 0 once a one-shot animation has ended
    currentFrame: 0,
    accumulation: 0, // towards the next frame
    queue: [] as AnimationRecord[],
    paused: true,
    finished: true,
    pausedByPauseMenu: false,
  },
  init(state, frames: readonly string[]) {
    state.frames = frames;
  },
  helpers: {
    play(state, record: AnimationRecord = {}) {
      setUp(state, record);
      state.queue = [];
    },
    next(state) {
      setUp(state, state.queue.shift() ?? {});
    },
    addToQueue(state, record: AnimationRecord) {
      state.queue.push(record);
    },
    hasAnimationInQueue: (state) => state.queue.length > 0,
    pause(state) {
      state.paused = true;
    },
    resume(state) {
      state.paused = false;
    },
    pauseFromPauseMenu(state) {
      state.pausedByPauseMenu = true;
    },
    resumeFromPauseMenu(state) {
      state.pausedByPauseMenu = false;
    },
  },
});
export default animation;

type Playing = Required<AnimationRecord> & {
  currentFrame: number;
  accumulation: number;
  paused: boolean;
  finished: boolean;
};

function setUp(state: Playing, record: AnimationRecord) {
  state.frames = record.frames ?? state.frames;
  state.start = record.start ?? 0;
  state.end = record.end ?? state.frames.length - 1;
  state.speed = record.speed || state.speed || SPEED_15_FPS;
  state.playback = record.playback ?? PLAYBACK_LOOPING;
  state.direction = record.direction ?? DIRECTION_FORWARD;
  state.currentFrame = state.start;
  state.accumulation = 0;
  state.paused = false;
  state.finished = false;
}

declare global {
  interface Components {
    animation: Instance<typeof animation>;
  }
}
