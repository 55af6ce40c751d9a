import { coreComponents } from '../../../core/components';
import type { Context } from '../../../core/context';
import { definePackage } from '../../../core/definePackage';
import { create as tweenSystem } from '../../../core/motion/tweenSystem';
import { create as createEngine } from '../../../core/registry';
import { physicsPackage } from '../../../physics';
import { components as arcadeComponents } from '../../common/components';
import { cannonballManager } from '../cannon';
import { components } from '../components';
import { GAME_CANNON } from '../constants';
import { effectParts, effectsManager } from '../effects';
import { endOfRound } from '../endOfRound';
import { gameManager } from '../game';
import { levelCreation } from '../levelCreation';
import { allTurtlesHaveEnteredWater, isDynamic, isTurtle } from '../pobs/pob';
import { pobManager } from '../pobs/pobManager';
import type { Level } from '../pobs/pobTypes';
import { backgroundCreation } from '../scene/background';
import { worldParts } from '../scene/world';

const play = definePackage({
  components: [...coreComponents, ...arcadeComponents, ...components, ...effectParts, ...worldParts],
  systems: [
    tweenSystem,
    gameManager,
    backgroundCreation,
    levelCreation,
    endOfRound,
    pobManager,
    effectsManager,
    cannonballManager,
  ],
  singletons: ['soundEffect', 'tkGameState'],
});

const outcomes: Record<string, 'complete' | 'failed'> = { levelComplete: 'complete', levelFailed: 'failed' };

/** One attempt at a level with the game's own systems, without anything to see or hear. */
export function startRound(level: Level) {
  const engine = createEngine();
  const context = { engine } as Context;
  for (const each of [physicsPackage, play]) each.register(context);
  engine.addSingletons({ type: 'tkData', init: [[level]] });
  const game = engine.getSingleton('tkGameState');
  const data = engine.getSingleton('tkData');
  const step = () => engine.update(1 / 60);
  game.setGlobalState('init');
  while (!data.state.gameIsActive) step();

  /** Everything that stands, flies or lies there. */
  const pobs = () =>
    engine.getIDsOfFilteredEntities(['tkPob']).map((id) => ({
      id,
      tkPob: engine.entityApi.getComponent(id, 'tkPob'),
      physics: engine.entityApi.getComponent(id, 'physics'),
    }));

  return {
    data,
    pobs,
    step,
    /** In radians; 0 is level, negative raised. */
    fire(rotation: number) {
      engine.entityApi.getComponent(GAME_CANNON, 'rotation').setRotationInRadians(rotation);
      game.setGlobalState('fireCannonball');
      step();
    },
    outcome: () => outcomes[game.state.globalState] ?? 'playing',
    isWon: () => allTurtlesHaveEnteredWater(pobs()),
    dryTurtles: () => pobs().filter(({ tkPob: { state } }) => isTurtle(state) && !state.hasEnteredWater),
    /** Whether nothing dry moves any more, in metres a second along each axis. */
    isQuiet: (speed: number) =>
      pobs().every(({ tkPob: { state }, physics }) => {
        if (!isDynamic(state) || state.hasEnteredWater || !physics.getIsAwake()) return true;
        const { x, y } = physics.getBodyLinearVelocityVec();
        return state.hasTouchedAnything && Math.max(Math.abs(x), Math.abs(y)) <= speed;
      }),
  };
}
export type Round = ReturnType<typeof startRound>;
