import type Sqlite from 'libsql';

/**
 * Records of one kind by their ids, a row of JSON each. In memory are all of them or, where `most` is given, those that
 * were used last. Whatever a change looks up here it may change, for all of it is written back in the end: records that
 * were looked up before do not belong into a change.
 */
export function records<Value extends object>(
  database: Sqlite.Database,
  kind: string,
  most = Number.POSITIVE_INFINITY,
) {
  database.exec(`CREATE TABLE IF NOT EXISTS ${kind} (id TEXT PRIMARY KEY, record TEXT NOT NULL)`);
  const find = database.prepare(`SELECT 1 FROM ${kind} WHERE id = ?`);
  const read = database.prepare(`SELECT record FROM ${kind} WHERE id = ?`);
  const write = database.prepare(
    `INSERT INTO ${kind} VALUES (?, ?) ON CONFLICT DO UPDATE SET record = excluded.record`,
  );
  const erase = database.prepare(`DELETE FROM ${kind} WHERE id = ?`);

  const inMemory = new Map<string, Value>(); // the longest unused first
  const touched = new Map<string, Value | undefined>(); // by the change that is under way

  function keep(id: string, value: Value) {
    inMemory.delete(id);
    inMemory.set(id, value);
    for (const unused of inMemory.keys()) {
      if (inMemory.size <= most) return;
      inMemory.delete(unused);
    }
  }
  function load(id: string) {
    const row = read.get(id) as { record: string } | undefined;
    if (row) keep(id, JSON.parse(row.record));
    return inMemory.get(id);
  }
  if (most === Number.POSITIVE_INFINITY)
    for (const row of database.prepare(`SELECT id FROM ${kind}`).all()) load((row as { id: string }).id);

  return {
    has: (id: string) => (touched.has(id) ? touched.get(id) : find.get(id)) !== undefined,
    get(id: string) {
      if (touched.has(id)) return touched.get(id);
      const value = inMemory.get(id) ?? load(id);
      if (!value) return undefined;
      keep(id, value);
      if (database.inTransaction) touched.set(id, value);
      return value;
    },
    set(id: string, value: Value) {
      keep(id, value);
      touched.set(id, value);
    },
    delete(id: string) {
      inMemory.delete(id);
      touched.set(id, undefined);
    },
    /** Those in memory. */
    entries: () => [...inMemory],
    save() {
      for (const [id, value] of touched)
        if (value) write.run(id, JSON.stringify(value));
        else erase.run(id);
    },
    /** What could not be saved is read anew: it has never happened. */
    endChange(isSaved: boolean) {
      const ids = [...touched.keys()];
      touched.clear();
      if (isSaved) return;
      for (const id of ids) {
        inMemory.delete(id);
        load(id);
      }
    },
  };
}

export type Records<Value extends object> = ReturnType<typeof records<Value>>;
