import { benchmark } from './benchmark';
import { bytesOf, lineOf } from './line';
import { openSchool, signInAddress } from './school';
import { untilPressable } from './waitingPointer';

const FIRST_CARD = { x: 320, y: 440 };

/**
 * What a child waits for on a first visit, with an empty cache, over a school's slow line: from the choice of an account
 * until the map's first mission can be chosen.
 */
async function firstVisit() {
  const school = await openSchool();
  const page = await (await school.openWindow()).newPage();
  await page.goto(`${school.origin}/identity/login`);
  const line = await lineOf(page);
  await line.setSpeed({ latency: 50, megabits: 5 });
  const start = performance.now();
  await untilPressable(page, FIRST_CARD, () => page.goto(signInAddress(school.origin, 'journey')));
  const seconds = (performance.now() - start) / 1000;
  const bytes = bytesOf(line.take());
  // The yardstick: one file of as many bytes.
  const bareSeconds = await page.evaluate(async (last) => {
    const begin = performance.now();
    const answer = await fetch('/assets/books/pop.pdf', {
      headers: { range: `bytes=0-${last}` },
      cache: 'no-store',
    });
    await answer.arrayBuffer();
    return (performance.now() - begin) / 1000;
  }, bytes - 1);
  await school.close();
  return { bytes, seconds, bareSeconds };
}

let visit: ReturnType<typeof firstVisit> | undefined;
const theVisit = () => {
  visit ??= firstVisit();
  return visit;
};

benchmark(
  'on the wire from the sign-in page to a map that can be played',
  { budget: 900, unit: 'KiB' },
  async () => (await theVisit()).bytes / 1024,
);

benchmark(
  'the same at 5 Mbit/s and 50 ms, against one file of as many bytes',
  { budget: 3, unit: 'times' },
  async () => {
    const { seconds, bareSeconds } = await theVisit();
    return seconds / bareSeconds;
  },
);
