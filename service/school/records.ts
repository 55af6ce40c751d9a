import type Sqlite from 'libsql';
import { isChanging } from './database';

type Row = { id: string; record: string };

/**
 * Records of one kind by their ids, a row of JSON each. Nothing of them stays in memory: who asks gets a copy. A change may
 * alter whatever it looks up here: the end writes back what is no longer the same. Copies from before do not belong into
 * a change. `by` is the field by which `of` finds records: the student, say, to whom they belong.
 */
export function records<Value extends object>(
  database: Sqlite.Database,
  kind: string,
  by?: keyof Value & string,
) {
  database.exec(`CREATE TABLE IF NOT EXISTS ${kind} (id TEXT PRIMARY KEY, record TEXT NOT NULL)`);
  const field = `record ->> '$.${by}'`;
  if (by) database.exec(`CREATE INDEX IF NOT EXISTS ${kind}_by_${by} ON ${kind} (${field})`);
  const find = database.prepare(`SELECT 1 FROM ${kind} WHERE id = ?`);
  const read = database.prepare(`SELECT id, record FROM ${kind} WHERE id = ?`);
  const readAll = database.prepare(`SELECT id, record FROM ${kind} ORDER BY rowid`);
  const readOf = database.prepare(`SELECT id, record FROM ${kind} WHERE ${field} = ? ORDER BY rowid`);
  const write = database.prepare(
    `INSERT INTO ${kind} VALUES (?, ?) ON CONFLICT DO UPDATE SET record = excluded.record`,
  );
  const erase = database.prepare(`DELETE FROM ${kind} WHERE id = ?`);

  /** What the change under way has looked up, each with the text that stands in the database. */
  const touched = new Map<string, { value: Value; text: string }>();
  function open({ id, record }: Row): Value {
    const known = touched.get(id);
    if (known) return known.value;
    const value = JSON.parse(record);
    if (isChanging(database)) touched.set(id, { value, text: record });
    return value;
  }
  const openAll = (rows: unknown[]) =>
    (rows as Row[]).map((row): [id: string, value: Value] => [row.id, open(row)]);

  return {
    has: (id: string) => find.get(id) !== undefined,
    get(id: string) {
      const known = touched.get(id);
      if (known) return known.value;
      const row = read.get(id) as Row | undefined;
      return row && open(row);
    },
    /** In the order in which they came, like those of `entries`. */
    of: (value: string) => openAll(readOf.all(value)).map(([, each]) => each),
    entries: (of?: string) => openAll(of === undefined ? readAll.all() : readOf.all(of)),
    set(id: string, value: Value) {
      if (!isChanging(database)) throw new Error(`Only a change alters ${kind}.`);
      const text = JSON.stringify(value);
      write.run(id, text);
      touched.set(id, { value, text });
    },
    delete(id: string) {
      erase.run(id);
      touched.delete(id);
    },
    save() {
      for (const [id, { value, text }] of touched) {
        const now = JSON.stringify(value);
        if (now !== text) write.run(id, now);
      }
    },
    endChange: () => touched.clear(),
  };
}

export type Records<Value extends object> = ReturnType<typeof records<Value>>;
