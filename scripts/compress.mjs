import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import * as zlib from 'node:zlib';

const COMPRESSIBLE = ['.atlas', '.css', '.fnt', '.html', '.js', '.json', '.mjs', '.svg', '.txt', '.wasm'];
const SMALLEST = 1024; // bytes: below, the headers weigh more than what is saved
const packers = { '.br': promisify(zlib.brotliCompress), '.gz': promisify(zlib.gzip) };

const timeOf = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Lays a brotli and a gzip copy beside each text file of the folder, where it is missing or older. */
export async function compressFolder(folder) {
  if (!existsSync(folder)) return;
  const files = readdirSync(folder, { recursive: true }).map((name) => join(folder, name));
  const texts = files.filter(
    (file) =>
      COMPRESSIBLE.includes(extname(file)) && statSync(file).isFile() && statSync(file).size >= SMALLEST,
  );
  const jobs = texts.flatMap((file) =>
    Object.entries(packers).map(([ending, pack]) => ({ file, ending, pack })),
  );
  await Promise.all(
    jobs
      .filter(({ file, ending }) => timeOf(file + ending) < timeOf(file))
      .map(async ({ file, ending, pack }) => writeFileSync(file + ending, await pack(readFileSync(file)))),
  );
}
