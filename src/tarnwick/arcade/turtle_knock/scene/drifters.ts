import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineComponent, defineSystem, type Instance } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';
import { randomNumber } from '../../../core/helpers/randomUtils';
import { layers } from '../constants';
import { type Drifting, getCloudData, getFloaterData, getSwimmerData } from './scenery';

const MAX_X = 1280;
const SPAWN_WIDTH = 30;
const EXIT_X = -200;

type Range = readonly [least: number, most: number];
type Kind = {
  /** So many of them are on their way. */
  count: number;
  y: Range;
  speed: Range; // pixels a second, to the left
  layer: number;
  getPictures(worldNum: number): readonly Drifting[];
};
const KINDS = {
  cloud: { count: 5, y: [100, 300], speed: [10, 30], layer: layers.CLOUD, getPictures: getCloudData },
  floater: { count: 2, y: [505, 535], speed: [6, 12], layer: layers.FLOATER, getPictures: getFloaterData },
  swimmer: { count: 5, y: [662, 716], speed: [14, 40], layer: layers.SWIMMER, getPictures: getSwimmerData },
} satisfies Record<string, Kind>;
type KindName = keyof typeof KINDS;

const tkDrifter = defineComponent({
  type: 'tkDrifter',
  state: { kind: 'cloud' as KindName, velocity: 0 },
});
export const drifterParts = [tkDrifter];
declare global {
  interface Components {
    tkDrifter: Instance<typeof tkDrifter>;
  }
}

/** Clouds, boats and fish pass by, whatever the world's scroll; one that has gone is followed by another. */
export const driftManager = ({ engine }: Context) => {
  const { createSprite } = createCoreFactory({ engine });

  function create(kind: KindName, worldNum: number, range: Range) {
    const { getPictures, y, speed, layer }: Kind = KINDS[kind];
    const { texture, isFlipped, xOffset } = chooseRandomElement(getPictures(worldNum));
    const x = randomNumber(...range) + xOffset;
    const id = createSprite({ texture, x, y: randomNumber(...y), scaleX: isFlipped ? -1 : 1, layer });
    const params = { kind, velocity: randomNumber(...speed) };
    engine.entityApi.addComponent(id, [{ type: 'tkDrifter', params }, 'arcadeGame']);
  }

  return defineSystem({
    id: 'driftManager',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'drifters', components: ['tkDrifter', 'position'] }],
    system({ game, data, camera, drifters }, dt) {
      const { currentWorldNum } = data.state;
      const { virtualWidth } = camera.state;
      const kinds = Object.keys(KINDS) as KindName[];
      if (game.state.driftState === 'setupRound') {
        engine.entityApi.destroyAllEntitiesInList(drifters);
        for (const kind of kinds) {
          const share = MAX_X / KINDS[kind].count; // each has its own: they never begin in a heap
          for (let x = 0; x < MAX_X; x += share) create(kind, currentWorldNum, [x, x + share / 2]);
        }
        game.state.driftState = 'drift';
      } else if (game.state.driftState === 'drift') {
        for (const kind of kinds) {
          const isMissing =
            drifters.filter((one) => one.tkDrifter.state.kind === kind).length < KINDS[kind].count;
          if (isMissing) create(kind, currentWorldNum, [virtualWidth, virtualWidth + SPAWN_WIDTH]);
        }
        for (const { id, tkDrifter, position } of drifters) {
          position.state.x -= tkDrifter.state.velocity * dt;
          if (position.state.x < EXIT_X) engine.entityApi.destroy(id);
        }
      }
    },
  });
};
