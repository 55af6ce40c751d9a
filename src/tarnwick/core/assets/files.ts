import { untilAwake, watchForSleep } from '../../../sleep';

/** A file that could not be had, or could not be read; the host is told its address. */
export class FileError extends Error {
  constructor(
    readonly url: string,
    reason: unknown,
  ) {
    super(`${url}: ${reason instanceof Error ? reason.message : reason}`);
  }
}

/** Milliseconds without a single byte: then nothing will come any more. */
const LONGEST_SILENCE = 30_000;
const TRIES = 3;

/** Fetches a file whole; undefined if it fell silent on the way. */
async function fetchOnce(url: string, signal?: AbortSignal) {
  const line = new AbortController();
  const leave = () => line.abort();
  signal?.addEventListener('abort', leave);
  let isSilent = false;
  let patience: ReturnType<typeof setTimeout> | undefined;
  const listen = () => {
    clearTimeout(patience);
    patience = setTimeout(() => {
      isSilent = true;
      line.abort();
    }, LONGEST_SILENCE);
  };
  try {
    signal?.throwIfAborted();
    listen();
    const file = await fetch(url, { signal: line.signal });
    if (!file.ok) throw `answered ${file.status}`;
    const bytes: Uint8Array<ArrayBuffer>[] = [];
    const reader = file.body?.getReader();
    for (let next = await reader?.read(); next?.value; next = await reader?.read()) {
      listen();
      bytes.push(next.value);
    }
    return new Response(new Blob(bytes, { type: file.headers.get('content-type') ?? '' }));
  } catch (error) {
    if (isSilent) return undefined;
    throw error;
  } finally {
    clearTimeout(patience);
    signal?.removeEventListener('abort', leave);
  }
}

/**
 * Fetches a file and reads it as asked, so that every failure names the file. One that falls silent is asked for again: a
 * line may hang without failing, and nobody watches a loading screen for ever.
 */
export async function readFile<T>(
  url: string,
  read: (file: Response) => Promise<T>,
  signal?: AbortSignal,
): Promise<T> {
  const sleep = watchForSleep();
  try {
    for (let tries = 1; tries <= TRIES; tries += 1) {
      const file = await fetchOnce(url, signal).catch((error) => {
        if (tries === TRIES || !sleep.hasCutOff(error)) throw error;
        return untilAwake(tries);
      });
      if (file) return await read(file);
    }
    throw 'fell silent';
  } catch (error) {
    throw new FileError(url, error);
  } finally {
    sleep.stop();
  }
}
