import { createCoreFactory, createMovement } from '../../core';
import type { Context } from '../../core/context';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomDecimalNumber, randomNumber } from '../../core/helpers/randomUtils';
import { createWindowLoop } from '../../games/common/effects';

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
  layers: readonly number[];
};

/** Clouds that drift across the stage; one that has left it comes back on the other side. */
export function createClouds({ engine }: Pick<Context, 'engine'>, settings: CloudSettings) {
  const { textures, count, x, y, alpha, scale, speed, layers } = settings;
  for (let left = randomNumber(...count), i = 0; i < left; i++) {
    const cloud = createCoreFactory({ engine }).createSprite({
      id: `cloud_${i}`,
      texture: chooseRandomElement(textures),
      x: randomDecimalNumber(...x),
      y: randomDecimalNumber(...y),
      alpha: randomDecimalNumber(...alpha),
      scale: randomDecimalNumber(...scale),
      layer: chooseRandomElement(layers),
    });
    engine.entityApi.addComponent(cloud, [
      createMovement({ xVeloc: randomDecimalNumber(...speed) }),
      createWindowLoop(undefined, y[0]),
    ]);
  }
}
