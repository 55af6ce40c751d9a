/** All that a tile may carry: the alphabet, and the groups of letters that stand for one sound. */
export const LETTERS: readonly string[] = [
  ...'abcdefghijklmnopqrstuvwxyz',
  ...'ch ck ff gh kn ll ng nk ph qu sh ss th wh wr zz'.split(' '),
  ...'ai ar au aw ay ea ee er ew ey ie igh ir oa oe oi oo or ou ow oy ue ur'.split(' '),
];
