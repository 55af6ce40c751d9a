import { defineComponent, type Instance } from '../declare';
import type { Colour } from '../helpers/colourUtils';
import { logWarning } from '../logger';
import type { AnimationEvent } from '../skeleton';

/** One animation on a track, playing or waiting for its turn. */
export type SpineBit = {
  anim: string;
  trackIndex: number;
  loop: boolean;
  delay: number;
  needsToClearQueue: boolean; // it replaces what plays on the track
  hasBeenAddedToQueue: boolean;
  hasStarted: boolean;
  hasFinished: boolean; // never set for a loop
  numLoopsCompleted: number;
};

type Asked = { anim: string; trackIndex?: number | undefined; loop?: boolean | undefined };

const trackOf = ({ tracks }: { tracks: Record<number, SpineBit[]> }, trackIndex: number) =>
  tracks[trackIndex] ?? [];

const createBit = (asked: Asked, delay: number, needsToClearQueue: boolean): SpineBit => ({
  anim: asked.anim,
  trackIndex: asked.trackIndex ?? 0,
  loop: asked.loop ?? false,
  delay,
  needsToClearQueue,
  hasBeenAddedToQueue: false,
  hasStarted: false,
  hasFinished: false,
  numLoopsCompleted: 0,
});

/** A skeleton: what game logic asks of it, and what its animations report back. */
const spine = defineComponent({
  type: 'spine',
  state: {
    assetKey: '',
    tracks: {} as Record<number, SpineBit[]>,
    tracksIndexesToSkipToEnd: [] as number[],
    mixes: [] as { fromName: string; toName: string; duration: number }[],
    timeScale: 1,
    justTintedSlots: false,
    textureQueue: [] as { slotName: string; assetKey: string }[],
    tintQueue: [] as { slotName: string; tint: Colour }[],
    visibleQueue: [] as { slotName: string; visible: boolean }[],
    skinName: '',
    justUpdatedSkin: false,
    customEventsSinceLastFrame: [] as AnimationEvent[],
    customEventsToNotifyOtherSystems: [] as AnimationEvent[],
  },
  init(state, assetKey: string) {
    state.assetKey = assetKey;
  },
  helpers: {
    setAnimation(state, asked: Asked) {
      state.tracks[asked.trackIndex ?? 0] = [createBit(asked, 0, true)];
    },
    /** Plays after the one before it; a `delay` above 0 counts in seconds from the start of that one. */
    addAnimation(state, asked: Asked & { delay?: number | undefined }) {
      const { anim, trackIndex = 0, delay = 0 } = asked;
      const track = state.tracks[trackIndex];
      if (track) track.push(createBit(asked, delay, false));
      else logWarning('Tried to add', anim, 'to queue but it has not been set. trackIndex:', trackIndex);
    },
    setMix(state, mix: { fromName: string; toName: string; duration: number }) {
      state.mixes.push(mix);
    },
    changeTexture(state, change: { slotName: string; assetKey: string }) {
      state.textureQueue.push(change);
    },
    changeTint(state, change: { slotName: string; tint: Colour }) {
      state.tintQueue.push(change);
    },
    changeVisible(state, change: { slotName: string; visible: boolean }) {
      state.visibleQueue.push(change);
    },
    setTimeScale(state, timeScale: number) {
      if (timeScale >= 0) state.timeScale = timeScale;
      else logWarning('timeScale must be positive.');
    },
    setSkin(state, name: string) {
      state.skinName = name;
      state.justUpdatedSkin = true;
    },
    skipTrackToEnd(state, trackIndex = 0) {
      state.tracksIndexesToSkipToEnd.push(trackIndex);
    },
    haveAllSpineBitsInTrackFinished: (state, trackIndex = 0) =>
      trackOf(state, trackIndex).every(({ hasStarted, hasFinished }) => hasStarted && hasFinished),
    getSpineBitQueueForTrack: (state, trackIndex = 0) => trackOf(state, trackIndex),
    getAnimNamesForTrack: (state, trackIndex = 0) => trackOf(state, trackIndex).map(({ anim }) => anim),
    getNumAnimsForTrack: (state, trackIndex = 0) => state.tracks[trackIndex]?.length ?? 0,
    hasEventHappened: (state, eventName: string) =>
      state.customEventsToNotifyOtherSystems.some(({ name }) => name === eventName),
    simulateEvent(state, { eventName }: { eventName: string }) {
      const event = { name: eventName, intValue: 0, floatValue: 0, stringValue: '' };
      state.customEventsToNotifyOtherSystems.push(event);
    },
  },
});
export default spine;

declare global {
  interface Components {
    spine: Instance<typeof spine>;
  }
}
