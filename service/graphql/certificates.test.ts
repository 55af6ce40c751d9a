import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { certificatePage } from '../http/certificates';
import { signIn, startSchool } from '../testing';

const MAKE = readFileSync('service/documents/certificates-make.graphql', 'utf8');

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

type Answer = { certificate: { location: string } | null };

test.each([
  ['teacher', 'Ari S', 100, true, 'earned that and more'],
  ['parent', 'Ari S', 0, true, 'the parent of the child'],
  ['parent', 'Poppy N', 0, false, 'the child of other parents'],
  ['newteacher', 'Ari S', 0, false, 'in the class of another teacher'],
  ['journey', 'Ari S', 0, false, 'children ask their teacher'],
  ['teacher', 'Ari S', 99_999, false, 'nobody has so many points'],
  ['teacher', 'Ari S', -1, false, 'no such points'],
  ['teacher', '<b>Ari</b>', 0, false, 'nobody is called that'],
])('"%s" asks for a certificate for "%s" with %i points: %s, %s', async (account, name, points, isMade) => {
  const { ask } = await signIn(school.origin, account);
  const words = { certType: 'PARTICIPATION', name, points, date: '19 Mar 2027' };
  const location = (await ask<Answer>(MAKE, words)).data.certificate?.location;
  if (!isMade) return expect(location).toBeUndefined();
  const sheet = await (await fetch(location ?? '')).text();
  for (const text of ['Participation Certificate', name, `${points} points`, '19 Mar 2027'])
    expect(sheet).toContain(text);
});

test('texts stand on the sheet as texts', () => {
  const words = { kind: 'LEADERBOARD', name: '<i>A', points: 1, date: '"<script>' } as const;
  const sheet = certificatePage(words, (path) => path);
  expect(sheet).toContain('&#60;i&#62;A');
  expect(sheet).not.toContain('<script>');
  expect(sheet).toContain('1 point<');
});
