import { growingPause } from '../growingPause';

export type QueuedEvent = { id: string; text: string };

/** The service has read the event and does not want it. */
export class EventRefused extends Error {}

type Options = {
  userId: string;
  /** Fails with EventRefused when the service says no, with anything else when it could not be asked. */
  deliver(event: QueuedEvent): Promise<void>;
  storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;
  onGivenUp(event: QueuedEvent, reason: EventRefused): void;
};
type Waiting = QueuedEvent & { resolve?(): void; reject?(reason: Error): void };

/** A refusal may come from a passing fault of the service; said so often, it is meant. */
const REFUSALS_BEFORE_GIVING_UP = 3;

export type EventQueue = ReturnType<typeof createEventQueue>;

/**
 * One user's learning events on their way to the service. None is lost and none overtakes another: the first is
 * sent until the service has it, then the next. What waits is mirrored in the tab's storage, so a reload goes on
 * with it. The service ignores an id that it knows, so sending again is always safe.
 */
export function createEventQueue({ userId, deliver, storage, onGivenUp }: Options) {
  const key = `quorvel.events:${userId}`;
  const waiting: Waiting[] = JSON.parse(storage.getItem(key) ?? '[]');
  const onEmpty = new Set<() => void>();
  let isRunning = false;
  let isSending = false;
  let failures = 0;
  let refusals = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function mirror() {
    try {
      if (waiting.length === 0) storage.removeItem(key);
      else storage.setItem(key, JSON.stringify(waiting.map(({ id, text }) => ({ id, text }))));
    } catch {
      // a full storage costs the safety of a reload, not the event
    }
  }

  function takeFirst() {
    failures = 0;
    refusals = 0;
    const first = waiting.shift();
    mirror();
    if (waiting.length === 0) {
      for (const tell of onEmpty) tell();
      onEmpty.clear();
    }
    return first;
  }

  async function sendFirst() {
    clearTimeout(timer);
    const first = waiting[0];
    if (!isRunning || isSending || !first) return;
    isSending = true;
    try {
      await deliver(first);
      takeFirst()?.resolve?.();
    } catch (error) {
      failures += 1;
      const refusal = error instanceof EventRefused ? error : undefined;
      if (refusal) refusals += 1;
      if (refusal && refusals >= REFUSALS_BEFORE_GIVING_UP) {
        onGivenUp(first, refusal);
        takeFirst()?.reject?.(refusal);
      }
    }
    isSending = false;
    if (failures === 0) sendFirst();
    else timer = setTimeout(sendFirst, growingPause(failures));
  }

  return {
    /** Settles when the service has the event, or will not take it. */
    send(event: QueuedEvent) {
      const sent = new Promise<void>((resolve, reject) => waiting.push({ ...event, resolve, reject }));
      mirror();
      if (failures === 0) sendFirst();
      return sent;
    },
    /** Sends while its user is signed in; also the way to try again at once. */
    run() {
      isRunning = true;
      failures = 0; // a network that has just returned may stumble: the next pause is short again
      sendFirst();
    },
    stop() {
      isRunning = false;
      clearTimeout(timer);
    },
    whenEmpty: () =>
      new Promise<void>((resolve) => {
        if (waiting.length === 0) resolve();
        else onEmpty.add(resolve);
      }),
  };
}
