import { join } from 'node:path';
import Sqlite from 'libsql';

/** The school's one file. Every SQLite tool can read it and back it up, also while the service runs. */
export function openDatabase(folder: string, isFresh: boolean) {
  const database = new Sqlite(join(folder, 'school.db'));
  // FULL: what has been saved is on the disk, and no power cut takes it back.
  database.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA busy_timeout = 1000');
  const tables = database.prepare("SELECT name FROM sqlite_schema WHERE type = 'table'").all();
  const drops = tables.map((table) => `DROP TABLE ${(table as { name: string }).name};`);
  // All at once: a school that has lost some of its tables mixes up what is left.
  if (isFresh) database.exec(`BEGIN; ${drops.join(' ')} COMMIT`);
  return database;
}

/** A change is under way. (Asked of a closed database, the library ends the whole process.) */
export const isChanging = (database: Sqlite.Database) => database.open && database.inTransaction;

/** What takes part in a change: it writes its share, and then hears whether all of it is on the disk. */
export type Part = { save?: () => void; endChange: (isSaved: boolean) => void };

/** Does the work and saves it as a whole. If either fails, nothing has happened: not on the disk, and not in memory. */
export function change<Result>(database: Sqlite.Database, parts: readonly Part[], work: () => Result) {
  let isSaved = false;
  try {
    database.exec('BEGIN IMMEDIATE');
    const result = work();
    if (result instanceof Promise) throw new Error('A change waits for nothing: others would come between.');
    for (const part of parts) part.save?.();
    database.exec('COMMIT');
    isSaved = true;
    return result;
  } finally {
    if (isChanging(database)) database.exec('ROLLBACK');
    for (const part of parts) part.endChange(isSaved);
  }
}
