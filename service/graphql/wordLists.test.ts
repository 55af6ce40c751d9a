/** Word lists: whoever asks reads and changes only what is theirs, and pages hold what they say. */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { uuidOf } from '../ids';
import { signIn, startSchool } from '../testing';

const read = (name: string) => readFileSync(`service/documents/word-lists-${name}.graphql`, 'utf8');
const [FIND, SAVE, REMOVE, STATUS, INDEX, MY_INDEX] = [
  'find',
  'save',
  'delete-words',
  'set-status',
  'teacher-index',
  'student-index',
].map(read) as [string, string, string, string, string, string];

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

type List = { name: string; status: string; userId: string; words: { word: { id: string; name: string } }[] };
type Index = {
  customWordListsAggregateForUser: { aggregate: { count: number } };
  customWordListsIndex: List[];
};

async function open(account: string) {
  const me = await signIn(school.origin, account);
  return {
    ...me,
    save: (id: string, words: string, more = {}) =>
      me.ask(SAVE, {
        params: {
          id,
          name: 'A list',
          words: words.split(' ').map((word) => ({ id: `word-${word}` })),
          ...more,
        },
      }),
    async find(id: string) {
      const { data, errors } = await me.ask<{ findCustomWordList: List | null }>(FIND, { id });
      const list = data.findCustomWordList;
      return { list, words: list?.words.map(({ word }) => word.name).join(' '), errors };
    },
    remove: (customWordListId: string, ...words: string[]) =>
      me.ask(REMOVE, { params: { customWordListId, wordIds: words.map((word) => `word-${word}`) } }),
    setStatus: (status: string, ...ids: string[]) => me.ask(STATUS, { status, ids }),
    async index(variables = {}) {
      const { data } = await me.ask<Index>(INDEX, { limit: 10, offset: 0, ...variables });
      return {
        count: data.customWordListsAggregateForUser.aggregate.count,
        names: data.customWordListsIndex.map(({ name }) => name),
      };
    },
  };
}
const refused = /^Not allowed/;

test('removed words are gone, whichever of the two requests comes first', async () => {
  const me = await open('teacher');
  for (const isRemovedFirst of [true, false]) {
    const id = randomUUID();
    await me.save(id, 'cat hat map bag jam');
    const steps = [() => me.remove(id, 'cat', 'hat'), () => me.save(id, 'map bag jam van')];
    for (const step of isRemovedFirst ? steps : steps.reverse())
      expect((await step()).errors).toBeUndefined();
    expect((await me.find(id)).words).toBe('map bag jam van');
  }
});

test('a private list is closed to others, a shared one can be read, and only its owner changes either', async () => {
  const [owner, colleague, child] = [await open('teacher'), await open('admin'), await open('journey')];
  const id = randomUUID();
  await owner.save(id, 'cat hat map bag', { status: 'Private' });
  const expectOnlyOwnerWrites = async () => {
    for (const other of [colleague, child]) {
      const tries = [
        await other.save(id, 'dog log frog pond'),
        await other.remove(id, 'cat'),
        await other.setStatus('Archived', id),
        await other.setStatus('Shared', id),
      ];
      for (const { errors } of tries) expect(errors?.[0]?.message).toMatch(refused);
    }
    expect((await owner.find(id)).words).toBe('cat hat map bag');
  };
  expect(await colleague.find(id)).toMatchObject({
    list: null,
    errors: [{ message: expect.stringMatching(refused) }],
  });
  expect(await colleague.find(randomUUID())).toEqual({ list: null });
  await expectOnlyOwnerWrites();

  await owner.setStatus('Shared', id);
  expect((await colleague.find(id)).words).toBe('cat hat map bag');
  await expectOnlyOwnerWrites();
  expect(
    (await child.save(randomUUID(), 'cat hat map bag', { status: 'Shared' })).errors?.[0]?.message,
  ).toMatch(refused);
  expect((await child.ask(INDEX, { limit: 10, offset: 0 })).errors?.[0]?.message).toMatch(refused);
});

test('a change of several lists is made whole or not at all', async () => {
  const [owner, colleague] = [await open('newteacher'), await open('admin')];
  const id = randomUUID();
  await owner.save(id, 'cat hat map bag');
  const foreign = uuidOf('word list Words for assembly');
  expect((await owner.setStatus('Archived', id, foreign)).errors?.[0]?.message).toMatch(refused);
  expect((await owner.find(id)).list?.status).toBe('Private');
  expect((await colleague.find(foreign)).list?.status).toBe('Shared');
});

test('what students have been given keeps its words', async () => {
  const me = await open('teacher');
  const id = randomUUID();
  await me.save(id, 'cat hat map bag');
  const give = () =>
    me.ask(
      `mutation($id: ID!, $ref: ID!) { upsertCustomAssignmentRef(
        customAssignmentRef: $ref, missionTemplateId: "short-and-sweet", customWordListId: $id
      ) { customAssignmentRef } }`,
      { id, ref: randomUUID() },
    );
  await me.remove(id, 'cat');
  expect((await give()).errors?.[0]?.message).toBe('A word list needs 4 words.');
  await me.save(id, 'cat hat map bag');
  await give();
  expect((await me.save(id, 'dog log frog pond')).errors?.[0]?.message).toMatch(refused);
  expect((await me.remove(id, 'cat')).errors?.[0]?.message).toMatch(refused);
  expect((await me.find(id)).words).toBe('cat hat map bag');
});

const give = (
  giver: Awaited<ReturnType<typeof open>>,
  userId: string,
  wordListRef: string,
  refId: string,
) => {
  const templateRef = 'short-and-sweet';
  return giver.ask(readFileSync('service/documents/assignment-schedule-custom.graphql', 'utf8'), {
    ...{ customAssignmentRef: refId, missionTemplateId: templateRef, customWordListId: wordListRef },
    assignInput: {
      ...{ wordListRef, templateRef, userIds: [userId], assignerId: giver.userId },
      mission: { refId, subject: '', title: '', activities: [] },
    },
  });
};

test('a private list is open to whoever reads of it in the reports of their students, and to nobody else', async () => {
  const [owner, parent, child] = [await open('teacher'), await open('parent'), await open('journey')];
  const [id, ref] = [randomUUID(), randomUUID()];
  await owner.save(id, 'cat hat map bag');
  expect((await parent.find(id)).list).toBeNull();
  await give(owner, child.userId, id, ref);
  expect((await parent.find(id)).words).toBe('cat hat map bag');
  expect((await give(parent, child.userId, id, ref)).errors).toBeUndefined();
  for (const other of [child, await open('newteacher')]) expect((await other.find(id)).list).toBeNull();
});

test("a colleague's list stays open when a parent gives it, and the child plays the words that were given", async () => {
  const [owner, parent, child] = [await open('teacher'), await open('parent'), await open('journey')];
  const [wordListRef, refId] = [randomUUID(), randomUUID()];
  await owner.save(wordListRef, 'cat hat map bag', { status: 'Shared' });
  expect((await give(parent, child.userId, wordListRef, refId)).errors).toBeUndefined();
  expect((await owner.save(wordListRef, 'dog log frog pond')).errors).toBeUndefined();
  await owner.setStatus('Private', wordListRef);
  expect((await parent.find(wordListRef)).words).toBe('cat hat map bag');

  type Missions = {
    currentStudent: { missions: { mission: { refId: string }; activities: { id: number }[] }[] };
  };
  const { data } = await child.ask<Missions>(
    'query($userId: String!) { currentStudent(userId: $userId) { missions { mission { refId } activities { id } } } }',
    { userId: child.userId },
  );
  const mission = data.currentStudent.missions.find((each) => each.mission.refId === refId);
  const content = await child.ask(readFileSync('service/documents/activity-content.graphql', 'utf8'), {
    ...{ userId: child.userId, studentActivityId: mission?.activities[1]?.id },
    ...{ locale: 'en_GB', accent: 'British' },
  });
  expect(JSON.stringify(content.data)).toContain('sentence-hat');
});

test.each<[what: string, list: { id?: string; words?: string; name?: string }]>([
  ['three words', { words: 'cat hat map' }],
  ['an unknown word', { words: 'cat hat map zzz' }],
  ['no name', { name: ' ' }],
  ['a name that nobody sees', { name: '\u200B\u2800' }],
  ['an id that is none', { id: '__proto__' }],
])('a list with %s is refused', async (_, { id = randomUUID(), words = 'cat hat map bag', ...more }) => {
  const me = await open('newteacher');
  expect((await me.save(id, words, more)).errors).toHaveLength(1);
  expect((await me.find(id)).list).toBeNull();
});

test('two hundred lists are counted, searched and dealt out in pages', async () => {
  const me = await open('admin');
  const before = (await me.index()).count;
  const nameOf = (number: number) => (number % 2 ? `Salt & pepper #${number}` : `Week  ${number} (100%)`);
  await Promise.all(
    Array.from({ length: 200 }, (_, i) => me.save(randomUUID(), 'cat hat map bag', { name: nameOf(i + 1) })),
  );
  expect((await me.index()).count).toBe(before + 200);
  const last = await me.index({ offset: before + 195 });
  expect(last.names).toHaveLength(5);
  expect((await me.index({ offset: 1000 })).names).toEqual([]);
  const searches: [name: string, filter: string, count: number][] = [
    ['&', 'Contains', 100],
    ['#1', 'Contains', 56], // 1, 11 to 19, 101 to 199
    ['week 2', 'StartsWith', 7], // 2, 20, 22 to 28, 200
    [' (100%) ', 'EndsWith', 100],
    ['no such list', 'Contains', 0],
  ];
  for (const [name, filter, count] of searches)
    expect((await me.index({ name, filter })).count, name).toBe(count);
  expect((await me.index({ status: 'Archived' })).count).toBe(0);
});

test('students see their own lists, without those they have thrown away', async () => {
  const me = await open('journey');
  type MyIndex = {
    myWordsIndexAggregate: { aggregate: { count: number } };
    myWordsIndex: { name: string }[];
  };
  const names = async (variables = {}) =>
    (await me.ask<MyIndex>(MY_INDEX, { limit: 6, offset: 0, ...variables })).data.myWordsIndex.map(
      ({ name }) => name,
    );
  const id = randomUUID();
  await me.save(id, 'cat hat map bag', { name: 'Pets' });
  expect(await names()).toEqual(['Pets', 'My dinosaur words', 'Tricky ones']);
  expect(await names({ name: 'DINO' })).toEqual(['My dinosaur words']);
  await me.setStatus('Archived', id);
  expect(await names()).toEqual(['My dinosaur words', 'Tricky ones']);
});

test('teachers see who shares lists, search the store and ask for what it does not have', async () => {
  const [me, child] = [await open('teacher'), await open('journey')];
  type Found = { word: { name: string; audio: { source: string } } }[];
  const { data } = await me.ask<{ customWordListsAuthors: { staffProfile: { name: string } }[] }>(
    read('authors'),
  );
  const authors = data.customWordListsAuthors.map(({ staffProfile }) => staffProfile.name);
  expect(authors).toEqual(['Hanna Larkin', 'Joel Abara', 'Odile Quince']);

  const found = await me.ask<{ lookupWords: Found }>(read('search'), { name: 'oon', query: 'EndsWith' });
  expect(found.data.lookupWords.map(({ word }) => word.name)).toContain('balloon');
  const request = (word: string) => me.ask(read('request-word'), { params: { word, sentence: '' } });
  expect((await request('zzyzx')).data).toMatchObject({ requestWord: { errors: [] } });
  expect((await request('Balloon')).data).toMatchObject({ requestWord: { errors: [expect.any(String)] } });
  expect((await child.ask(read('request-word'), { params: { word: 'zzyzx' } })).errors?.[0]?.message).toMatch(
    refused,
  );

  const id = uuidOf('word list My dinosaur words');
  const game = await child.ask(read('game'), {
    id,
    userId: child.userId,
    locale: 'en_AU',
    accent: 'Australian',
  });
  expect(game.errors).toBeUndefined();
});
