/** From back to front. What belongs to a thing lies a few layers above it. */
export const LAYERS = {
  sky: 1,
  landscape: 5,
  house: 30,
  station: 50,
  sign: 90,
  track: 95,
  smoke: 99,
  carts: 100,
  engine: 104,
  /** A cart in the hand lies over the engine, ten layers above the others. */
  unloaded: 120,
  pointsman: 130,
};
