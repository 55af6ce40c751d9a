import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { entityQueries } from '../../ui';
import { createStageRoom, stageOf } from '../common/stageRoom';

export const CHARACTER = { width: 233, height: 183 };
export const ROOM = createStageRoom(CHARACTER);

// Stage units for a sixtieth of a second.
const TOP_SPEED = 1.5;
const SPEEDS = [-TOP_SPEED, -0.5, 0.5, TOP_SPEED];
/** What is left of the speed of a throw after a sixtieth of a second. */
const SLOW_DOWN = 0.97;

type Character = EntityView<'position' | 'movement' | 'drag' | 'momentum'>;

/** Nobody stands in the way of a throw. */
const isThrown = ({ movement: { state } }: Character) =>
  Math.hypot(state.xVeloc, state.yVeloc) > 2 * TOP_SPEED;

function drag({ drag, movement: { state }, momentum }: Character) {
  if (drag.state.justStartedDragging) {
    Object.assign(state, { xVeloc: 0, yVeloc: 0, xAccel: 0, yAccel: 0 });
    momentum.clearRollingCache();
    momentum.enable();
  } else if (drag.state.released) {
    momentum.release();
    momentum.disableAfterThisFrame();
  }
}

const slower = (speed: number, steps: number) =>
  Math.abs(speed) > TOP_SPEED ? speed * SLOW_DOWN ** steps : speed;

/** Parachutes drift and turn where the stage ends; one that is thrown flies as it was thrown, and comes back. */
export const flight = (context: Context) =>
  defineSystem({
    id: 'fwa_character_movement',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [
      {
        name: 'characters',
        components: ['fwaCharacter', 'position', 'movement', 'drag', 'momentum'],
      },
    ],
    system({ camera, characters }, dt) {
      const steps = 60 * dt;
      const stage = stageOf(context, camera);
      for (const character of characters) {
        const { position, movement } = character;
        const { state: way } = movement;
        drag(character);
        const isHeld = entityQueries.isDragging(character);
        if (!isHeld && way.xVeloc === 0 && way.yVeloc === 0)
          Object.assign(way, { xVeloc: chooseRandomElement(SPEEDS), yVeloc: chooseRandomElement(SPEEDS) });
        if (!isHeld && !isThrown(character)) {
          const others = characters.filter((other) => other !== character);
          ROOM.bounce(character, others, steps);
        }
        const { x, y } = position.state;
        const inside = ROOM.hold({ x, y }, stage);
        position.move(inside);
        if (inside.x !== x) way.xVeloc = Math.sign(inside.x - x) * Math.abs(way.xVeloc);
        if (inside.y !== y) way.yVeloc = Math.sign(inside.y - y) * Math.abs(way.yVeloc);
        way.xVeloc = slower(way.xVeloc, steps);
        way.yVeloc = slower(way.yVeloc, steps);
      }
    },
  });
