import type { Body } from 'planck';
import { defineComponent, type Instance } from '../core/declare';
import { toMetres } from './units';

type Point = { x: number; y: number };

/** In stage units; the place is that of the shape's centre, seen from the body's. */
export type Shape =
  | ({ type: 'rectangle'; width: number; height: number } & Point)
  | ({ type: 'circle'; radius: number } & Point);

export type MotionType = 'static' | 'kinematic' | 'dynamic';

/** Impulses are in newton seconds, places in metres with y upward. */
type Impulse = { impulseVec: Point; posVec?: Point };

const widthOf = (shape: Shape) => (shape.type === 'circle' ? 2 * shape.radius : shape.width);
const heightOf = (shape: Shape) => (shape.type === 'circle' ? 2 * shape.radius : shape.height);

const initialState = {
  /** Made by the physics system in the next frame; from then on the entity goes where the body is. */
  body: null as Body | null,
  /** The entity's position is the upper left corner of this box round the body's centre. */
  bodyMeta: { width: 0, height: 0 },
  shapeMetas: [] as Shape[],
  bodyOffsetX: 0,
  bodyOffsetY: 0,

  motionType: 'dynamic' as MotionType,
  density: 1, // kilograms in a square metre
  friction: 1,
  restitution: 0.5,
  linearDamping: 0,
  angularDamping: 0,
  /** Reports who touches it, and pushes nobody. */
  isSensor: false,
  /** Fast and small: it must not pass through thin things between two steps. */
  isBullet: false,
  categoryBits: 1,
  maskBits: 65535,
  /** Others read it when they touch this body. */
  userData: {} as Record<string, unknown>,

  // Asked for since the last step.
  manualPosition: null as Point | null,
  manualRotation: null as number | null,
  motionTypeUpdated: false,
  impulses: [] as Impulse[],
  torque: 0,
  controllerToJoin: null as string | null,
};
type State = typeof initialState;

function addShape(state: State, shape: Shape) {
  state.shapeMetas.push(shape);
  const { bodyMeta } = state;
  bodyMeta.width = Math.max(bodyMeta.width, widthOf(shape));
  bodyMeta.height = Math.max(bodyMeta.height, heightOf(shape));
}

function bodyOf({ body }: State) {
  if (!body) throw new Error('The physics system has not made this body yet');
  return body;
}

/** A rigid body. What is set takes effect when the physics next runs. */
const physics = defineComponent({
  type: 'physics',
  state: initialState,
  helpers: {
    addRectangle: (
      state,
      { width, height, x = 0, y = 0 }: { width: number; height: number } & Partial<Point>,
    ) => addShape(state, { type: 'rectangle', width, height, x, y }),
    addCircle: (state, { radius, x = 0, y = 0 }: { radius: number } & Partial<Point>) =>
      addShape(state, { type: 'circle', radius, x, y }),
    setRectangleBody(state, { width, height }: { width: number; height: number }) {
      state.shapeMetas = [];
      state.bodyMeta = { width: 0, height: 0 };
      addShape(state, { type: 'rectangle', width, height, x: 0, y: 0 });
    },
    setBodyOffset(state, { x, y }: Point) {
      state.bodyOffsetX = x;
      state.bodyOffsetY = y;
    },
    setDensity(state, density: number) {
      state.density = density;
    },
    setFriction(state, friction: number) {
      state.friction = friction;
    },
    setRestitution(state, restitution: number) {
      state.restitution = restitution;
    },
    setLinearDamping(state, damping: number) {
      state.linearDamping = damping;
    },
    setAngularDamping(state, damping: number) {
      state.angularDamping = damping;
    },
    setIsSensor(state, isSensor: boolean) {
      state.isSensor = isSensor;
    },
    setIsBullet(state, isBullet: boolean) {
      state.isBullet = isBullet;
    },
    setUserData(state, userData: Record<string, unknown>) {
      state.userData = userData;
    },
    setMotionType(state, motionType: MotionType) {
      if (motionType === state.motionType) return;
      state.motionType = motionType;
      state.motionTypeUpdated = true;
    },
    /** Where the entity shall be. */
    setManualPosition(state, position: Point) {
      state.manualPosition = position;
    },
    /** In radians, clockwise. */
    setManualRotation(state, rotation: number) {
      state.manualRotation = rotation;
    },
    /** Without a place it hits the body's centre, and does not turn it. */
    addLinearImpulse(state, impulse: Impulse) {
      state.impulses.push(impulse);
    },
    /** In newton metres, clockwise, for the next step. */
    addTorque(state, torque: number) {
      state.torque += torque;
    },
    addBodyToController(state, id: string = DEFAULT_CONTROLLER) {
      state.controllerToJoin = id;
    },
    getBodyPosVec: (state) => bodyOf(state).getPosition().clone(),
    getBodyLinearVelocityVec: (state) => bodyOf(state).getLinearVelocity().clone(),
    getBodyAngularVelocity: (state) => bodyOf(state).getAngularVelocity(),
    getIsAwake: (state) => bodyOf(state).isAwake(),
  },
});

export type ContactStart = { otherCollideType: string; otherBodyPosVec: Point; otherUserData: UserData };
export type Impact = { impulseNormal: number; otherUserData: UserData };
type UserData = Readonly<Record<string, unknown>>;

/** What an entity with a body has felt in this frame. Without it, neither it nor the others are told. */
const collidable = defineComponent({
  type: 'collidable',
  state: { collideType: '', contactStarts: [] as ContactStart[], impacts: [] as Impact[] },
  helpers: {
    getCollideType: (state) => state.collideType,
    /** Sensors are told too, and tell. */
    getContactStarts: (state) => state.contactStarts,
    getImpactAmounts: (state) => state.impacts,
    resetContactEvents(state) {
      if (state.contactStarts.length > 0) state.contactStarts = [];
      if (state.impacts.length > 0) state.impacts = [];
    },
  },
});

export const DEFAULT_CONTROLLER = 'defaultController';
const PRE_STEP_ITERATIONS = 180;

/** Water: its level surface in metres, and how it carries and slows what has joined it. */
export type BuoyancyController = {
  surface: number;
  density: number; // kilograms in a square metre
  linearDrag: number;
  angularDrag: number;
};
type ControllerRequest = Partial<Omit<BuoyancyController, 'surface'>> & {
  id?: string;
  /** The surface, in stage units from the top. */
  offset?: number;
};

/** Singleton: the physics world of a view. */
const box2DData = defineComponent({
  type: 'box2DData',
  state: {
    gravity: { x: 0, y: -9.8 },
    controllers: {} as Record<string, BuoyancyController>,
    /** Steps that the next frame takes instead of one. */
    preStepIterations: 0,
  },
  helpers: {
    addBuoyancyController(state, request: ControllerRequest) {
      const { id = DEFAULT_CONTROLLER, offset = 0, density = 1, linearDrag = 2, angularDrag = 1 } = request;
      state.controllers[id] = { surface: toMetres(0, offset).y, density, linearDrag, angularDrag };
    },
    /** Lets things come to rest before anybody sees them. */
    runPreStep(state, iterations = PRE_STEP_ITERATIONS) {
      state.preStepIterations = Math.abs(iterations);
    },
  },
});

export const createPhysics = () => 'physics' as const;
export const createCollidable = ({ collideType }: { collideType: string }) =>
  ({ type: 'collidable', params: { collideType } }) as const;

export const physicsComponents = [physics, collidable, box2DData];

declare global {
  interface Components {
    physics: Instance<typeof physics>;
    collidable: Instance<typeof collidable>;
    box2DData: Instance<typeof box2DData>;
  }
}
