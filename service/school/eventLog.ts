import type Sqlite from 'libsql';

/** Learning events as they came, the oldest first. It knows each again that comes a second time. */
export function eventLog(database: Sqlite.Database) {
  database.exec(
    'CREATE TABLE IF NOT EXISTS events (userId TEXT, id TEXT, event TEXT, PRIMARY KEY (userId, id))',
  );
  const find = database.prepare('SELECT 1 FROM events WHERE userId = ? AND id = ?');
  const write = database.prepare('INSERT INTO events VALUES (?, ?, ?)');
  return {
    has: (userId: string, id: string) => find.get(userId, id) !== undefined,
    add(userId: string, id: string, event: string | null) {
      write.run(userId, id, event);
    },
  };
}
