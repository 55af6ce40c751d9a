import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { keyCodes } from '../../ui';
import { createFallingPieces } from '../feedback/fallingPieces';
import { play } from '../feedback/play';
import { HIDDEN_KEYS_SOUND } from '../resultsAssets';

const HIDDEN_KEY_SEQUENCE = [
  keyCodes.KEY_Q,
  keyCodes.KEY_W,
  keyCodes.KEY_E,
  keyCodes.KEY_R,
  keyCodes.KEY_T,
  keyCodes.KEY_Y,
  keyCodes.KEY_U,
  keyCodes.KEY_I,
  keyCodes.KEY_O,
  keyCodes.KEY_P,
];

/** A surprise for whoever runs a finger along the top row of letters. */
export const hiddenKeys = (context: Context) => {
  const pieces = createFallingPieces(context);
  return defineSystem({
    id: 'resp_hidden_keys',
    entities: [],
    singleton: [
      { name: 'game', component: 'respGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    state: {
      keyCodes: [] as number[],
      keyCodesUpdated: false,
      wasHiddenKeySequenceEntered: false,
      listener: null as ((event: KeyboardEvent) => void) | null,
    },
    system({ game, camera, soundEffect, state }) {
      if (game.state.hiddenKeysState === 'init') {
        state.listener = ({ keyCode }) => {
          state.keyCodes = [...state.keyCodes, keyCode].slice(-HIDDEN_KEY_SEQUENCE.length);
          state.keyCodesUpdated = true;
        };
        document.addEventListener('keydown', state.listener);
        game.state.hiddenKeysState = 'waitForButtonClicks';
      }
      state.wasHiddenKeySequenceEntered =
        state.keyCodesUpdated && HIDDEN_KEY_SEQUENCE.every((code, i) => code === state.keyCodes[i]);
      state.keyCodesUpdated = false;
      if (!state.wasHiddenKeySequenceEntered) return;
      pieces.burstPlanets({ camera, soundEffect });
      play(soundEffect, { assetKey: HIDDEN_KEYS_SOUND, volume: 0.5 });
    },
    destroy({ state }) {
      if (state.listener) document.removeEventListener('keydown', state.listener);
    },
  });
};
