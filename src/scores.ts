/** The scores, in per cent, from which a result counts: the same for reports, chests and trophies. */
export const PASSED = 65;
export const PROFICIENT = 85;
