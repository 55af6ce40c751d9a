/** Seconds. */
export const DEFAULT_MIN_DELAY = 2;
export const DEFAULT_MAX_DELAY = 4;
