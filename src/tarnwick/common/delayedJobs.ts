/** A timed sequence of steps that a system runs from one timer. */
export type Job<Context> = { delay: number; onDelayEnd: (context: Context) => void; started: boolean };

/** `delay` counts in seconds from the start of the sequence; further arguments follow the context. */
export const createJob = <Context, More extends unknown[]>(
  delay: number,
  step: (context: Context, ...more: More) => void,
  more?: More,
): Job<Context> => ({
  delay,
  onDelayEnd: (context) => step(context, ...((Array.isArray(more) ? more : []) as More)),
  started: false,
});

export function checkAndStartJobs<Context>(jobs: readonly Job<Context>[], elapsed: number, context: Context) {
  for (const job of jobs) {
    if (job.started || job.delay > elapsed) continue;
    job.started = true;
    job.onDelayEnd(context);
  }
}

export const areAllJobsStarted = (jobs: readonly { started: boolean }[]) => jobs.every((job) => job.started);
