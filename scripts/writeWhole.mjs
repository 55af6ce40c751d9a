import { renameSync, writeFileSync } from 'node:fs';
import { threadId } from 'node:worker_threads';

const PATIENCE = 4000; // ms
const HELD = ['EACCES', 'EBUSY', 'EPERM'];
const sleep = (ms) => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, ms);

/**
 * All or nothing: nobody ever finds half a file. On Windows a virus scanner, a search index or a cloud folder may hold
 * the new file for a moment, and nobody can rename it: this waits for them.
 */
export function writeWhole(file, bytes) {
  const draft = `${file}.${process.pid}-${threadId}`; // others may be writing the same file
  writeFileSync(draft, bytes);
  for (let pause = 1; ; pause *= 2)
    try {
      return renameSync(draft, file);
    } catch (error) {
      if (!HELD.includes(error.code) || pause > PATIENCE / 2) throw error;
      sleep(pause);
    }
}
