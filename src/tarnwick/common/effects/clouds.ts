import { createChild, createCoreFactory, createMovement } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomDecimalNumber, randomNumber } from '../../core/helpers/randomUtils';
import { createWindowLoop } from './effectFactories';

type Range = readonly [min: number, max: number];
export type CloudSettings = {
  textures: readonly string[];
  count: Range;
  x: Range;
  y: Range;
  alpha: Range;
  scale: Range;
  /** To the right, in stage units for a sixtieth of a second. */
  speed: Range;
  /** Upwards, likewise. */
  rise?: number;
  layers: readonly number[];
  /** They hang in this entity and move with it. */
  parent?: string;
  /** Of the sky, where it is not as wide as the stage. */
  width?: number;
};

/** Clouds that drift across the stage; one that has left it comes back on the other side. */
export function createClouds({ engine }: Pick<Context, 'engine'>, settings: CloudSettings) {
  const { textures, count, x, y, alpha, scale, speed, rise = 0, layers, parent, width } = settings;
  for (let left = randomNumber(...count); left > 0; left -= 1) {
    const cloud = createCoreFactory({ engine }).createSprite({
      texture: chooseRandomElement(textures),
      x: randomDecimalNumber(...x),
      y: randomDecimalNumber(...y),
      alpha: randomDecimalNumber(...alpha),
      scale: randomDecimalNumber(...scale),
      layer: chooseRandomElement(layers),
    });
    engine.entityApi.addComponent(cloud, [
      createMovement({ xVeloc: randomDecimalNumber(...speed), yVeloc: -rise }),
      createWindowLoop(undefined, Math.min(0, y[0]), width),
      ...(parent ? [createChild(parent)] : []),
    ]);
  }
}
