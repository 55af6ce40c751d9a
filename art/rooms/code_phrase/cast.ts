// The cast at moments of its animations, for still pictures.
import { drawMoment } from '../../rigging/preview';
import { inOrder } from './acting';
import * as guardMoves from './guardMoves';
import { GUARD, type GuardSkin } from './guards';
import { SPY } from './spy';
import * as spyMoves from './spyMoves';
import { VAN } from './van';
import { VAN_MOVES } from './vanMoves';

const [GUARD_MOVES, SPY_MOVES] = [inOrder(guardMoves), inOrder(spyMoves)];

export const guard = (skin: GuardSkin, move: keyof typeof GUARD_MOVES, time = 0) =>
  drawMoment(GUARD, GUARD_MOVES[move], time, skin);
export const spy = (move: keyof typeof SPY_MOVES, time = 0) => drawMoment(SPY, SPY_MOVES[move], time);
export const van = (move: keyof typeof VAN_MOVES, time = 0) => drawMoment(VAN, VAN_MOVES[move], time);
