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
const offline = () => Promise.reject(new TypeError('Load failed'));
const answer = (status: number) => async () => new Response('<h1>Sorry</h1>', { status });
const hanging = slowFile(['sh'], true);
const whole = slowFile(['sh', 'i', 'p'], false);

test.each([
  { answers: [whole], result: 'ship', why: 'slow is not silent' },
  { answers: [hanging, hanging, whole], result: 'ship', why: 'it is asked for again' },
  { answers: [offline, answer(502), whole], result: 'ship', why: 'a busy line breaks now and then' },
  { answers: [answer(404), whole], result: '/word.txt: answered 404', why: 'it is missing' },
  {
    answers: [offline, offline, offline, offline, whole],
    result: '/word.txt: Load failed',
    why: 'nobody waits for ever for a line that is broken',
  },
  {
    answers: [hanging, hanging, hanging, hanging, whole],
    result: '/word.txt: fell silent',
    why: 'nor for one that hangs',
  },
])('$answers.length answers give "$result": $why', async ({ answers, result }) => {
  for (const answer of answers) fetched.mockImplementationOnce(answer);
  const read = readFile('/word.txt', (file) => file.text()).catch(({ message }: Error) => message);
  await vi.advanceTimersByTimeAsync(250_000);
  expect(await read).toBe(result);
});
