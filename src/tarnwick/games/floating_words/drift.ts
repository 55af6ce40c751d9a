import { distanceBetweenTwoPoints, type Point } from '../../common/pointHelpers';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomNumber } from '../../core/helpers/randomUtils';
import { createStageRoom, type Stage, stageOf } from '../common/stageRoom';

const SPEED = 1; // stage units for a sixtieth of a second

/** A finger may miss the film by a little. */
export const TOUCHABLE = { width: 227, height: 156 };
export const ROOM = createStageRoom({ ...TOUCHABLE, hasSpeaker: true });

type Bubble = EntityView<'fwBubble' | 'position' | 'movement' | 'mousePress'>;

export function justOutside({ virtualWidth, virtualHeight }: Stage): Point {
  const [x, y] = [randomNumber(0, virtualWidth), randomNumber(0, virtualHeight)];
  return chooseRandomElement([
    { x: -TOUCHABLE.width, y },
    { x: virtualWidth, y },
    { x, y: virtualHeight },
    { x, y: -TOUCHABLE.height },
  ]);
}

/** Heads for a place with room. At the place itself it stays at rest, and looks for another one next time. */
function turn({ position, movement }: Bubble, others: readonly Bubble[], stage: Stage) {
  const from = position.state;
  const places = others.map((other) => other.position.state);
  const to = ROOM.apartFrom(places, stage);
  const share = SPEED / (distanceBetweenTwoPoints(from, to) || Number.POSITIVE_INFINITY);
  Object.assign(movement.state, { xVeloc: share * (to.x - from.x), yVeloc: share * (to.y - from.y) });
}

/** Bubbles go straight on, and turn where the stage ends. */
export const drift = (context: Context) =>
  defineSystem({
    id: 'fw_drift',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [{ name: 'bubbles', components: ['fwBubble', 'position', 'movement', 'mousePress'] }],
    system({ camera, bubbles }, dt) {
      const stage = stageOf(context, camera);
      for (const bubble of bubbles) {
        const { fwBubble, position, movement, mousePress } = bubble;
        const others = bubbles.filter((other) => other !== bubble);
        if (mousePress.state.mouseDown) {
          Object.assign(movement.state, { xVeloc: 0, yVeloc: 0 }); // it keeps still under a finger
          continue;
        }
        if (fwBubble.state.hasEntered) ROOM.bounce(bubble, others, 60 * dt); // who comes in has the right of way
        const { xVeloc, yVeloc } = movement.state;
        const next = { x: position.state.x + xVeloc, y: position.state.y + yVeloc };
        fwBubble.state.hasEntered ||= ROOM.isInside(position.state, stage);
        const isLeaving = fwBubble.state.hasEntered && !ROOM.isInside(next, stage);
        if (fwBubble.state.hasEntered) position.move(ROOM.hold(position.state, stage));
        if (isLeaving || (xVeloc === 0 && yVeloc === 0)) turn(bubble, others, stage);
      }
    },
  });
