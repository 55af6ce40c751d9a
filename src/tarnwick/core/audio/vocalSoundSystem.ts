import { NON_CRITICAL_FILE_PLACEHOLDER, VOCAL_ON_ITS_WAY } from '../assets/assetDescriptors';
import type { VocalBit } from '../components/vocalSound';
import { defineSystem } from '../declare';
import { createSound, followEnginePause, noteEnginePause, type Sound } from './sound';

/** Speaks the playlist of the `vocalSound` singleton. Each vocal is there before its turn: words in a row are one sentence. */
export const create = () => {
  /** Those of the vocal at the head of the playlist and of the next one. */
  const sounds = new Map<VocalBit, Sound>();

  function silence() {
    for (const sound of sounds.values()) sound.free();
    sounds.clear();
  }

  function playIfLoaded(bit: VocalBit | undefined) {
    if (!bit?.hasLoaded || bit.pausedByPauseMenu) return;
    bit.hasLoaded = false;
    sounds.get(bit)?.play();
  }

  /** A vocal that cannot be heard counts as ended too, so that speech and whoever waits for it go on. */
  function end(bit: VocalBit, { state }: Components['vocalSound']) {
    sounds.get(bit)?.free();
    sounds.delete(bit);
    bit.hasFinished = true;
    state.vocalBits = state.vocalBits.filter((other) => other !== bit);
    if (state.vocalBits.length > 0) return playIfLoaded(state.vocalBits[0]);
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
    const sound = createSound(source, 1, {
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
    sounds.set(bit, sound);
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
      const [bit, next] = vocalSound.state.vocalBits;
      if (!bit) return;
      followEnginePause(bit, sounds.get(bit));
      if (bit.pausedByPauseMenu) return;
      playIfLoaded(bit);
      for (const each of [bit, next])
        if (each && !each.hasBeenRequested) request(each, assets.state.vocal, vocalSound);
    },
    destroy: silence,
  });
};
