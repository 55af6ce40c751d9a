/** What a body tells the others when they touch. */
export type CollideType =
  | 'floor'
  | 'water'
  | 'cannonBall'
  | 'turtle'
  | 'bomb'
  | 'crate'
  | 'wood'
  | 'metal'
  | 'stone'
  | 'oilDrum'
  | 'glass'
  | 'elastic';

export type Material = {
  collideType: CollideType;
  density: number; // kilograms in a square metre; the sea has 1
  friction: number;
  restitution: number;
  linearDamping: number;
  angularDamping: number;
};

const material = (
  collideType: CollideType,
  density: number,
  friction: number,
  restitution: number,
  linearDamping: number,
): Material => ({ collideType, density, friction, restitution, linearDamping, angularDamping: 0.05 });

export const MATERIAL = {
  TURTLE: material('turtle', 0.7, 0.6, 0.4, 0.002),
  CANNONBALL: material('cannonBall', 1.3, 0.57, 0.1, 0.001),
  BOMB: material('bomb', 0.4, 0.2, 0.4, 0.005),
  CRATE: material('crate', 0.4, 0.2, 0.4, 0.005),
  WOOD: material('wood', 0.7, 0.2, 0.4, 0.005),
  METAL: material('metal', 7.8, 0.57, 0.2, 0.001),
  STONE: material('stone', 3, 0.57, 0.2, 0.001),
  OIL_DRUM: material('oilDrum', 0.05, 0.57, 0.2, 0.001),
  GLASS: material('glass', 0.25, 0.57, 0.2, 0.001),
  ELASTIC: material('elastic', 1.5, 1, 4, 0.1), // gives back four times the speed
};
