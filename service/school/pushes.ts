import { EventEmitter } from 'node:events';

/** What may change for a student while a page watches. */
export type Topic = 'missions' | 'gems' | 'tiles' | 'outfit' | 'purchase' | 'placementTest';
/** Why it changed; `change` is the number of gems, `itemId` what was bought. */
export type Cause = { source: string; action: string; change?: number; itemId?: string };

/** Tells the open pages of a student that something has changed. */
export function pushes() {
  const emitter = new EventEmitter();
  emitter.setMaxListeners(0);
  let announced: [event: string, cause: Cause][] = [];
  const changedAt = new Map<string, number>();
  return {
    /** Pages hear of it when the change is saved. */
    announce(userId: string, topic: Topic, cause: Cause) {
      announced.push([`${topic} ${userId}`, cause]);
    },
    endChange(isSaved: boolean) {
      const news = announced;
      announced = [];
      if (!isSaved) return;
      for (const [event] of news) changedAt.set(event, Date.now());
      for (const [event, cause] of news) emitter.emit(event, cause);
    },
    /** When it last changed while this service has run, in milliseconds; 0 when it did not. */
    lastChange: (userId: string, topic: Topic) => changedAt.get(`${topic} ${userId}`) ?? 0,
    watch(userId: string, topic: Topic, onChange: (cause: Cause) => void) {
      const event = `${topic} ${userId}`;
      emitter.on(event, onChange);
      return () => {
        emitter.off(event, onChange);
      };
    },
  };
}

/**
 * A stream of values for one reader. `start` gets the function that adds a value and answers the one that stops.
 * An async generator would not do: it cannot be stopped while it waits.
 */
export function stream<Value>(
  start: (add: (value: Value) => void) => () => void,
): AsyncIterableIterator<Value> {
  const values: Value[] = [];
  let reader: ((result: IteratorResult<Value>) => void) | undefined;
  let isOver = false;
  const stop = start((value) => {
    if (reader) reader({ value, done: false });
    else values.push(value);
    reader = undefined;
  });
  const over = { value: undefined, done: true } as const;
  return {
    [Symbol.asyncIterator]() {
      return this;
    },
    next() {
      const value = values.shift();
      if (value !== undefined) return Promise.resolve({ value, done: false });
      if (isOver) return Promise.resolve(over);
      return new Promise((resolve) => {
        reader = resolve;
      });
    },
    return() {
      if (!isOver) stop();
      isOver = true;
      reader?.(over);
      return Promise.resolve(over);
    },
  };
}
