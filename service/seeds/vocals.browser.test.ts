import { expect, test } from 'vitest';
import { games } from '../../src/activityKinds';
import { vocals } from './vocals';

type Assets = { REQUIRED_EXTRAS?: readonly { name: string }[] };
const assets = import.meta.glob<Assets>('../../src/tarnwick/games/*/assets.ts');

test('the school says all that its games ask for: one that misses a clip does not start', async () => {
  const missing: string[] = [];
  for (const [code, { folder }] of Object.entries(games)) {
    const { REQUIRED_EXTRAS = [] } = (await assets[`../../src/tarnwick/games/${folder}/assets.ts`]?.()) ?? {};
    for (const { name } of REQUIRED_EXTRAS)
      if (!Object.hasOwn(vocals[code] ?? {}, name)) missing.push(`"${name}" of "${code}"`);
  }
  expect(missing, 'service/seeds/vocals.ts has no text for them').toEqual([]);
});
