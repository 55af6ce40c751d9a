import { createChild, createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineComponent, type EntityView, type Instance } from '../../../core/declare';
import { createCollidable, createPhysics } from '../../../physics';
import { GAME_WORLD, layers } from '../constants';
import type { CollideType } from './materials';
import { isTurtleType, POB_TYPES, type PobDef, type PobRecord, type PobType } from './pobTypes';

/** A physics object: all that stands in a level, and every cannonball. */
export const tkPob = defineComponent({
  type: 'tkPob',
  state: {
    pobType: 'crate' as PobType,
    record: null as unknown as PobRecord,
    health: 0,
    currentFrame: 0,
    previousFrame: 0,
    hasEnteredWater: false,
    hasTouchedAnything: false,
  },
  init(state, pobType: PobType) {
    state.pobType = pobType;
    state.record = POB_TYPES[pobType];
    state.health = state.record.health;
  },
});
export type PobState = Components['tkPob']['state'];

export const isTurtle = ({ pobType }: PobState) => isTurtleType(pobType);
export const isDynamic = ({ record }: PobState) => record.motionType === 'dynamic';

type Pob = Pick<EntityView<'tkPob'>, 'tkPob'>;
/** Also true when there is none. */
export const allTurtlesHaveEnteredWater = (pobs: readonly Pob[]) =>
  pobs.every(({ tkPob: { state } }) => !isTurtle(state) || state.hasEnteredWater);
export const getDryDynamicPobs = <Each extends Pob>(pobs: readonly Each[]) =>
  pobs.filter(({ tkPob: { state } }) => isDynamic(state) && !state.hasEnteredWater);

/** What the others read of it when they touch. */
export type PobUserData = { collideType: CollideType };

type Request = PobDef & { id?: string; layer?: number };

export function createPob({ engine }: Pick<Context, 'engine'>, request: Request) {
  const { pobType, x, y, rotation, layer = layers.POB } = request;
  const { asset, bodyShape, material, motionType }: PobRecord = POB_TYPES[pobType];
  const { collideType, density, friction, restitution, linearDamping, angularDamping } = material;
  const id = createCoreFactory({ engine }).createSprite({ id: request.id, texture: asset[0] ?? '', layer });
  engine.entityApi.addComponent(id, [
    { type: 'tkPob', init: pobType },
    { type: 'rotation' },
    createPhysics(),
    createCollidable({ collideType }),
    createChild(GAME_WORLD),
  ]);

  const physics = engine.entityApi.getComponent(id, 'physics');
  for (const shape of bodyShape) {
    if (shape.type === 'circle') physics.addCircle(shape);
    else physics.addRectangle(shape);
  }
  Object.assign(physics.state, { density, friction, restitution, linearDamping, angularDamping, motionType });
  physics.setIsBullet(collideType === 'cannonBall'); // else it would pass through thin pieces
  physics.setManualRotation((rotation * Math.PI) / 180);
  physics.setUserData({ collideType } satisfies PobUserData);
  const { width, height } = physics.state.bodyMeta;
  engine.entityApi.getComponent(id, 'position').move({ x: x - width / 2, y: y - height / 2 });
  return id;
}

declare global {
  interface Components {
    tkPob: Instance<typeof tkPob>;
  }
}
