import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** The folder belongs to a service that still runs: two would overwrite each other's saves. */
export class FolderInUse extends Error {}

function isRunning(id: number) {
  try {
    process.kill(id, 0);
    return true;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
}

/** Makes the folder this service's own until the returned function is called, or its process is gone. */
export function lockFolder(folder: string) {
  const file = join(folder, 'service.pid');
  mkdirSync(folder, { recursive: true });
  try {
    writeFileSync(file, String(process.pid), { flag: 'wx' });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    const owner = Number(readFileSync(file, 'utf8'));
    if (owner && isRunning(owner)) throw new FolderInUse(`The service ${owner} runs this school already.`);
    rmSync(file, { force: true }); // left by a service that was killed
    return lockFolder(folder);
  }
  return () => rmSync(file, { force: true });
}
