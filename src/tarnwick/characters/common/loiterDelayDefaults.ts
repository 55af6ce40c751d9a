/** Seconds. */
export const DEFAULT_MIN_DELAY = 60;
export const DEFAULT_MAX_DELAY = 120;
