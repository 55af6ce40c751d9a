import { expoEasing } from '../../common/easing';
import { createChild, createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { GAME_WORLD, layers } from './constants';

const DISTANCE = 28; // pixels from dot to dot
const HALF_A_DOT = 6;
const HALF_A_BALL = 8;
const DOT_SECONDS = 4;

/** A ball leaves dots in the air until it hits something: who has missed sees by how much. */
export const flightDots = ({ engine }: Pick<Context, 'engine'>) => {
  const factory = createCoreFactory({ engine });
  const { addComponent, getComponent } = engine.entityApi;
  const lastDots = new Map<string, { x: number; y: number }>();

  function addDot({ x, y }: { x: number; y: number }) {
    const shift = HALF_A_BALL - HALF_A_DOT;
    const place = { x: x + shift, y: y + shift, layer: layers.FLIGHT_DOT };
    const id = factory.createSprite({ texture: 'tk_flight_dot.png', ...place });
    addComponent(id, ['killOnTweenComplete', createTween(), createChild(GAME_WORLD)]);
    const target = getComponent(id, 'alpha');
    const props = { ease: expoEasing.easeIn };
    getComponent(id, 'tween').add({ target, duration: DOT_SECONDS, values: { alpha: 0 }, props });
  }

  return defineSystem({
    id: 'tkFlightDots',
    entities: [{ name: 'pobs', components: ['tkPob', 'position'] }],
    system({ pobs }) {
      for (const { id, tkPob, position } of pobs) {
        if (tkPob.state.pobType !== 'cannonball') continue;
        const { x, y } = position.state;
        const last = lastDots.get(id);
        if (tkPob.state.hasTouchedAnything) lastDots.delete(id);
        else if (!last || Math.hypot(x - last.x, y - last.y) >= DISTANCE) {
          if (last) addDot({ x, y }); // the first place is within the barrel
          lastDots.set(id, { x, y });
        }
      }
    },
  });
};
