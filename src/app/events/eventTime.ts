/** A reloaded page goes on with it. */
const KEY = 'quorvel.latestEvent';

function read() {
  try {
    return Number(sessionStorage.getItem(KEY)) || 0;
  } catch {
    return 0;
  }
}
function keep(time: number) {
  try {
    sessionStorage.setItem(KEY, String(time));
  } catch {
    // without storage it holds for this page
  }
}

let latest = read();

/**
 * The time of what happens now. Where a clock is set back, it stands still until the clock is there again: the service
 * keeps the later of two answers, and what a student does now must not look older than what they did before.
 */
export function eventTime() {
  latest = Math.max(latest, Date.now());
  keep(latest);
  return latest;
}
