import { defineSystem } from '../../core/declare';
import { CHEST_OPEN, CHEST_OPEN_EMPTY, chestArtOf, TILE_APPEAR } from '../chestAssets';
import {
  ANIM_OPEN,
  ANIM_OPEN_EMPTY,
  DELAY_FROM_CHEST_OPEN_ANIM_TO_START_OF_SFX as START,
} from '../chestTypes';

/** Seconds after the lid begins to move. */
const TILES = 0.8;
const TREASURE = 1.2;
const TREASURE_VOLUME = 0.3;

export const create = () =>
  defineSystem({
    id: 'chestSoundEffects',
    singleton: [{ name: 'soundEffect', component: 'soundEffect' }],
    entities: [{ name: 'chests', components: ['chest', 'animatedChest'] }],
    system({ chests, soundEffect }) {
      for (const { chest, animatedChest } of chests) {
        const { updated, nextAnim } = animatedChest.state;
        if (!updated) continue;
        if (nextAnim === ANIM_OPEN) {
          const { openSound } = chestArtOf(chest.state.type);
          soundEffect.add({ assetKey: CHEST_OPEN, delay: START });
          soundEffect.add({ assetKey: openSound, delay: START + TREASURE, volume: TREASURE_VOLUME });
          soundEffect.add({ assetKey: TILE_APPEAR, delay: START + TILES });
        } else if (nextAnim === ANIM_OPEN_EMPTY)
          soundEffect.add({ assetKey: CHEST_OPEN_EMPTY, delay: START });
      }
    },
  });
