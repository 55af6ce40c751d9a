import { SILENT_AUDIO_JUMPSTART } from '../assets/coreAssets';
import { defineSystem } from '../declare';

/** Plays silence as soon as there is some, so that the browser's audio runs before the first real sound. */
export const create = () =>
  defineSystem({
    id: 'audio_autoplay_jumpstart',
    entities: [],
    singleton: [
      { name: 'loader', component: 'loader' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    state: { initialised: false },
    system({ state, loader, soundEffect }) {
      if (state.initialised || !loader.state.preloaderAssetsLoaded) return;
      soundEffect.add({ assetKey: SILENT_AUDIO_JUMPSTART, volume: 0 });
      state.initialised = true;
    },
  });
