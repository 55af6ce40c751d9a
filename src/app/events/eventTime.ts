let latest = 0;

/**
 * The time of what happens now. Where a clock is set back, it stands still until the clock is there again: the service
 * keeps the later of two answers, and what a student does now must not look older than what they did before.
 */
export function eventTime() {
  latest = Math.max(latest, Date.now());
  return latest;
}
