import type { CDPSession, Page } from 'playwright';
import { benchmark } from './benchmark';
import { openSchool, see, signInAddress } from './school';

const FIRST_CARD = { x: 320, y: 440 };
const LINE = {
  latency: 50,
  downloadThroughput: 5_000_000 / 8,
  uploadThroughput: 1_000_000 / 8,
  offline: false,
};

/** What a child waits for: from the choice of an account until the map's first mission can be chosen. */
async function untilPlayable(page: Page, origin: string) {
  const moving = setInterval(() => {
    page.mouse.move(FIRST_CARD.x + Math.random(), FIRST_CARD.y).catch(() => {});
  }, 50);
  await page.goto(signInAddress(origin, 'journey'));
  await see(page.locator('body')).toHaveCSS('cursor', 'pointer');
  clearInterval(moving);
}

async function countBytes(network: CDPSession) {
  const files = new Map<string, { url: string; bytes: number }>();
  await network.send('Network.enable');
  network.on('Network.responseReceived', ({ requestId, response }) =>
    files.set(requestId, { url: response.url, bytes: 0 }),
  );
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const file = files.get(requestId);
    if (file) file.bytes = encodedDataLength;
  });
  return () => [...files.values()];
}

/** A first visit, with an empty cache, over a school's slow line. */
async function firstVisit() {
  const school = await openSchool();
  const page = await (await school.openWindow()).newPage();
  const network = await page.context().newCDPSession(page);
  await page.goto(`${school.origin}/identity/login`);
  const files = await countBytes(network);
  await network.send('Network.emulateNetworkConditions', LINE);
  const start = performance.now();
  await untilPlayable(page, school.origin);
  const seconds = (performance.now() - start) / 1000;
  const loaded = files();
  const bytes = loaded.reduce((sum, file) => sum + file.bytes, 0);
  if (process.env.SHOW_FILES)
    for (const file of loaded.toSorted((a, b) => b.bytes - a.bytes))
      process.stderr.write(`${file.bytes} ${file.url}\n`);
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
