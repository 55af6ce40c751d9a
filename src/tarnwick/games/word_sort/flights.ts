import { createTravel } from '../common/travel';
import { CLUNKS, POPS, WHOOSHES } from './assets';

export const flights = createTravel({
  puffLayer: 150,
  trailLayer: 240,
  sounds: { pop: POPS, whoosh: WHOOSHES, clunk: CLUNKS },
  seconds: { grow: 0.24, move: 0.26 },
});
