import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import type { Animation } from '../../rigging/animation';
import { strips } from '../../rigging/preview';
import type { Rig } from '../../rigging/rig';
import { SEA } from './sea';
import { SEA_MOVES } from './seaMoves';
import { FOREGROUND, SHIP } from './ship';
import { FOREGROUND_MOVES, SHIP_MOVES } from './shipMoves';
import { SHOT, SHOT_MOVES } from './shot';

const density = 1.25;

/** Moments of one figure: in the whole scene it would be too small to see. */
const some =
  (rig: Rig, parts: RegExp, animations: Readonly<Record<string, Animation>>, which: RegExp) => () =>
    strips(
      { ...rig, slots: rig.slots.filter(({ name }) => parts.test(name)) },
      Object.fromEntries(Object.entries(animations).filter(([name]) => which.test(name))),
    );

export default {
  wbPenguinShipSpine: {
    ...skeleton(SHIP, { animations: SHIP_MOVES, density, pages: { 'wb_penguin_ship.png': [] } }),
    strips: some(SHIP, /^captain\//, SHIP_MOVES, /^pegs/),
  },
  wbPenguinShipFGSpine: skeleton(FOREGROUND, {
    animations: FOREGROUND_MOVES,
    density,
    pages: { 'wb_penguin_ship_fg.png': [] },
  }),
  wbOceanTargetSpine: {
    ...skeleton(SEA, { animations: SEA_MOVES, density, pages: { 'wb_ocean_target.png': [] } }),
    strips: some(SEA, /^(mate\/|mast|tear|farSide|hull|wake)/, SEA_MOVES, /idle|damage|fire/),
  },
  wbCannonBallSpine: {
    ...skeleton(SHOT, { animations: SHOT_MOVES, density, pages: { 'wb_cannon_ball.png': [] } }),
    strips: undefined, // it flies right across the stage
  },
} satisfies Art;
