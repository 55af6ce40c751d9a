import { defineComponent, type Instance } from '../declare';

const vocalBitOf = (assetKey: string, instanceName: string, vocalGroup?: string) => ({
  assetKey,
  instanceName,
  vocalGroup,
  hasBeenRequested: false,
  hasLoaded: false,
  hasErrored: false,
  hasStarted: false,
  hasFinished: false,
  pausedByPauseMenu: false,
  justUpdatedByPauseMenu: false,
  wasPlayingBeforePauseMenu: false,
});
export type VocalBit = ReturnType<typeof vocalBitOf>;

/** Speech as a playlist: each vocal starts when the one before it has ended. */
const vocalSound = defineComponent({
  type: 'vocalSound',
  state: {
    vocalBits: [] as VocalBit[],
    instanceCount: 0,
    hasPlaylistStarted: false,
    hasPlaylistFinished: false,
    needsToClearPlaylist: false,
  },
  helpers: {
    /** A group tells a view what its waiting vocals are for. */
    add(state, assetKey: string, vocalGroup?: string) {
      state.vocalBits.push(vocalBitOf(assetKey, `vocalBit_${state.instanceCount++}`, vocalGroup));
      state.hasPlaylistFinished = false;
    },
    /** Cuts the speech short: what plays falls silent in the next frame. */
    clearPlaylist(state) {
      state.vocalBits = [];
      state.instanceCount = 0;
      state.hasPlaylistStarted = false;
      state.hasPlaylistFinished = false;
      state.needsToClearPlaylist = true;
    },
    isPlaying: (state) => state.hasPlaylistStarted && !state.hasPlaylistFinished,
    getPlaylistAssetKeys: (state) => state.vocalBits.map(({ assetKey }) => assetKey),

    pauseFromPauseMenu(state) {
      for (const bit of state.vocalBits)
        Object.assign(bit, { pausedByPauseMenu: true, justUpdatedByPauseMenu: true });
    },
    resumeFromPauseMenu(state) {
      for (const bit of state.vocalBits)
        Object.assign(bit, { pausedByPauseMenu: false, justUpdatedByPauseMenu: true });
    },
    clearJustUpdatedByPauseMenu(state) {
      for (const bit of state.vocalBits) bit.justUpdatedByPauseMenu = false;
    },
  },
});
export default vocalSound;

declare global {
  interface Components {
    vocalSound: Instance<typeof vocalSound>;
  }
}
