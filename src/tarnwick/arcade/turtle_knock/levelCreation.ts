import { SLEEP } from '../../common/orders';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createPob } from './pobs/pob';

/** Builds the level anew, and lets it come to rest before anybody sees it. */
export const levelCreation = ({ engine }: Pick<Context, 'engine'>) =>
  defineSystem({
    id: 'tkLevelCreation',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'box2DData', component: 'box2DData' },
    ],
    entities: [{ name: 'pobs', components: ['tkPob'] }],
    system({ game, data, box2DData, pobs }) {
      if (game.state.levelState !== 'setupRound') return;
      game.state.levelState = SLEEP;
      engine.entityApi.destroyAllEntitiesInList(pobs);
      for (const def of data.getCurrentLevelObj().pobDefs) createPob({ engine }, def);
      box2DData.runPreStep();
    },
  });
