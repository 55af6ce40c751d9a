/**
 * A tablet that sleeps, or shows another app, cuts off what the page was fetching, and its network needs a moment when it
 * is back.
 */
export function watchForSleep() {
  let hasSlept = document.hidden;
  const noteSleep = () => {
    hasSlept = true;
  };
  document.addEventListener('visibilitychange', noteSleep);
  return {
    hasSlept: () => hasSlept,
    stop: () => document.removeEventListener('visibilitychange', noteSleep),
  };
}

/**
 * So often the page asks before it shows an error. Where a whole class shares one line, a single request fails now and
 * then, and the next one works.
 */
export const TRIES = 4;

const MOMENT_MS = 1000;

/** Settles once the page has been in sight again for a moment, a longer one with each try. */
export const untilAwake = (tries: number) =>
  new Promise<void>((resolve) => {
    function look() {
      if (document.hidden) return;
      document.removeEventListener('visibilitychange', look);
      setTimeout(resolve, tries * MOMENT_MS);
    }
    document.addEventListener('visibilitychange', look);
    look();
  });

/** Loads what a busy line may spoil, and fails only where asking again does not help, or is not worth it. */
export async function loadPatiently<T>(load: () => Promise<T>, isWorthIt = (_: unknown) => true): Promise<T> {
  for (let tries = 1; ; tries += 1)
    try {
      return await load();
    } catch (error) {
      if (tries === TRIES || !isWorthIt(error)) throw error;
      await untilAwake(tries);
    }
}
