type Point = { x: number; y: number };
export type Range = { min: number; max: number };

/** A value over a particle's life, which runs from time 0 to 1. */
export type Curve<Value> =
  { start: Value; end: Value } | { list: readonly { value: Value; time: number }[]; isStepped?: boolean };

/** How an emitter makes its particles: pixels, seconds and degrees. */
export type ParticleConfig = {
  alpha?: Curve<number>;
  /** Each particle's scale is multiplied by one number between the minimum multiplier and 1. */
  scale?: Curve<number> & { minimumScaleMultiplier?: number };
  minimumScaleMultiplier?: number;
  color?: Curve<string>;
  speed?: Curve<number> & { minimumSpeedMultiplier?: number };
  minimumSpeedMultiplier?: number;
  /** With an acceleration only the speed at the start counts. */
  acceleration?: Point;
  /** 0 for any speed. */
  maxSpeed?: number;
  /** The direction of flight, too: 0 is right, 90 down. */
  startRotation?: Range;
  noRotation?: boolean;
  rotationSpeed?: Range;
  lifetime: Range;
  blendMode?: 'normal' | 'add' | 'multiply' | 'screen';
  /** Seconds between two particles. */
  frequency: number;
  /** 0 or -1 for an emitter without end. */
  emitterLifetime?: number;
  maxParticles?: number;
  pos?: Point;
  addAtBack?: boolean;
} & (
  | { spawnType?: 'point' }
  | { spawnType: 'rect'; spawnRect: Point & { w: number; h: number } }
  /** `minR` is the inner radius: without one a circle is a full disc and a ring a line. */
  | { spawnType: 'circle' | 'ring'; spawnCircle: Point & { r: number; minR?: number } }
  | { spawnType: 'polygonalChain'; spawnPolygon: readonly Point[] }
);

/** How a value goes through a particle's life, which runs from 0 to 1. */
export const overLife = <Value>(...values: readonly (readonly [time: number, value: Value])[]) => ({
  list: values.map(([time, value]) => ({ time, value })),
});
