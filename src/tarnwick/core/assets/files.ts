import { TRIES, untilAwake } from '../../../sleep';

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

/** Fetches a file whole; undefined if it fell silent on the way. */
async function fetchOnce(url: string, cache: RequestCache, signal?: AbortSignal) {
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
    const file = await fetch(url, { cache, signal: line.signal });
    if (file.status >= 500) throw new TypeError(`answered ${file.status}`); // as of a line that broke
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
 * Fetches a file and reads it as asked, so that every failure names the file. Where the line breaks or falls silent, it is
 * asked for again; a file that is missing is told of at once.
 */
export async function readFile<T>(
  url: string,
  read: (file: Response) => Promise<T>,
  signal?: AbortSignal,
): Promise<T> {
  try {
    for (let tries = 1; tries <= TRIES; tries += 1) {
      const cache = tries === 1 ? 'default' : 'reload'; // half a file may have stayed there
      const file = await fetchOnce(url, cache, signal).catch((error) => {
        if (tries === TRIES || !(error instanceof TypeError)) throw error;
        return untilAwake(tries);
      });
      if (file) return await read(file);
    }
    throw 'fell silent';
  } catch (error) {
    throw new FileError(url, error);
  }
}
