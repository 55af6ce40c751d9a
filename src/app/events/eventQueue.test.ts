import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createEventQueue, EventRefused, type EventStore, type QueuedEvent } from './eventQueue';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

function createStore(): EventStore {
  const held = new Map<string, QueuedEvent>();
  return {
    load: async () => [...held.values()],
    add: (event) => void held.set(event.id, event),
    remove: ({ id }) => void held.delete(id),
  };
}

const seeded = (seed: number) => () => {
  seed = (seed * 48271) % 2147483647;
  return seed / 2147483647;
};

const event = (id: string | number): QueuedEvent => ({ id: String(id), text: 'event', at: Date.now() });
const onGivenUp = vi.fn();

test('with a network that fails and reloads at any moment, each event counts once and in order', async () => {
  for (let seed = 1; seed <= 40; seed += 1) {
    const random = seeded(seed);
    const store = createStore();
    const counted: string[] = [];
    let share = 0.6; // of all deliveries that fail somewhere on their way

    function openPage() {
      const page = { isOpen: true };
      const travel = () =>
        new Promise((resolve) => random() < share / 10 || setTimeout(resolve, random() * 400)); // or never
      const deliver = async ({ id }: QueuedEvent) => {
        await travel();
        if (random() < share / 2) throw new Error('lost on the way there');
        if (!counted.includes(id)) counted.push(id); // the service knows the ids that it has seen
        await travel();
        if (!page.isOpen) await new Promise(() => {}); // a page that was reloaded hears no answer
        if (random() < share) throw new Error('lost on the way back');
      };
      const queue = createEventQueue({ store, deliver, onGivenUp });
      queue.run();
      return { page, queue };
    }

    let current = openPage();
    const sent: string[] = [];
    for (let number = 0; number < 30; number += 1) {
      current.queue.send(event(number));
      sent.push(String(number));
      if (random() < 0.5) await vi.advanceTimersByTimeAsync(random() * 5000);
      if (random() < 0.2) {
        current.page.isOpen = false;
        current.queue.stop();
        current = openPage();
        await vi.advanceTimersByTimeAsync(0); // a page shows something before a child can answer
      }
    }
    share = 0;
    await vi.advanceTimersByTimeAsync(120_000);
    expect(counted, `seed ${seed}`).toEqual(sent);
  }
  expect(onGivenUp).not.toHaveBeenCalled();
});

test('the pauses between attempts grow, and a network that returns ends them', async () => {
  const deliver = vi.fn().mockRejectedValue(new Error('no network'));
  const queue = createEventQueue({ store: createStore(), deliver, onGivenUp });
  queue.run();
  queue.send(event(1));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(deliver).toHaveBeenCalledTimes(6); // at 0, 1, 3, 7, 15 and 31 seconds

  deliver.mockRejectedValueOnce(new Error('not quite back')).mockResolvedValue(undefined);
  queue.run();
  await vi.advanceTimersByTimeAsync(1000);
  await queue.whenEmpty();
  expect(deliver).toHaveBeenCalledTimes(8);
});

test('an event that the service keeps refusing lets the next one go, and is tried on later pages for a week', async () => {
  const store = createStore();
  const taken: string[] = [];
  const givenUp = vi.fn();
  let isBroken = true;
  async function deliver({ id }: QueuedEvent) {
    if (id === 'never' || (id === 'later' && isBroken)) throw new EventRefused(`no to ${id}`);
    taken.push(id);
  }
  const openPage = () => {
    const queue = createEventQueue({ store, deliver, onGivenUp: givenUp });
    queue.run();
    return queue;
  };
  const queue = openPage();
  const sent = Promise.allSettled(['never', 'later', 'next'].map((id) => queue.send(event(id))));
  await vi.advanceTimersByTimeAsync(10_000);
  expect((await sent).map(({ status }) => status)).toEqual(['rejected', 'rejected', 'fulfilled']);
  expect(taken).toEqual(['next']);

  isBroken = false;
  await openPage().whenEmpty(); // at once: nobody waits for what was refused before
  expect(taken).toEqual(['next', 'later']);
  expect(givenUp).toHaveBeenCalledTimes(2);

  vi.setSystemTime(Date.now() + 8 * 24 * 60 * 60 * 1000);
  const isOver = openPage().whenEmpty();
  await vi.advanceTimersByTimeAsync(0);
  expect(givenUp, 'one refusal is not the last word').toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(10_000);
  await isOver;
  expect(givenUp).toHaveBeenCalledTimes(3);
  expect(await store.load()).toEqual([]);
});

test.each([
  { what: 'no network', fails: () => Promise.reject(new Error('no network')), after: 5000 },
  { what: 'a service that says no', fails: () => Promise.reject(new EventRefused('too dear')), after: 0 },
  { what: 'a silent service', fails: () => new Promise<never>(() => {}), after: 30_000 },
])('what counts now or never is over after $what, on later pages too', async ({ fails, after }) => {
  const store = createStore();
  const deliver = vi.fn<() => Promise<void>>().mockImplementation(fails);
  const queue = createEventQueue({ store, deliver, onGivenUp: vi.fn() });
  queue.run();
  await vi.advanceTimersByTimeAsync(0);
  const bought = vi.fn();
  const failed = vi.fn();
  queue.sendNowOrNever(event('purchase')).then(bought, failed);
  await vi.advanceTimersByTimeAsync(after);
  expect(failed).toHaveBeenCalledTimes(1);

  deliver.mockClear().mockResolvedValue(undefined);
  const next = queue.send(event('next'));
  await vi.advanceTimersByTimeAsync(10_000);
  await next;
  expect(deliver.mock.calls).toMatchObject([[{ id: 'next' }]]);
  expect(await store.load()).toEqual([]);
  expect(bought).not.toHaveBeenCalled();
});

test('a purchase does not overtake what was done before it', async () => {
  const taken: string[] = [];
  const deliver = async ({ id }: QueuedEvent) => void taken.push(id);
  const queue = createEventQueue({ store: createStore(), deliver, onGivenUp });
  queue.send(event('chest opened'));
  const bought = queue.sendNowOrNever(event('purchase'));
  queue.run();
  await bought;
  expect(taken).toEqual(['chest opened', 'purchase']);
});

test('a purchase on its way is not given up for what another tab has left', async () => {
  const store = createStore();
  const taken: string[] = [];
  const deliver = async ({ id }: QueuedEvent) => {
    await new Promise((resolve) => setTimeout(resolve, 8000));
    taken.push(id);
  };
  const queue = createEventQueue({ store, deliver, onGivenUp });
  queue.run();
  await vi.advanceTimersByTimeAsync(0);
  const bought = queue.sendNowOrNever(event('purchase'));
  const next = queue.send(event('next'));
  store.add(event('left'));
  queue.run(); // the child is back at this tab
  await vi.advanceTimersByTimeAsync(24_000);
  await Promise.all([bought, next]);
  expect(taken).toEqual(['purchase', 'left', 'next']);
});
