import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

/** Gives every job to the next free one of as many threads as there are cores; answers come in the jobs' order. */
export async function inWorkers<Job, Answer>(program: string, jobs: readonly Job[]): Promise<Answer[]> {
  const answers: Answer[] = [];
  let next = 0;
  const work = () =>
    new Promise<void>((done, fail) => {
      const worker = new Worker(program);
      let current = -1;
      const proceed = () => {
        current = next++;
        if (current < jobs.length) worker.postMessage(jobs[current]);
        else worker.terminate().then(() => done());
      };
      worker.on('message', (answer: Answer) => {
        answers[current] = answer;
        proceed();
      });
      worker.on('error', fail);
      proceed();
    });
  await Promise.all(Array.from({ length: Math.min(jobs.length, availableParallelism()) }, work));
  return answers;
}
