import { afterEach, beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { readFile } from './files';

let fetched: MockInstance<typeof fetch>;
beforeEach(() => {
  vi.useFakeTimers();
  fetched = vi.spyOn(window, 'fetch');
});
afterEach(() => {
  vi.useRealTimers();
  fetched.mockRestore();
});

/** What it hears of, it sends every 20 seconds; then the line hangs, or the file ends. */
const slowFile = (pieces: readonly string[], hangs: boolean) => async (_: unknown, init?: RequestInit) =>
  new Response(
    new ReadableStream<Uint8Array>({
      async start(file) {
        init?.signal?.addEventListener('abort', () => file.error(init.signal?.reason));
        for (const piece of pieces) {
          await new Promise((resolve) => setTimeout(resolve, 20_000));
          file.enqueue(new TextEncoder().encode(piece));
        }
        if (!hangs) file.close();
      },
    }),
  );
/** The tablet shows another app for a moment. */
const asleep = async () => {
  document.dispatchEvent(new Event('visibilitychange'));
  throw new TypeError('Load failed');
};
const offline = () => Promise.reject(new TypeError('Load failed'));
const hanging = slowFile(['sh'], true);
const whole = slowFile(['sh', 'i', 'p'], false);

test.each([
  { answers: [whole], result: 'ship', why: 'slow is not silent' },
  { answers: [hanging, hanging, whole], result: 'ship', why: 'it is asked for again' },
  { answers: [asleep, offline, whole], result: 'ship', why: 'the network comes later than the page' },
  {
    answers: [offline, whole],
    result: '/word.txt: Load failed',
    why: 'nobody waits for a line that is broken',
  },
  {
    answers: [hanging, hanging, hanging, whole],
    result: '/word.txt: fell silent',
    why: 'three times are enough',
  },
])('$answers.length answers give "$result": $why', async ({ answers, result }) => {
  for (const answer of answers) fetched.mockImplementationOnce(answer);
  const read = readFile('/word.txt', (file) => file.text()).catch(({ message }: Error) => message);
  await vi.advanceTimersByTimeAsync(200_000);
  expect(await read).toBe(result);
});
