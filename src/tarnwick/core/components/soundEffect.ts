import { defineComponent, type Instance } from '../declare';

export type SoundBitRequest = {
  assetKey: string;
  loopForever?: boolean;
  requiredLoops?: number;
  instanceName?: string;
  volume?: number;
  /** Seconds before the first play. */
  delay?: number;
  /** Pan from -1 to 1. */
  stereo?: number;
  tag?: string | undefined;
};

/** One sound that plays, waits or is to be played: requests go in, the `sound_effect` system acts on them. */
const soundBitOf = (request: Required<Omit<SoundBitRequest, 'tag'>> & Pick<SoundBitRequest, 'tag'>) => ({
  assetKey: request.assetKey,
  instanceName: request.instanceName,
  tag: request.tag,
  loopForever: request.loopForever,
  requiredLoops: request.requiredLoops, // 0 and 1 both mean once
  completedLoops: 0,
  volume: request.volume,
  rate: 1,
  stereo: request.stereo,
  requiredDelay: request.delay,
  completedDelay: 0,
  needsToDelay: request.delay > 0,

  needsToPlay: true,
  needsToPause: false,
  needsToResume: false,
  needsToDelete: false,
  needsToUpdateVolume: false,
  needsToUpdateRate: false,
  needsToUpdateStereo: request.stereo !== 0,
  needsToFade: false,
  fadeOrigVolume: null as number | null,
  fadeDestVolume: null as number | null,
  fadeDuration: null as number | null, // seconds

  hasLoaded: false,
  hasErrored: false,
  hasStarted: false,
  onSoundCompleteHasBeenCalled: false,
  hasCompleted: false,

  pausedByPauseMenu: false,
  justUpdatedByPauseMenu: false,
  wasPlayingBeforePauseMenu: false,
});
export type SoundBit = ReturnType<typeof soundBitOf>;

const check = (isFine: boolean, complaint: string) => {
  if (!isFine) throw new Error(complaint);
};
const checkVolume = (assetKey: string, volume: number) =>
  check(volume >= 0, `Volume must be >= 0. assetKey: '${assetKey}', volume: ${volume}`);
const checkStereo = (assetKey: string, stereo: number) =>
  check(Math.abs(stereo) <= 1, `Stereo must be between -1 and 1. assetKey: '${assetKey}', stereo: ${stereo}`);

type State = {
  areSoundEffectsMuted: boolean;
  soundBits: Record<string, SoundBit>;
  instanceCount: number;
};
const bitsOf = (state: State) => Object.values(state.soundBits);
const tagged = (state: State, tags: string | readonly string[]) => {
  const wanted = [tags].flat();
  return bitsOf(state).filter(({ tag }) => tag !== undefined && wanted.includes(tag));
};

const soundEffect = defineComponent({
  type: 'soundEffect',
  state: { areSoundEffectsMuted: false, soundBits: {}, instanceCount: 0 } as State,
  helpers: {
    /** Plays a sound from the next frame on; `instanceName` is only needed to reach it again. */
    add(state, request: SoundBitRequest) {
      const { assetKey, requiredLoops = 0, volume = 1, delay = 0, stereo = 0 } = request;
      check(assetKey !== undefined, 'Tried to add soundEffect with undefined assetKey');
      check(
        requiredLoops >= 0,
        `RequiredLoops must be >= 0. assetKey: '${assetKey}', requiredLoops: ${requiredLoops}`,
      );
      checkVolume(assetKey, volume);
      check(delay >= 0, `Delay must be >= 0. assetKey: '${assetKey}', delay: ${delay}`);
      checkStereo(assetKey, stereo);
      const instanceName = request.instanceName ?? `soundBit_${state.instanceCount++}`;
      check(
        !(instanceName in state.soundBits),
        `A soundBit already exists with this instanceName: ${instanceName}`,
      );
      state.soundBits[instanceName] = soundBitOf({
        assetKey,
        instanceName,
        tag: request.tag,
        loopForever: request.loopForever ?? false,
        requiredLoops,
        volume,
        delay,
        stereo,
      });
    },
    // Unknown names are ignored: the sound may have ended by itself.
    pause(state, name: string) {
      const bit = state.soundBits[name];
      if (bit) bit.needsToPause = true;
    },
    resume(state, name: string) {
      const bit = state.soundBits[name];
      if (bit) bit.needsToResume = true;
    },
    updateRate(state, name: string, rate: number) {
      const bit = state.soundBits[name];
      if (bit) Object.assign(bit, { rate, needsToUpdateRate: true });
    },
    updateVolume(state, name: string, volume: number) {
      const bit = state.soundBits[name];
      if (!bit) return;
      checkVolume(bit.assetKey, volume);
      Object.assign(bit, { volume, needsToUpdateVolume: true });
    },
    updateStereo(state, name: string, stereo: number) {
      const bit = state.soundBits[name];
      if (!bit) return;
      checkStereo(bit.assetKey, stereo);
      Object.assign(bit, { stereo, needsToUpdateStereo: true });
    },
    fadeVolume(state, name: string, volume: number, seconds: number) {
      const bit = state.soundBits[name];
      if (!bit) return;
      checkVolume(bit.assetKey, volume);
      Object.assign(bit, {
        needsToFade: true,
        fadeOrigVolume: bit.volume,
        fadeDestVolume: volume,
        fadeDuration: seconds,
        volume,
      });
    },
    deleteSound(state, name: string) {
      const bit = state.soundBits[name];
      if (bit) bit.needsToDelete = true;
    },
    deleteAllSounds(state) {
      for (const bit of bitsOf(state)) bit.needsToDelete = true;
    },
    deleteAllSoundsWithTag(state, tags: string | readonly string[]) {
      for (const bit of tagged(state, tags)) bit.needsToDelete = true;
    },
    get: (state, name: string): SoundBit | undefined => state.soundBits[name],
    getSoundBitInstanceNamesWithTag: (state, tag: string) =>
      tagged(state, tag).map(({ instanceName }) => instanceName),
    hasSoundBitWithTag: (state, tag: string) => tagged(state, tag).length > 0,
    hasSoundBitWithAssetKey: (state, key: string) => bitsOf(state).some(({ assetKey }) => assetKey === key),

    pauseFromPauseMenu(state) {
      for (const bit of bitsOf(state))
        Object.assign(bit, { pausedByPauseMenu: true, justUpdatedByPauseMenu: true });
    },
    resumeFromPauseMenu(state) {
      for (const bit of bitsOf(state))
        Object.assign(bit, { pausedByPauseMenu: false, justUpdatedByPauseMenu: true });
    },
    clearJustUpdatedByPauseMenu(state) {
      for (const bit of bitsOf(state)) bit.justUpdatedByPauseMenu = false;
    },
    /** Forgets every bit; sounds that play already are not stopped. */
    resetSoundEffect(state) {
      state.soundBits = {};
      state.instanceCount = 0;
    },
  },
});
export default soundEffect;

declare global {
  interface Components {
    soundEffect: Instance<typeof soundEffect>;
  }
}
