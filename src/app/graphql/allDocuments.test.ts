import { readFileSync } from 'node:fs';
import { buildSchema, validate } from 'graphql';
import { expect, test } from 'vitest';
import type { Operation } from './documents';

const documentsIn = (file: string) =>
  readFileSync(`.${file}`, 'utf8').match(/\bg\.(query|mutation|subscription)\(/g)?.length ?? 0;

const isOperation = (value: unknown): value is Operation =>
  typeof value === 'object' && value !== null && 'document' in value && 'parse' in value;

/** Documents stand in files without a page or an engine around them, so that this test can load them. */
const modules = import.meta.glob<Record<string, unknown>>(['/src/**/*.{ts,tsx}', '!/src/**/*.test.*']);

test('the service answers every document that the client sends', async () => {
  const schema = buildSchema(readFileSync('service/schema.graphql', 'utf8'));
  const faults: string[] = [];
  for (const [file, load] of Object.entries(modules)) {
    const written = documentsIn(file);
    if (written === 0 || file === '/src/app/graphql/documents.ts') continue;
    const operations = Object.values(await load()).filter(isOperation);
    if (operations.length < written) faults.push(`${file}: export every operation, so that it is checked`);
    for (const { name, document } of operations)
      for (const { message } of validate(schema, document)) faults.push(`${file}: ${name}: ${message}`);
  }
  expect(faults).toEqual([]);
});
