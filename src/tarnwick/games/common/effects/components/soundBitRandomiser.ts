import { defineComponent, type Instance } from '../../../../core/declare';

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
export default soundBitRandomiser;

declare global {
  interface Components {
    soundBitRandomiser: Instance<typeof soundBitRandomiser>;
  }
}
