// The cast at moments of its animations, for still pictures.
import { drawMoment } from '../../rigging/preview';
import { GUARD_MOVES } from './guardMoves';
import { GUARD, type GuardSkin } from './guards';
import { SPY } from './spy';
import { SPY_MOVES } from './spyMoves';
import { VAN } from './van';
import { VAN_MOVES } from './vanMoves';

export const guard = (skin: GuardSkin, move: keyof typeof GUARD_MOVES, time = 0) =>
  drawMoment(GUARD, GUARD_MOVES[move], time, skin);
export const spy = (move: keyof typeof SPY_MOVES, time = 0) => drawMoment(SPY, SPY_MOVES[move], time);
export const van = (move: keyof typeof VAN_MOVES, time = 0) => drawMoment(VAN, VAN_MOVES[move], time);
