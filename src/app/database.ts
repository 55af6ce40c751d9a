/** What a request to the browser's database answers. */
export const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/**
 * A table on this computer's disk, where a closed tab, a killed browser and a power cut leave it. Work on it answers
 * nothing where the browser refuses its disk.
 */
export function createTable(database: string, table: string, prepare: (database: IDBDatabase) => void) {
  let opened: Promise<IDBDatabase> | undefined;
  function forget() {
    opened = undefined;
  }
  async function open() {
    const opening = indexedDB.open(database, 1);
    opening.onupgradeneeded = () => prepare(opening.result);
    const found = await answerOf(opening);
    found.onclose = forget; // tablets close it while they sleep
    return found;
  }

  async function attempt<T>(mode: IDBTransactionMode, work: (records: IDBObjectStore) => Promise<T>) {
    opened ??= open();
    try {
      const transaction = (await opened).transaction(table, mode, { durability: 'strict' });
      return await work(transaction.objectStore(table));
    } catch (error) {
      forget();
      throw error;
    }
  }
  return async function use<T>(mode: IDBTransactionMode, work: (records: IDBObjectStore) => Promise<T>) {
    try {
      // A tablet that has slept may have lost its database without a word.
      return await attempt(mode, work).catch(() => attempt(mode, work));
    } catch (error) {
      console.warn(`${database}: ${(error as Error).message}`);
      return undefined;
    }
  };
}
