import { CORRECT_AR, WRONG_01 } from '../../common/commonGameAssets';
import { defineSystem } from '../../core/declare';

const VOLUME = 0.5;

export const create = () =>
  defineSystem({
    id: 'hotStreakSoundEffects',
    entities: [],
    singleton: [
      { name: 'hotStreakCounter', component: 'hotStreakCounter', optional: true },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    system({ hotStreakCounter, soundEffect }) {
      if (!hotStreakCounter?.state.updated) return;
      hotStreakCounter.state.updated = false;
      const { numCorrectInARow } = hotStreakCounter.state;
      const chime = CORRECT_AR[Math.min(numCorrectInARow, CORRECT_AR.length) - 1];
      soundEffect.add({ assetKey: chime ?? WRONG_01, volume: VOLUME });
    },
  });
