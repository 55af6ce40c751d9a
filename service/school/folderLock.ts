import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Sqlite from 'libsql';

/** The folder belongs to a service that still runs: two would overwrite each other's saves. */
export class FolderInUse extends Error {}

/**
 * Makes the folder this service's own until the returned function is called, or its process is gone: the system ends a
 * database's lock with the process that holds it. The number of a process would not do: another may have it later.
 */
export function lockFolder(folder: string) {
  mkdirSync(folder, { recursive: true });
  const lock = new Sqlite(join(folder, 'service.lock'));
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    if ((error as { code?: string }).code !== 'SQLITE_BUSY') throw error;
    throw new FolderInUse('Another service runs this school already.');
  }
  return () => lock.close();
}
