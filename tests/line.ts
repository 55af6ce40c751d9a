import type { Page } from 'playwright';

export type Loaded = { url: string; bytes: number };
type Speed = { latency: number; megabits: number };

export const bytesOf = (files: readonly Loaded[]) => files.reduce((sum, { bytes }) => sum + bytes, 0);

/** The line between a page and its school: how fast it is, and what has come over it. */
export async function lineOf(page: Page) {
  const network = await page.context().newCDPSession(page);
  let loaded = new Map<string, Loaded>();
  const underway = new Set<string>();
  const kept = new Set<string>();
  await network.send('Network.enable');
  network.on('Network.requestWillBeSent', ({ requestId }) => underway.add(requestId));
  network.on('Network.requestServedFromCache', ({ requestId }) => kept.add(requestId));
  network.on('Network.responseReceived', ({ requestId, response: { url, fromDiskCache } }) => {
    if (url.startsWith('http') && !fromDiskCache && !kept.has(requestId))
      loaded.set(requestId, { url, bytes: 0 });
  });
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    underway.delete(requestId);
    const file = loaded.get(requestId);
    if (file) file.bytes = encodedDataLength;
  });
  network.on('Network.loadingFailed', ({ requestId }) => underway.delete(requestId));

  return {
    setSpeed({ latency, megabits }: Speed) {
      const throughput = (megabits * 1_000_000) / 8;
      return network.send('Network.emulateNetworkConditions', {
        latency,
        downloadThroughput: throughput,
        uploadThroughput: throughput,
        offline: false,
      });
    },
    /** What has been loaded since the last call, without what the browser had kept. */
    take() {
      const files = [...loaded.values()];
      loaded = new Map();
      if (process.env.SHOW_FILES)
        for (const { url, bytes } of files.toSorted((a, b) => b.bytes - a.bytes))
          process.stderr.write(`${bytes} ${url}\n`);
      return files;
    },
    /** Until nothing has been asked for during two seconds. */
    async rest() {
      for (let quiet = 0; quiet < 20; quiet += 1) {
        await page.waitForTimeout(100);
        if (underway.size > 0) quiet = 0;
      }
    },
  };
}
