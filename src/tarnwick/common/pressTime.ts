const LONGEST = 0.25; // seconds

/** So long the second half of a double click belongs to the first: young children are slow. */
export const DOUBLE_CLICK_SECONDS = 0.45;

/**
 * How much of a frame counts where a new press is told from the rest of a double one. On a slow computer that rest waits
 * behind a long frame: it is no later for that.
 */
export const pressTime = (dt: number) => Math.min(dt, LONGEST);
