import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { SLEEP } from '../../common';
import { dressTile } from '../dressTile';

const GLOW = { outerStrength: 7, padding: 20 };

/** An activity that can be chosen glows under the pointer. */
function updateGlow(
  tiles: readonly EntityView<'jasActivity' | 'hitTest'>[],
  { child, renderFilter }: EntityView<'child' | 'renderFilter'>,
) {
  const tile = tiles.find(({ id }) => id === child.state.parent);
  if (!tile || tile.jasActivity.state.activityObj.locked) return;
  const { hit, topMost } = tile.hitTest.state;
  const isTouched = hit && topMost;
  if (isTouched !== renderFilter.isGlowEnabled()) renderFilter.updateGlow({ ...GLOW, enabled: isTouched });
}

/** Dresses new tiles and answers the pointer over them. */
export const activitySkinner = (context: Context) =>
  defineSystem({
    id: 'jas_activity_skinner',
    singleton: [{ name: 'game', component: 'jasGameState' }],
    entities: [
      { name: 'tiles', components: ['jasActivity', 'hitTest'] },
      { name: 'backings', components: ['jasActivityBacking', 'child', 'renderFilter'] },
    ],
    system({ game, tiles, backings }) {
      if (game.state.activityState === SLEEP) return;
      for (const { id, jasActivity } of tiles) {
        if (jasActivity.state.initialised) continue;
        jasActivity.state.initialised = true;
        dressTile(context, id, jasActivity.state.activityObj);
      }
      for (const backing of backings) updateGlow(tiles, backing);
    },
  });
