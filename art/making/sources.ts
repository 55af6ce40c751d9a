import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const IMPORT = /(?:from|import)\s*\(?['"](\.[^'"?]+)/g;

export const hash = (...texts: string[]) => {
  const sum = createHash('sha1');
  for (const text of texts) sum.update(text).update('\0');
  return sum.digest('base64url');
};

/** One number for a source file and all that it imports from this repository. */
export function sourcesHash(file: string) {
  const texts = new Map<string, string>();
  const read = (path: string) => {
    if (texts.has(path)) return;
    const text = readFileSync(path, 'utf8');
    texts.set(path, text);
    for (const [, name = ''] of text.matchAll(IMPORT)) {
      const base = join(dirname(path), name);
      const found = [base, `${base}.ts`, join(base, 'index.ts')].find(
        (each) => /\.\w+$/.test(each) && existsSync(each),
      );
      if (found) read(found);
    }
  };
  read(file);
  return hash(...[...texts].flat());
}

/** One number for all that turns drawings and samples into files. */
export const makersHash = () =>
  hash(
    ...['art/making', 'art/rigging'].flatMap((folder) =>
      readdirSync(folder).map((file) => readFileSync(join(folder, file), 'utf8')),
    ),
  );
