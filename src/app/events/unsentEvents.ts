import type { EventStore, QueuedEvent } from './eventQueue';

const EVENTS = 'events';

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

async function openDatabase() {
  const opening = indexedDB.open('quorvel.unsent', 1);
  opening.onupgradeneeded = () => {
    const events = opening.result.createObjectStore(EVENTS, { autoIncrement: true }); // in the order they came
    events.createIndex('id', 'id');
    events.createIndex('userId', 'userId');
  };
  const opened = await answerOf(opening);
  opened.onclose = forgetDatabase; // tablets close it while they sleep
  return opened;
}
function forgetDatabase() {
  database = undefined;
}

async function use<T>(mode: IDBTransactionMode, work: (events: IDBObjectStore) => Promise<T>) {
  database ??= openDatabase();
  try {
    const transaction = (await database).transaction(EVENTS, mode, { durability: 'strict' });
    return await work(transaction.objectStore(EVENTS));
  } catch (error) {
    forgetDatabase();
    console.warn(`Unsent learning events: ${(error as Error).message}`);
  }
}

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
      const found = await use<QueuedEvent[]>('readonly', (events) =>
        answerOf(events.index('userId').getAll(userId)),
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
