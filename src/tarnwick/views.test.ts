import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { expect, test } from 'vitest';

const HERE = 'src/tarnwick';
const files = readdirSync(HERE, { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /\.ts$/.test(file));
const views = files
  .filter((file) => /^(games|arcade|journey)\/(?!common\/)\w+\/index\.ts$/.test(file))
  .map(dirname);
const viewOf = (path: string) => views.find((view) => `${path}/`.startsWith(`${view}/`));

const importsOf = (file: string) =>
  [...readFileSync(join(HERE, file), 'utf8').matchAll(/\b(?:from|import) ?\(?'(\.[^']+)'/g)].map(
    ([, path = '']) => join(dirname(file), path),
  );

test('no view is imported by another, nor by a kit: what two of them need is a kit of its own', () => {
  const strangers = files.flatMap((file) =>
    importsOf(file)
      .filter((path) => viewOf(path) && viewOf(path) !== viewOf(file))
      .map((path) => `${file} imports ${path}`),
  );
  expect(strangers).toEqual([]);
});
