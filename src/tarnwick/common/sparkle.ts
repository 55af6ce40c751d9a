import { createChild, createCoreFactory } from '../core/componentFactories';
import type { Context } from '../core/context';
import { chooseRandomElement } from '../core/helpers/arrayUtils';
import { randomDecimalNumber } from '../core/helpers/randomUtils';

type Sparkle = {
  /** A skeleton with the animations "starburst1" and "starburst2". */
  assetKey: string;
  tint: string;
  /** Above what it lies on. */
  layer: number;
  x: number;
  y: readonly [from: number, to: number];
};

/** Each sparkle has a place, size and pace of its own, so that many things do not pulse in step. */
export function addSparkle({ engine }: Pick<Context, 'engine'>, id: string, { y, ...look }: Sparkle) {
  const sparkle = createCoreFactory({ engine }).createSpineAnim({
    id: `${id}Sparkle`,
    ...look,
    y: randomDecimalNumber(...y),
    scale: randomDecimalNumber(0.2, 0.4),
  });
  engine.entityApi.addComponent(sparkle, createChild(id));
  const spine = engine.entityApi.getComponent(sparkle, 'spine');
  spine.setAnimation({ anim: chooseRandomElement(['starburst1', 'starburst2']), loop: true });
  spine.setTimeScale(randomDecimalNumber(0.6, 1));
}
