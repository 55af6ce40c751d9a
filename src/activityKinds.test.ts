import { existsSync, readFileSync } from 'node:fs';
import { buildSchema, isEnumType } from 'graphql';
import { expect, test } from 'vitest';
import { activityKinds, contentKinds, games } from './activityKinds';

const schema = buildSchema(readFileSync('service/schema.graphql', 'utf8'));
function valuesOf(name: string) {
  const type = schema.getType(name);
  return isEnumType(type) ? type.getValues().map((value) => value.name) : [];
}

test.each([
  ['ContentGameKind', Object.keys(activityKinds)],
  ['Quenmoor_GameKind', Object.keys(activityKinds)],
  ['ContentContentKind', contentKinds],
  ['Quenmoor_ContentKind', contentKinds],
])('the service knows the same kinds as the catalogue: %s', (name, known) => {
  expect(valuesOf(name).sort()).toEqual(known.toSorted());
});

const texts = import.meta.glob<{ INSTRUCTION?: string }>('/src/tarnwick/games/*/texts.ts');

test.each(Object.entries(games))('the game "%s" has a view, and an instruction to say', async (_, game) => {
  const folder = `src/tarnwick/games/${game.folder}`;
  expect(existsSync(`${folder}/index.ts`), `${folder}/index.ts`).toBe(true);
  expect(await texts[`/${folder}/texts.ts`]?.(), `${folder}/texts.ts`).toHaveProperty('INSTRUCTION');
});

test('no row has kept what it was copied with', () => {
  const own = Object.values(activityKinds).flatMap(({ name, title, folder, instruction }) =>
    [name, title, folder, instruction].filter((value) => value !== undefined),
  );
  expect(own.filter((value, place) => own.indexOf(value) !== place)).toEqual([]);
});
