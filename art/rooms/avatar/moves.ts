import type { Animation } from '../../rigging/animation';

export const MOVES: Record<string, Animation> = {
  Idle: { seconds: 2.4, isLoop: true, keys: [[1.2, { chest: { sy: 1.015, sx: 0.994 }, head: { y: 1 } }]] },
};
