import { growingPause, wait } from '../growingPause';

/** `at` is when it happened, in milliseconds since 1970. */
export type QueuedEvent = { id: string; text: string; at: number };

/** The service has read the event and does not want it. */
export class EventRefused extends Error {}

/** Keeps one user's events from page to page, until the service has them. */
export type EventStore = {
  /** The oldest first. */
  load(): Promise<QueuedEvent[]>;
  add(event: QueuedEvent): void;
  remove(event: QueuedEvent): void;
};

type Options = {
  store: EventStore;
  /** Fails with EventRefused when the service says no, with anything else when it could not be asked. */
  deliver(event: QueuedEvent): Promise<void>;
  onGivenUp(event: QueuedEvent, reason: EventRefused): void;
};
type Waiting = QueuedEvent & {
  refusals: number;
  resolve?(): void;
  reject?(reason: Error): void;
  /** Its time is over: the attempt that is under way was the last. */
  isLate?: boolean;
};

/** A refusal may come from a passing fault of the service. Said so often, it lets the next event go first. */
const REFUSALS_BEFORE_GIVING_UP = 3;
/** The fault may last longer: each new page asks once more, until an event is so old. */
const REFUSED_FOR_GOOD = 7 * 24 * 60 * 60 * 1000;
const isOld = ({ at }: QueuedEvent) => Date.now() - at > REFUSED_FOR_GOOD;
/** A network that swallows requests without a word gives no error either. */
const LONGEST_ANSWER = 30_000;
/** Who waits for an answer waits so long for a network. */
const PATIENCE = 5000;
/** Nor does a browser whose storage hangs, and every page would wait for it. */
const LONGEST_LOADING = 3000;

export type EventQueue = ReturnType<typeof createEventQueue>;

/**
 * One user's learning events on their way to the service. None is lost and none overtakes another: the first is
 * sent until the service has it, then the next. What waits is kept in the store, so that the user's next page goes on
 * with it, whenever that opens. Two pages may send the same event: the service ignores an id that it knows.
 */
export function createEventQueue({ store, deliver, onGivenUp }: Options) {
  const waiting: Waiting[] = [];
  const onEmpty = new Set<() => void>();
  let loading = Promise.resolve();
  let isRunning = false;
  let underway: Waiting | undefined;
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function loadEarlier() {
    const kept = await store.load();
    const earlier = kept.filter(({ id }) => waiting.every((each) => each.id !== id));
    // After holidays a first refusal must not be the last.
    const refusalsOf = (event: QueuedEvent) => (isOld(event) ? 0 : REFUSALS_BEFORE_GIVING_UP - 1);
    waiting.unshift(...earlier.map((event) => ({ ...event, refusals: refusalsOf(event) })));
  }

  function letNextGo(event: Waiting) {
    failures = 0;
    leaveQueue(event);
  }

  function leaveQueue(event: Waiting) {
    waiting.splice(waiting.indexOf(event), 1);
    if (waiting.length > 0) return;
    for (const tell of onEmpty) tell();
    onEmpty.clear();
  }

  function countRefusal(event: Waiting, reason: EventRefused) {
    event.refusals += 1;
    if (event.refusals < REFUSALS_BEFORE_GIVING_UP) return;
    const isForGood = isOld(event);
    if (isForGood) store.remove(event);
    if (isForGood || event.reject) onGivenUp(event, reason);
    letNextGo(event);
    event.reject?.(reason);
  }

  function drop(event: Waiting) {
    leaveQueue(event);
    event.reject?.(new Error('The service could not be reached in time'));
  }

  async function deliverInTime(event: QueuedEvent) {
    const silence = wait(LONGEST_ANSWER).then(() => Promise.reject(new Error('The service is silent')));
    await Promise.race([deliver(event), silence]);
  }

  async function sendFirst() {
    clearTimeout(timer);
    const first = waiting[0];
    if (!isRunning || underway || !first) return;
    underway = first;
    try {
      await deliverInTime(first);
      store.remove(first);
      letNextGo(first);
      first.resolve?.();
    } catch (error) {
      failures += 1;
      if (error instanceof EventRefused) countRefusal(first, error);
      else if (first.isLate) drop(first);
    }
    underway = undefined;
    if (failures === 0) sendFirst();
    else timer = setTimeout(sendFirst, growingPause(failures));
  }

  /** A network that has just returned may stumble: the next pause is short again. */
  function sendNow() {
    failures = 0;
    sendFirst();
  }

  return {
    /** Settles when the service has the event, or will not take it. */
    send(event: QueuedEvent) {
      const sent = new Promise<void>((resolve, reject) =>
        waiting.push({ ...event, refusals: 0, resolve, reject }),
      );
      store.add(event);
      if (failures === 0) sendFirst();
      return sent;
    },
    /**
     * For what somebody waits for, such as a purchase: it happens within seconds or not at all. Fails after the first
     * refusal, and when the service cannot be reached; no later page sends the event again.
     */
    sendNowOrNever(event: QueuedEvent) {
      const sent = new Promise<void>((resolve, reject) => {
        const hurried: Waiting = { ...event, refusals: REFUSALS_BEFORE_GIVING_UP - 1, resolve, reject };
        waiting.push(hurried);
        setTimeout(() => {
          if (!waiting.includes(hurried)) return;
          if (underway === hurried) hurried.isLate = true;
          else drop(hurried);
        }, PATIENCE);
      });
      sendNow();
      return sent;
    },
    /** Sends while its user is signed in, first what earlier pages have left. */
    run() {
      isRunning = true;
      loading = Promise.race([loadEarlier(), wait(LONGEST_LOADING)]).then(sendNow);
    },
    stop() {
      isRunning = false;
      clearTimeout(timer);
    },
    sendNow,
    /** All that waits, in its order. */
    list: (): readonly QueuedEvent[] => waiting,
    async whenEmpty() {
      await loading;
      if (waiting.length > 0) await new Promise<void>((resolve) => onEmpty.add(resolve));
    },
  };
}
