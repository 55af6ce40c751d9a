import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { formatWithLocaleCommas } from '../../core/helpers/numberFormatting';
import { HUD_CURRENT_SCORE, HUD_SHOTS } from './controls';

/** Writes shots and points into the strip whenever they change. */
export const hudUpdater = ({ engine }: Context) =>
  defineSystem({
    id: 'tkHudUpdater',
    entities: [],
    singleton: [{ name: 'data', component: 'tkData' }],
    system({ data: { state } }) {
      const write = (id: string, value: number) =>
        engine.entityApi.getComponent(id, 'text').updateText(formatWithLocaleCommas(value));
      if (state.remainingShotsUpdated) write(HUD_SHOTS, state.remainingShots);
      if (state.currentScoreUpdated) write(HUD_CURRENT_SCORE, state.currentScore);
      state.remainingShotsUpdated = false;
      state.currentScoreUpdated = false;
    },
  });
