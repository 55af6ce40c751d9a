import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import * as zlib from 'node:zlib';
import { writeWhole } from './writeWhole.mjs';

const COMPRESSIBLE = ['.atlas', '.css', '.fnt', '.html', '.js', '.json', '.mjs', '.svg', '.txt', '.wasm'];
const SMALLEST = 1024; // bytes: below, the headers weigh more than what is saved
const packers = { '.br': promisify(zlib.brotliCompress), '.gz': promisify(zlib.gzip) };

const timeOf = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

const filesIn = (folder) =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile())
        .map(({ parentPath, name }) => join(parentPath, name))
    : [];

/**
 * Packing takes longer than building. This remembers a folder that is about to be built anew, and returns what to
 * call afterwards: it lays the old packed copies beside the files that came out the same.
 */
export function keepPacked(folder) {
  const before = new Map(filesIn(folder).map((file) => [file, readFileSync(file)]));
  return () => {
    for (const [file, bytes] of before)
      for (const packed of Object.keys(packers).map((ending) => file + ending))
        if (before.has(packed) && existsSync(file) && readFileSync(file).equals(bytes))
          writeWhole(packed, before.get(packed));
  };
}

/** Lays a brotli and a gzip copy beside each text file of the folder, where it is missing or older. */
export async function compressFolder(folder) {
  const texts = filesIn(folder).filter(
    (file) => COMPRESSIBLE.includes(extname(file)) && statSync(file).size >= SMALLEST,
  );
  const jobs = texts.flatMap((file) =>
    Object.entries(packers).map(([ending, pack]) => ({ file, ending, pack })),
  );
  await Promise.all(
    jobs
      .filter(({ file, ending }) => timeOf(file + ending) < timeOf(file))
      .map(async ({ file, ending, pack }) => writeWhole(file + ending, await pack(readFileSync(file)))),
  );
}
