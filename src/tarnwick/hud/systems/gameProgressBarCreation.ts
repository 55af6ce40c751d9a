import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createUIFactory } from '../../ui';
import { PROGRESS_BAR, PROGRESS_STYLE } from '../gameToolbarStyles';

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'game_progress_bar_creation',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [{ name: 'bars', components: ['gameProgressBar'] }],
    system({ bars, camera }) {
      for (const { gameProgressBar } of bars) {
        if (gameProgressBar.state.initialised) continue;
        gameProgressBar.state.initialised = true;
        const style = { ...PROGRESS_STYLE, width: camera.state.virtualWidth };
        createUIFactory({ engine }).createProgressBar(PROGRESS_BAR, { style });
      }
    },
  });
