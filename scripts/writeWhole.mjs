import { renameSync, writeFileSync } from 'node:fs';
import { threadId } from 'node:worker_threads';

const PATIENCE = 4000; // ms
const HELD = ['EACCES', 'EBUSY', 'EPERM'];
const sleep = (ms) => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, ms);

/**
 * On Windows a virus scanner, a search index or a cloud folder may hold a new file for a moment, and nobody can rename
 * or remove it: this tries again until they let go.
 */
export function patiently(work) {
  for (let pause = 1; ; pause *= 2)
    try {
      return work();
    } catch (error) {
      if (!HELD.includes(error.code) || pause > PATIENCE / 2) throw error;
      sleep(pause);
    }
}

/** All or nothing: nobody ever finds half a file. */
export function writeWhole(file, bytes) {
  const draft = `${file}.${process.pid}-${threadId}`; // others may be writing the same file
  writeFileSync(draft, bytes);
  patiently(() => renameSync(draft, file));
}
