import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { randomDecimalNumber } from '../../core/helpers/randomUtils';
import { castOf, TRACKS } from './cast';

/** Seconds between two shots. */
const SHORTEST = 6;
const LONGEST = 16;

/** While a word is spelt the crocodiles fire now and then. They never hit. */
export const enemyFire = (context: Context) =>
  defineSystem({
    id: 'wb_enemy_fire',
    entities: [],
    singleton: [{ name: 'game', component: 'wbGameState' }],
    state: { secondsLeft: 0 },
    system({ game, state: memory }, dt) {
      memory.secondsLeft -= dt;
      const isDue = game.state.isUnderFire && memory.secondsLeft <= 0;
      if (isDue) castOf(context).sea.play(TRACKS.sea.fire, 'ship_fire');
      if (isDue || !game.state.isUnderFire) memory.secondsLeft = randomDecimalNumber(SHORTEST, LONGEST);
    },
  });
