import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createEventQueue, type EventQueue, EventRefused, type QueuedEvent } from './eventQueue';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

function createStorage() {
  const held = new Map<string, string>();
  return {
    getItem: (key: string) => held.get(key) ?? null,
    setItem: (key: string, value: string) => void held.set(key, value),
    removeItem: (key: string) => void held.delete(key),
  };
}

const seeded = (seed: number) => () => {
  seed = (seed * 48271) % 2147483647;
  return seed / 2147483647;
};

const event = (id: string | number): QueuedEvent => ({ id: String(id), text: `event ${id}` });
const onGivenUp = vi.fn();

test('with a network that fails and reloads at any moment, each event counts once and in order', async () => {
  for (let seed = 1; seed <= 40; seed += 1) {
    const random = seeded(seed);
    const storage = createStorage();
    const counted: string[] = [];
    let share = 0.6; // of all deliveries that fail somewhere on their way

    function openPage() {
      const page = { isOpen: true };
      const travel = () => new Promise((resolve) => setTimeout(resolve, random() * 400));
      const deliver = async ({ id }: QueuedEvent) => {
        await travel();
        if (random() < share / 2) throw new Error('lost on the way there');
        if (!counted.includes(id)) counted.push(id); // the service knows the ids that it has seen
        await travel();
        if (!page.isOpen) await new Promise(() => {}); // a page that was reloaded hears no answer
        if (random() < share) throw new Error('lost on the way back');
      };
      const queue = createEventQueue({ userId: 'ari', deliver, storage, onGivenUp });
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
      }
    }
    share = 0;
    await vi.advanceTimersByTimeAsync(60_000);
    expect(counted, `seed ${seed}`).toEqual(sent);
  }
  expect(onGivenUp).not.toHaveBeenCalled();
});

test('the pauses between attempts grow, and a network that returns ends them', async () => {
  const deliver = vi.fn().mockRejectedValue(new Error('no network'));
  const queue = createEventQueue({ userId: 'ari', deliver, storage: createStorage(), onGivenUp });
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

test('only an event that the service keeps refusing is given up, and the next one goes', async () => {
  const taken: string[] = [];
  const deliver = async ({ id }: QueuedEvent) => {
    if (id === 'broken') throw new EventRefused('There is no such activity');
    taken.push(id);
  };
  const givenUp = vi.fn();
  const queue = createEventQueue({ userId: 'ari', deliver, storage: createStorage(), onGivenUp: givenUp });
  queue.run();
  const broken = expect(queue.send(event('broken'))).rejects.toThrow('There is no such activity');
  const next = queue.send(event('next'));
  await vi.advanceTimersByTimeAsync(10_000);
  await broken;
  await next;
  expect(taken).toEqual(['next']);
  expect(givenUp).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ id: 'broken' }),
    expect.anything(),
  );
});

test('what a child has done waits for that child, not for the next one at the computer', async () => {
  const storage = createStorage();
  const taken: string[] = [];
  const open = (userId: string): EventQueue => {
    const deliver = async ({ id }: QueuedEvent) => void taken.push(`${userId} ${id}`);
    return createEventQueue({ userId, deliver, storage, onGivenUp });
  };
  open('ari').send(event(1)); // signed out before it could leave
  const next = open('bo');
  next.run();
  await next.send(event(2));
  expect(taken).toEqual(['bo 2']);
  const again = open('ari');
  again.run();
  await again.whenEmpty();
  expect(taken).toEqual(['bo 2', 'ari 1']);
});
