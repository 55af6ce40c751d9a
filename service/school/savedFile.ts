import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

/** Keeps a value in one JSON file. A crash in the middle of writing leaves the file of before. */
export function savedFile<Value>(file: string) {
  let writing: Promise<void> | undefined;
  let waiting: Promise<void> | undefined;

  async function write(value: Value) {
    const draft = `${file}.new`;
    await writeFile(draft, JSON.stringify(value), { flush: true });
    await rename(draft, file);
  }

  return {
    async load(): Promise<Value | undefined> {
      await mkdir(dirname(file), { recursive: true });
      const text = await readFile(file, 'utf8').catch((error) => {
        if (error.code === 'ENOENT') return undefined;
        throw error;
      });
      if (text === undefined) return undefined;
      try {
        return JSON.parse(text) as Value;
      } catch {
        const aside = `${file}.unreadable`;
        await rename(file, aside);
        console.error(`The saved school could not be read. It was set aside as ${aside}; a new one begins.`);
        return undefined;
      }
    },
    forget: () => rm(file, { force: true }),
    /** Done when the value as it is now stands on the disk. Changes made meanwhile share the next write. */
    save(value: Value): Promise<void> {
      waiting ??= (writing ?? Promise.resolve())
        .catch(() => {})
        .then(() => {
          waiting = undefined;
          writing = write(value);
          return writing;
        });
      return waiting;
    },
  };
}
