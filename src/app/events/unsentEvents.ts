import { answerOf, createTable } from '../database';
import type { EventStore, QueuedEvent } from './eventQueue';

const use = createTable('quorvel.unsent', 'events', (database) => {
  const events = database.createObjectStore('events', { autoIncrement: true }); // in the order they came
  events.createIndex('id', 'id');
  events.createIndex('userId', 'userId');
});

/**
 * A page that closes may be gone before the database has its last events. This storage is small, but has at once what it
 * is given.
 */
function lastEventsOf(userId: string) {
  const key = `quorvel.last.${userId}`;
  function read(): QueuedEvent[] {
    try {
      return JSON.parse(localStorage.getItem(key) ?? '[]');
    } catch {
      return [];
    }
  }
  function write(events: QueuedEvent[]) {
    try {
      if (events.length > 0) localStorage.setItem(key, JSON.stringify(events));
      else localStorage.removeItem(key);
    } catch {
      // without it they are as safe as the database is quick
    }
  }
  return {
    read,
    add: (event: QueuedEvent) => write([...read(), event]),
    remove: (id: string) => write(read().filter((each) => each.id !== id)),
  };
}

/**
 * Unsent events on this computer's disk, where a closed tab, a killed browser and a power cut leave them. Each user
 * finds only their own. Without a disk to write to, events are as safe as their page.
 */
export function unsentEventsOf(userId: string): EventStore {
  const last = lastEventsOf(userId);
  return {
    async load() {
      const found = await use('readonly', (events) =>
        answerOf<QueuedEvent[]>(events.index('userId').getAll(userId)),
      );
      const ids = new Set(found?.map(({ id }) => id));
      return [...(found ?? []), ...last.read().filter(({ id }) => !ids.has(id))];
    },
    add(event) {
      if (document.hidden) last.add(event);
      use('readwrite', (events) => {
        const added = answerOf(events.add({ userId, ...event }));
        events.transaction.commit(); // or a page that closes now takes it back
        return added;
      });
    },
    remove({ id }) {
      last.remove(id);
      use('readwrite', async (events) => {
        for (const key of await answerOf(events.index('id').getAllKeys(id))) events.delete(key);
      });
    },
  };
}
