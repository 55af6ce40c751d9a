import { NON_CRITICAL_FILE_PLACEHOLDER, VOCAL_ON_ITS_WAY } from '../assets/assetDescriptors';
import type { VocalBit } from '../components/vocalSound';
import { defineSystem } from '../declare';
import { createSound, followEnginePause, noteEnginePause, type Sound } from './sound';

/** Speaks the playlist of the `vocalSound` singleton, one vocal after the other. */
export const create = () => {
  /** The vocal at the head of the playlist; the others have none yet. */
  let sound: Sound | undefined;

  function silence() {
    sound?.free();
    sound = undefined;
  }

  /** A vocal that cannot be heard counts as ended too, so that speech and whoever waits for it go on. */
  function end(bit: VocalBit, { state }: Components['vocalSound']) {
    silence();
    bit.hasFinished = true;
    state.vocalBits = state.vocalBits.filter((other) => other !== bit);
    if (state.vocalBits.length > 0) return;
    state.hasPlaylistStarted = false;
    state.hasPlaylistFinished = true;
  }

  function request(bit: VocalBit, vocals: Record<string, string>, vocalSound: Components['vocalSound']) {
    const { assetKey } = bit;
    if (assetKey === undefined) throw new Error('Tried to play vocalBit with undefined assetKey');
    const source = vocals[assetKey];
    if (source === VOCAL_ON_ITS_WAY) return;
    bit.hasBeenRequested = true;
    if (!source) throw new Error(`Assets singleton does not have vocal with assetKey '${assetKey}'`);
    const fail = () => {
      bit.hasErrored = true;
      end(bit, vocalSound);
    };
    if (source === NON_CRITICAL_FILE_PLACEHOLDER) return fail();
    sound = createSound(source, 1, {
      onLoad() {
        bit.hasLoaded = true;
      },
      onStart() {
        bit.hasStarted = true;
        vocalSound.state.hasPlaylistStarted = true;
      },
      onEnd: () => end(bit, vocalSound),
      onFail: fail,
    });
  }

  return defineSystem({
    id: 'vocal_sound',
    entities: [],
    singleton: [
      { name: 'assets', component: 'assets' },
      { name: 'vocalSound', component: 'vocalSound' },
    ],
    state: { wasPaused: false },
    system({ state, isPaused, assets, vocalSound }) {
      noteEnginePause(vocalSound, state, isPaused);
      if (vocalSound.state.needsToClearPlaylist) {
        silence();
        vocalSound.state.needsToClearPlaylist = false;
      }
      const bit = vocalSound.state.vocalBits[0];
      if (!bit) return;
      followEnginePause(bit, sound);
      if (bit.pausedByPauseMenu) return;
      if (!bit.hasBeenRequested) request(bit, assets.state.vocal, vocalSound);
      else if (bit.hasLoaded) {
        bit.hasLoaded = false;
        sound?.play();
      }
    },
    destroy: silence,
  });
};
