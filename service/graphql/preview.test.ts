import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { ownLists } from '../seeds/ownLists';
import { signIn, startSchool } from '../testing';

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

type Activity = { contentId: string; contentVersion: string; contentKind: string; kind: string };
type Content = { __typename: string; kind?: string; wordGameContent?: { words: { name: string }[] } };

const GET_CONTENT = readFileSync('service/documents/activity-preview-content.graphql', 'utf8');
async function visitor(account: string) {
  const { ask } = await signIn(school.origin, account);
  const preview = async ({ contentId, contentVersion, contentKind, kind }: Activity) => {
    const params = { contentId, contentVersion, contentKind, kind, locale: 'en_GB', accent: 'British' };
    const { data, errors } = await ask<{ getContent: Content } | null>(GET_CONTENT, { params });
    return errors?.[0]?.message ?? data?.getContent;
  };
  return { ask, preview };
}

test('grown-ups can try out every kind of activity that the curriculum names; students cannot', async () => {
  const teacher = await visitor('teacher');
  const MISSIONS = `query($year: Quenmoor_YearLevel!) { Quenmoor_missions(year: $year) {
    activities { contentId contentVersion contentKind kind } } }`;
  const byKind = new Map<string, Activity>();
  for (const year of ['Year2', 'Year5', 'Year6', 'Year7']) {
    const { data } = await teacher.ask<{ Quenmoor_missions: { activities: Activity[] }[] }>(MISSIONS, {
      year,
    });
    for (const { activities } of data.Quenmoor_missions)
      for (const activity of activities) byKind.set(activity.kind, activity);
  }
  expect(byKind.size).toBeGreaterThan(12);
  const [parent, student] = [await visitor('parent'), await visitor('journey')];
  for (const activity of byKind.values()) {
    expect(await teacher.preview(activity), activity.kind).toMatchObject({
      __typename: expect.not.stringMatching('UnkownGameType'),
    });
    expect(await parent.preview(activity)).toEqual(await teacher.preview(activity));
    expect(await student.preview(activity)).toMatch(/^Not allowed/);
  }
});

test("a word list can be tried out with any game by those who may read it, and nobody else's words can", async () => {
  const list = ownLists().find(({ status }) => status === 'Private');
  const words = { contentId: list?.id ?? '', contentVersion: 'custom', contentKind: 'custom_word_list' };
  const teacher = await visitor('teacher');
  const content = await teacher.preview({ ...words, kind: 'fc' });
  expect(content).toMatchObject({ __typename: 'WordGameData', kind: 'fc' });
  expect((content as Content).wordGameContent?.words).toHaveLength(list?.words.length ?? 0);
  expect(await (await visitor('newteacher')).preview({ ...words, kind: 'fc' })).toMatch(/^Not allowed/);
  for (const [change, why] of [
    [{ kind: 'wam' }, 'played with sounds'],
    [{ contentId: 'toString' }, 'no list'],
    [{ contentKind: 'word_list' }, 'no activity of the curriculum'],
  ] as const)
    expect(await teacher.preview({ ...words, kind: 'fc', ...change }), why).toMatchObject({
      __typename: 'UnkownGameType',
    });
});
