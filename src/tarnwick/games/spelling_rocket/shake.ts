import { createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { randomDecimalNumber, randomNumber, wasRandomNumChosen } from '../../core/helpers/randomUtils';

/** Seconds; every second swing leads back. */
type Swings = { delta: number; duration: number; delay: number; repeatCount: number };
export type Shake = {
  x: Swings;
  y: Swings;
  /** Neighbours swing against each other. */
  isContrary?: boolean;
};

const sideways = (min: number, max: number) => ({
  delta: randomNumber(1, 6),
  duration: randomDecimalNumber(min, max),
});
const upright = (min = 7, max = 15) => ({
  delta: randomNumber(min, max),
  duration: randomDecimalNumber(0.08, 0.1),
});
const oneInThree = () => wasRandomNumChosen(2);

/** By what Rocket does. Drawn once: the same jump always shakes the bridge in the same way. */
export const SHAKES = {
  wonPoint: {
    x: { ...sideways(0.01, 0.05), delay: 0.5, repeatCount: 20 },
    y: { ...upright(), delay: 0.4, repeatCount: 12 },
    isContrary: oneInThree(),
  },
  lostPoint: {
    x: { ...sideways(0.05, 0.08), delay: 0.35, repeatCount: 6 },
    y: { ...upright(), delay: 0.35, repeatCount: 6 },
    isContrary: oneInThree(),
  },
  wonGame: {
    x: { delta: -randomNumber(10, 25), duration: 0.35, delay: 0.1, repeatCount: 8 },
    y: { ...upright(), delay: 0.1, repeatCount: 30 },
  },
  tiedGame: {
    x: { ...sideways(0.05, 0.08), delay: 0.2, repeatCount: 24 },
    y: { ...upright(3, 7), delay: 0.1, repeatCount: 18 },
    isContrary: oneInThree(),
  },
  lostGame: {
    x: { ...sideways(0.05, 0.08), delay: 0.2, repeatCount: 8 },
    y: { ...upright(), delay: 0.1, repeatCount: 6 },
    isContrary: oneInThree(),
  },
} satisfies Record<string, Shake>;

/** Back to where it rests, if it still shakes: else a second shake would leave it beside its place for good. */
function settleDown(tween: Components['tween'], position: Components['position']) {
  for (const { initValues } of tween.getTweensForComp('position')) position.move(initValues);
  tween.clearAllForComp('position');
}

/** Shakes all that stands on the bridge or round the lake. */
export function shakeScene({ engine }: Context, { x, y, isContrary }: Shake) {
  const { addComponent, getComponent, hasComponent } = engine.entityApi;
  engine.getIDsOfFilteredEntities('cameraShake').forEach((id, index) => {
    if (!hasComponent(id, 'tween')) addComponent(id, createTween());
    const [tween, target] = [getComponent(id, 'tween'), getComponent(id, 'position')];
    settleDown(tween, target);
    const swing = (axis: 'x' | 'y', way: number, { delta, duration, ...when }: Swings) => {
      const values = { [axis]: target.state[axis] + way * delta };
      tween.add({ target, duration, values, props: { ...when, reflect: true } });
    };
    swing('x', isContrary && index % 2 === 0 ? -1 : 1, x);
    swing('y', 1, y);
  });
}
