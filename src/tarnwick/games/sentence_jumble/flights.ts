import { createTravel } from '../common/travel';
import { CLUNKS, POPS, WHOOSHES } from './assets';

export const flights = createTravel({
  puffLayer: 400,
  trailLayer: 500,
  sounds: { pop: POPS, whoosh: WHOOSHES, clunk: CLUNKS },
  seconds: { grow: 0.2, move: 0.35 },
});
