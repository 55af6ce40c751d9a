import type Sqlite from 'libsql';

const AT_ONCE = 500; // events that are forgotten while everybody else waits: some milliseconds

/** Learning events as they came, the oldest first. It knows each again that comes a second time. */
export function eventLog(database: Sqlite.Database) {
  database.exec(
    'CREATE TABLE IF NOT EXISTS events (userId TEXT, id TEXT, event TEXT, at INTEGER, PRIMARY KEY (userId, id))',
  );
  const columns = database.prepare('PRAGMA table_info(events)').all() as { name: string }[];
  // Older logs don't say when: what stands in them counts as new today.
  if (!columns.some(({ name }) => name === 'at'))
    database.exec(`ALTER TABLE events ADD COLUMN at INTEGER DEFAULT ${Date.now()}`);
  const find = database.prepare('SELECT 1 FROM events WHERE userId = ? AND id = ?');
  const write = database.prepare('INSERT INTO events VALUES (?, ?, ?, ?)');
  const forget = database.prepare(
    `DELETE FROM events WHERE at < ? AND rowid IN (SELECT rowid FROM events ORDER BY rowid LIMIT ${AT_ONCE})`,
  );
  return {
    has: (userId: string, id: string) => find.get(userId, id) !== undefined,
    add(userId: string, id: string, event: string | null) {
      write.run(userId, id, event, Date.now());
    },
    /** Takes out some that are older than this; false when there are no more. */
    forgetBefore: (time: number) => forget.run(time).changes > 0,
  };
}

export type EventLog = ReturnType<typeof eventLog>;
