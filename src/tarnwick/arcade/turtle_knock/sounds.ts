import type { turtle_knock } from '#art';
import { createCoreExtendedFactory } from '../../common/effects';
import { SLEEP } from '../../common/orders';
import { SILENT_AUDIO_JUMPSTART } from '../../core/assets/coreAssets';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SFX_VOLUME } from './constants';

type Sound = keyof typeof turtle_knock.sounds;
const SFX_BG_TAG = 'sfxBGTag';
const SFX_END_TAG = 'sfxEndTag';
const SFX_LEVEL_COMPLETE_DELAY = 1.5; // seconds

/** Three melodies that drift against each other, each after a pause of its own. */
const TRACKS: readonly { id: string; assetKey: Sound; maxDelay: number }[] = [
  { id: 'bgTrack1', assetKey: 'sfxBG01Loop', maxDelay: 10 },
  { id: 'bgTrack2', assetKey: 'sfxBG02Loop', maxDelay: 8 },
  { id: 'bgTrack3', assetKey: 'sfxBG03Loop', maxDelay: 8 },
];

/** The music of a round, and the tune when it is won. */
export const soundEffects = ({ engine }: Context) => {
  const { createSoundBitRandomiser } = createCoreExtendedFactory({ engine });

  return defineSystem({
    id: 'soundEffects',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'soundBitRandomisers', components: ['soundBitRandomiser'] }],
    system({ game, soundEffect, soundBitRandomisers }) {
      const order = game.state.soundEffectState;
      game.state.soundEffectState = SLEEP;
      if (order === SLEEP) return;
      if (order === 'init') return soundEffect.add({ assetKey: SILENT_AUDIO_JUMPSTART });
      if (order === 'setupRound') {
        soundEffect.deleteAllSoundsWithTag(SFX_END_TAG);
        for (const { id, assetKey, maxDelay } of soundBitRandomisers.length > 0 ? [] : TRACKS) {
          const soundsAr = [{ assetKey, volume: 1 }];
          createSoundBitRandomiser({ id, soundsAr, minDelay: 0, maxDelay, tag: SFX_BG_TAG });
          engine.entityApi.addComponent(id, 'arcadeGame');
        }
        return;
      }
      engine.entityApi.destroyAllEntitiesInList(soundBitRandomisers);
      soundEffect.deleteAllSoundsWithTag(SFX_BG_TAG);
      if (order === 'levelComplete')
        soundEffect.add({
          assetKey: 'sfxLevelComplete' satisfies Sound,
          volume: SFX_VOLUME,
          delay: SFX_LEVEL_COMPLETE_DELAY,
          tag: SFX_END_TAG,
        });
    },
  });
};
