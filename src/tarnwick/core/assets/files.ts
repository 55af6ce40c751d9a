/** A file that could not be had, or could not be read; the host is told its address. */
export class FileError extends Error {
  constructor(
    readonly url: string,
    reason: unknown,
  ) {
    super(`${url}: ${reason instanceof Error ? reason.message : reason}`);
  }
}

/** Fetches a file and reads it as asked, so that every failure names the file. */
export async function readFile<T>(
  url: string,
  read: (file: Response) => Promise<T>,
  signal?: AbortSignal,
): Promise<T> {
  try {
    const file = await fetch(url, signal ? { signal } : {});
    if (!file.ok) throw `answered ${file.status}`;
    return await read(file);
  } catch (error) {
    throw new FileError(url, error);
  }
}
