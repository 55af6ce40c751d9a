import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { blendColours, toHashHex } from '../../../core/helpers/colourUtils';
import { createUIFactory, UPDATE_PROGRESS_BAR, UPDATE_PROGRESS_COLOUR } from '../../../ui';

const WIDTH = 150;
const HEIGHT = 40;

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'health_bar',
    // Views without the widget kit register the characters too.
    singleton: [{ name: 'uiState', component: 'uiState', optional: true }],
    entities: [{ name: 'bars', components: ['healthBar', 'position', 'layer'] }],
    system({ uiState, bars }) {
      for (const { id, healthBar, position, layer } of bars) {
        const { state } = healthBar;
        const colour = () => toHashHex(blendColours(state.coloursAr, state.percent));
        if (!state.initialised) {
          state.initialised = true;
          state.progressBarTag = `healthBar_${id}`;
          createUIFactory({ engine }).createProgressBar(state.progressBarTag, {
            style: {
              width: WIDTH,
              height: HEIGHT,
              bgColour: 'grey',
              addEndCaps: true,
              progress: state.percent,
              progressColour: colour(),
              x: position.state.x,
              y: position.state.y,
              layer: layer.state.layer + 1,
            },
          });
        }
        if (!state.updated || !state.progressBarTag) continue;
        state.updated = false;
        uiState?.notify(state.progressBarTag, UPDATE_PROGRESS_BAR, state.percent);
        uiState?.notify(state.progressBarTag, UPDATE_PROGRESS_COLOUR, colour());
      }
    },
  });
