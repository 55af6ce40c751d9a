import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { sound } from './assets';

const SOUP = sound('soupLoop');
const SIMMER = sound('simmerLoop');
const TERRACE = sound('diningAreaLoop');
const VOLUMES = { [SOUP]: 0.5, [SIMMER]: 0.2, [TERRACE]: 0.4 };
const FADE_SECONDS = 0.7; // as long as the way from the kitchen to the terrace

const SWOOSH = { assetKey: sound('bgSwoosh') };
const DING = { assetKey: sound('orderUpDing'), volume: 0.5 };

/** What is heard from each order on, and what sounds once. */
const SCENES = {
  startWordMonsterIntroSounds: { loops: [TERRACE], once: [] },
  panToKitchen: { loops: [SOUP, SIMMER], once: [SWOOSH] },
  panToDiningArea: { loops: [TERRACE], once: [SWOOSH, DING] },
  activityComplete: { loops: [], once: [] },
};

/** Soup and butter in the kitchen, an easy tune on the terrace. */
export const backgroundSounds = () =>
  defineSystem({
    id: 'mc_background_sound_effects',
    entities: [],
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    system({ game: { state }, soundEffect }) {
      const order = state.backgroundSoundEffectsState;
      if (order === SLEEP) return;
      state.backgroundSoundEffectsState = SLEEP;
      if (order === 'init') {
        for (const loop of Object.keys(VOLUMES))
          soundEffect.add({ assetKey: loop, instanceName: loop, loopForever: true, volume: 0 });
        return;
      }
      const { loops, once } = SCENES[order];
      for (const [loop, volume] of Object.entries(VOLUMES))
        soundEffect.fadeVolume(loop, loops.includes(loop as never) ? volume : 0, FADE_SECONDS);
      for (const each of once) soundEffect.add(each);
    },
  });
