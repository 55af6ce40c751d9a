import { defineSystem } from '../../../core/declare';
import { UNDERWATER_LOOP } from '../assets';

const VOLUME = 0.1;

export const create = () =>
  defineSystem({
    id: 'underwaterSoundEffects',
    entities: [],
    singleton: [
      { name: 'soundEffect', component: 'soundEffect' },
      { name: 'loader', component: 'loader' },
    ],
    system({ soundEffect, loader }) {
      if (loader.state.needsToLaunchView)
        soundEffect.add({ assetKey: UNDERWATER_LOOP, loopForever: true, volume: VOLUME });
    },
  });
