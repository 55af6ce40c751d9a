import { defineComponent, type Instance } from '../../core/declare';
import { HEXLARK_GRAVITY_ACCEL } from '../../core/helpers/gravityConstants';
import type { Point } from '../pointHelpers';

/** Marks what a shake of the scene moves together. */
const cameraShake = defineComponent({
  type: 'cameraShake',
  state: {},
});

/** A mark for whoever looks for an entity while developing; no system reads it. */
const debugTrace = defineComponent({
  type: 'debugTrace',
  state: {},
});

/** Keeps a distance from an edge of the stage; null or 0 leaves that side free. */
const dock = defineComponent({
  type: 'dock',
  state: {
    fromLeft: null as number | null,
    fromRight: null as number | null,
    fromTop: null as number | null,
    fromBottom: null as number | null,
  },
});

const NUM_FRAMES_TO_CACHE = 6;
const NUM_FRAMES_TO_IGNORE = 2;

/** Remembers how a dragged entity moved, so that letting go flings it. */
const momentum = defineComponent({
  type: 'momentum',
  state: {
    enabled: true,
    /** The latest positions, oldest first. */
    rollingSpeedAr: [] as Point[],
    numFramesToCache: NUM_FRAMES_TO_CACHE,
    numCachedFramesToIgnore: NUM_FRAMES_TO_IGNORE,
    needsToRelease: false,
    disableAfterThisFrame: false,
  },
  helpers: {
    enable(state) {
      state.enabled = true;
      state.disableAfterThisFrame = false;
    },
    disableImmediately(state) {
      state.enabled = false;
      state.disableAfterThisFrame = false;
    },
    disableAfterThisFrame(state) {
      state.disableAfterThisFrame = true;
    },
    release(state) {
      state.needsToRelease = true;
    },
    clearRollingCache(state) {
      state.rollingSpeedAr = [];
    },
  },
});

/** Added to the fall of the entity once a frame. */
const gravity = defineComponent({
  type: 'gravity',
  state: { yAccel: HEXLARK_GRAVITY_ACCEL },
});

export const DEFAULT_MIN_DELAY = 60;
export const DEFAULT_MAX_DELAY = 120;

/** Delays in seconds. */
export type SoundTrack = {
  soundsAr: readonly { assetKey: string; volume: number }[];
  minDelay?: number;
  maxDelay?: number;
  tag?: string;
};

/** Keeps one ambient track going: a random sound after a random pause, again and again. */
const soundBitRandomiser = defineComponent({
  type: 'soundBitRandomiser',
  state: {
    initialised: false,
    soundsAr: [] as { assetKey: string; volume: number }[],
    minDelay: DEFAULT_MIN_DELAY as number | null,
    maxDelay: DEFAULT_MAX_DELAY as number | null,
    instanceName: null as string | null,
    instanceCount: 0,
    soundBitInstanceName: null as string | null,
    tag: null as string | null,
  },
  init(state, track: SoundTrack & { instanceName: string }) {
    state.instanceName = track.instanceName;
    state.tag = track.tag ?? null;
    state.soundsAr = [...track.soundsAr];
    state.minDelay = track.minDelay ?? null;
    state.maxDelay = track.maxDelay ?? null;
  },
});

/** Keeps a skeleton busy: one random animation of each group, over and over. */
const spineBitRandomiser = defineComponent({
  type: 'spineBitRandomiser',
  state: { animGroups: [] as string[][], enabled: false },
  helpers: {
    setAnimGroups(state, groups: string[][]) {
      state.animGroups = groups;
    },
    enable(state) {
      state.enabled = true;
    },
    disable(state) {
      state.enabled = false;
    },
    isEnabled: (state) => state.enabled,
  },
});

const killOnStageExit = defineComponent({
  type: 'killOnStageExit',
  state: {
    killOnTopExit: false,
    killOnLeftExit: true,
    killOnRightExit: true,
    killOnBottomExit: true,
  },
});

const killOnTweenComplete = defineComponent({
  type: 'killOnTweenComplete',
  state: {},
});

const killOnParticleComplete = defineComponent({
  type: 'killOnParticleComplete',
  state: { maxAliveTime: 0, aliveTime: 0 },
  init(state, seconds: number) {
    state.maxAliveTime = seconds;
  },
  helpers: {
    incrementAliveTime(state, seconds: number) {
      state.aliveTime += seconds;
    },
    hasExpired: (state) => state.aliveTime >= state.maxAliveTime,
  },
});

/** What leaves one side comes back at the other; bounds not given are those of the stage. */
const windowLoop = defineComponent({
  type: 'windowLoop',
  state: {
    enabled: true,
    minX: null as number | null,
    maxX: null as number | null,
    minY: null as number | null,
    maxY: null as number | null,
    /** Carry the overshoot through the wrap. */
    needsExactLoop: false,
  },
});

/** A number that the entity shows as its text, so that a tween can count it up. */
const tickerText = defineComponent({
  type: 'tickerText',
  state: {
    value: null as number | string | null,
    prefix: null as string | null,
    suffix: null as string | null,
    needsCommas: false,
  },
});

/** On particles that follow another entity. */
const trail = defineComponent({
  type: 'trail',
  state: { owner: '' },
});

const hyperlink = defineComponent({
  type: 'hyperlink',
  state: { linkURL: null as string | null },
  init(state, linkURL: string) {
    state.linkURL = linkURL;
  },
});

export const effectComponents = [
  cameraShake,
  debugTrace,
  dock,
  momentum,
  gravity,
  soundBitRandomiser,
  spineBitRandomiser,
  killOnStageExit,
  killOnTweenComplete,
  killOnParticleComplete,
  windowLoop,
  tickerText,
  trail,
  hyperlink,
];

declare global {
  interface Components {
    cameraShake: Instance<typeof cameraShake>;
    debugTrace: Instance<typeof debugTrace>;
    dock: Instance<typeof dock>;
    momentum: Instance<typeof momentum>;
    gravity: Instance<typeof gravity>;
    soundBitRandomiser: Instance<typeof soundBitRandomiser>;
    spineBitRandomiser: Instance<typeof spineBitRandomiser>;
    killOnStageExit: Instance<typeof killOnStageExit>;
    killOnTweenComplete: Instance<typeof killOnTweenComplete>;
    killOnParticleComplete: Instance<typeof killOnParticleComplete>;
    windowLoop: Instance<typeof windowLoop>;
    tickerText: Instance<typeof tickerText>;
    trail: Instance<typeof trail>;
    hyperlink: Instance<typeof hyperlink>;
  }
}
