import { createHash } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { speechFolder } from './folder';
import { allSounds, soundToSay, textToSay } from './phonemes';

export const VOICE = 3; // counts on when the voice sounds different: files of the old one are no longer found
const WORKERS = Math.max(2, Math.min(4, availableParallelism() - 1));
const WORKERS_AHEAD = WORKERS / 2; // the page needs the machine too
const REST = 10_000; // ms: a worker that nobody needs gives its memory back

type Job = { what: string[]; file: string; done: (error?: Error) => void };

/** Speaks any text as an MP3 file, once; later requests find the file, as long as the folder has room for it. */
export function speech(folder: string, mostBytes?: number) {
  const kept = speechFolder(folder, mostBytes);
  const asked: Job[] = [];
  const ahead: Job[] = [];
  const running = new Map<string, Promise<string>>();
  const jobs = new Map<Worker, Job | undefined>();
  let isClosed = false;
  let rest: NodeJS.Timeout | undefined;

  function startWorker() {
    mkdirSync(folder, { recursive: true });
    const worker = new Worker(join(process.cwd(), 'service/speech/worker.mjs'), {
      execArgv: ['--no-warnings'], // the system interface for WebAssembly is still marked experimental
      workerData: { folder },
    });
    worker.unref();
    const lose = (error: Error) => {
      const job = jobs.get(worker);
      jobs.delete(worker);
      job?.done(error);
      work();
    };
    worker.on('message', ({ error }) => {
      const job = jobs.get(worker);
      jobs.set(worker, undefined);
      job?.done(error && new Error(error));
      work();
      clearTimeout(rest);
      rest = setTimeout(sendHome, REST).unref();
    });
    worker.on('error', lose);
    worker.on('exit', () => lose(new Error('The speech worker has stopped.')));
    return worker;
  }

  function sendHome() {
    for (const [worker, job] of jobs)
      if (!job) {
        jobs.delete(worker);
        void worker.terminate();
      }
  }

  /** What somebody waits for goes first, and there is always a worker left for it. */
  function nextJob() {
    const busy = [...jobs.values()].filter(Boolean).length;
    return asked.shift() ?? (busy < WORKERS_AHEAD ? ahead.shift() : undefined);
  }

  function work() {
    const idle = [...jobs].find(([, job]) => !job)?.[0];
    if (isClosed || (!idle && jobs.size === WORKERS)) return;
    const job = nextJob();
    if (!job) return;
    const worker = idle ?? startWorker();
    jobs.set(worker, job);
    worker.postMessage({ what: job.what, file: job.file });
    work();
  }

  function fileOf(what: string[], queue: Job[]) {
    const name = createHash('sha256')
      .update(JSON.stringify([VOICE, ...what]))
      .digest('hex')
      .slice(0, 32);
    const file = join(folder, name.slice(0, 2), `${name}.mp3`);
    if (kept.has(file)) return Promise.resolve(file);
    const waiting = running.get(file);
    const place = ahead.findIndex((job) => job.file === file);
    if (waiting && queue === asked && place >= 0) asked.push(...ahead.splice(place, 1));
    if (waiting) return waiting;
    const speaking = new Promise<string>((resolve, reject) => {
      queue.push({ what, file, done: (error) => (error ? reject(error) : resolve(file)) });
    }).finally(() => running.delete(file));
    speaking.then(kept.grow).catch(() => {}); // whoever asked hears of it
    running.set(file, speaking);
    work();
    return speaking;
  }

  return {
    /** The file in which a word or a sentence is spoken. */
    say: (text: string) => fileOf(textToSay(text), asked),
    /** The file in which a letter or a group of letters sounds; undefined for one that has no sound. */
    sound(name: string) {
      const what = soundToSay(name);
      return what && fileOf(what, asked);
    },
    /** Speaks these, and every sound, before anybody asks, whenever nobody waits. */
    prepare(texts: Iterable<string>) {
      const sounds = allSounds().map((name) => soundToSay(name) ?? []);
      for (const what of [...sounds, ...[...texts].map(textToSay)]) fileOf(what, ahead).catch(() => {});
    },
    async close() {
      isClosed = true;
      const stopped = [...jobs.keys()].map((worker) => worker.terminate());
      for (const job of [...asked.splice(0), ...ahead.splice(0)])
        job.done(new Error('The service is closing.'));
      await Promise.all(stopped);
    },
  };
}

export type Speech = ReturnType<typeof speech>;
