/** Pages send a change again when its answer went astray: what comes twice counts once, and is answered as before. */
import { readFileSync } from 'node:fs';
import { type FieldNode, type OperationDefinitionNode, parse } from 'graphql';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { uuidOf } from '../ids';
import type { StudentMission, StudentRecord } from '../school/state';
import { learningEvent, listen, readDisk, signIn, startSchool } from '../testing';
import { schema } from './api';

const read = (name: string) => readFileSync(`service/documents/${name}.graphql`, 'utf8');

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  school = await startSchool();
});
afterAll(async () => {
  vi.useRealTimers();
  await school?.stop();
});

/** All that is known, to the letter. */
function wholeSchool() {
  const tables = readDisk<{ name: string }>(school, "SELECT name FROM sqlite_schema WHERE type = 'table'");
  return tables.map(({ name }) => [name, readDisk(school, `SELECT * FROM ${name} ORDER BY rowid`)]);
}
const recordsOf = <Value>(kind: string, userId: string) =>
  readDisk<{ record: string }>(
    school,
    `SELECT record FROM ${kind} WHERE record ->> '$.userId' = '${userId}'`,
  ).map(({ record }): Value => JSON.parse(record));

type Person = Awaited<ReturnType<typeof signIn>>;
const recordOf = ({ userId }: Person) => recordsOf<StudentRecord>('students', userId)[0] as StudentRecord;
const testOf = (me: Person) => ({ studentDiagnosticId: recordOf(me).placementTest?.id });

/** What the open pages of a student are told. */
async function openPages(me: Person) {
  const variables = { userId: me.userId, ...testOf(me) };
  const documents = ['missions-added', 'collections-changed', 'collections-gems-changed'];
  if (variables.studentDiagnosticId) documents.push('placement-test-events');
  const pages = documents.map((name) => listen(school.origin, me.accessToken, read(name), variables));
  onTestFinished(() => pages.forEach(({ stop }) => void stop()));
  const told: unknown[] = [];
  for (const { next } of pages)
    (async () => {
      for (let push = await next(); push; push = await next()) told.push(push);
    })();
  await Promise.all(pages.map(({ isListening }) => isListening));
  return async () => {
    await Promise.all(pages.map(({ hasHeardAll }) => hasHeardAll()));
    return [...told];
  };
}

type Details = Parameters<typeof learningEvent> extends [string, ...infer Rest] ? Rest : never;
const event = ({ userId }: Person, ...details: Details) => ({
  event: JSON.stringify(learningEvent(userId, ...details)),
});

/** A game of a mission as its events name it. */
function gameOf({ userId }: Person, missionRef: string, place = 0) {
  const mission = recordsOf<StudentMission>('missions', userId).find(({ ref }) => ref === missionRef);
  const game = mission?.activities[place] ?? expect.fail(`There is no game ${place} in ${missionRef}.`);
  return {
    studentMissionId: mission?.id,
    studentActivityId: game.id,
    studentActivityAttemptId: game.current.id,
  };
}

const ari = uuidOf('student journey');
const toAri = ({ userId }: Person, refs: string[], dates = {}) => ({
  params: {
    assignerId: userId,
    userIds: [ari],
    missions: refs.map((refId) => ({ refId, version: '0' })),
    ...dates,
  },
});
const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

const customAssignmentRef = uuidOf('an assignment');
const warmUp = { missionTemplateId: 'short-and-sweet', customWordListId: uuidOf('word list Monday warm-up') };
const warmUpToAri = ({ userId }: Person) => ({
  customAssignmentRef,
  ...warmUp,
  assignInput: {
    wordListRef: warmUp.customWordListId,
    templateRef: warmUp.missionTemplateId,
    userIds: [ari],
    assignerId: userId,
    mission: { refId: customAssignmentRef, subject: '', title: '', activities: [] },
  },
});
const sportsDay = uuidOf('word list Sports day');
const words = (...names: string[]) => names.map((name) => ({ id: `word-${name}`, name }));

type Change = [
  what: string,
  account: string,
  document: string,
  /** What is sent, once everything before it has happened. */
  prepare: (me: Person) => object | Promise<object>,
];
const changes: Change[] = [
  [
    'an answer',
    'journey',
    'learning-event-send',
    (me) => event(me, 'question', 'passed', { ...gameOf(me, 'year2-quick-look-back'), questionIndex: 0 }),
  ],
  [
    'the end of a mission, with its chest',
    'hugo',
    'learning-event-send',
    async (me) => {
      const first = event(me, 'task', 'complete', gameOf(me, 'year4-four-big-words'));
      await me.ask(read('learning-event-send'), first);
      const questions = [{ questionIndex: 0, passed: true }];
      return event(me, 'assessment', 'complete', { ...gameOf(me, 'year4-four-big-words', 1), questions });
    },
  ],
  [
    'the end of a film',
    'secondary',
    'learning-event-send',
    async (me) => {
      const { studentActivityId } = gameOf(me, 'year7-maps-and-journeys');
      const language = { locale: 'en_GB', accent: 'British' };
      await me.ask(read('activity-content'), { userId: me.userId, studentActivityId, ...language });
      return event(me, 'video', 'complete', {});
    },
  ],
  [
    'a chest that is opened',
    'journey',
    'learning-event-send',
    (me) => event(me, 'reward', 'accept', { chestId: recordOf(me).chests[0]?.id }),
  ],
  [
    'a crown that is bought',
    'journey',
    'learning-event-send',
    (me) => event(me, 'resource', 'purchase', { selectedItem: { item: { id: 'crown' } } }),
  ],
  [
    'trousers that are taken off',
    'journey',
    'learning-event-send',
    (me) => event(me, 'resource', 'use', { selectedItem: { item: { id: 'jeans' }, equipped: false } }),
  ],
  [
    'a turn in the arcade',
    'journey',
    'learning-event-send',
    (me) => event(me, 'game', 'purchase', { currency: 'gems', amount: 5 }, { game: 'arcade' }),
  ],
  ['a wish for missions', 'empty', 'missions-request-more', ({ userId }) => ({ userId })],
  [
    'a film of the first day',
    'mina',
    'journey-mark-seen-before',
    ({ userId }) => ({ userId, seenType: 'JOURNEY_INTRO' }),
  ],
  ['the start of a placement test', 'newcomer', 'placement-test-start', testOf],
  [
    'the last answers of its first round',
    'luca',
    'placement-test-answer',
    async (me) => {
      await me.ask(read('placement-test-start'), testOf(me));
      return { ...testOf(me), words: words(...(recordOf(me).placementTest?.batch ?? [])) };
    },
  ],
  [
    'a new word list',
    'teacher',
    'word-lists-save',
    () => ({
      params: { id: uuidOf('a new list'), name: 'Pets', words: words('cat', 'dog', 'frog', 'fish') },
    }),
  ],
  [
    'words taken out of a list',
    'teacher',
    'word-lists-delete-words',
    () => ({ params: { customWordListId: sportsDay, wordIds: ['word-jump'] } }),
  ],
  ['a list shared', 'teacher', 'word-lists-set-status', () => ({ status: 'Shared', ids: [sportsDay] })],
  [
    'a wish for a word',
    'teacher',
    'word-lists-request-word',
    () => ({ params: { word: 'brontosaurus', sentence: '' } }),
  ],
  [
    'missions given: a new one, one that was there and one that was begun',
    'teacher',
    'assignment-schedule',
    (me) => toAri(me, ['year3-silent-letters', 'year2-green-trees-and-dreams', 'year2-days-of-the-week']),
  ],
  [
    'a mission given for tomorrow',
    'teacher',
    'assignment-schedule',
    (me) => toAri(me, ['year3-bright-nights'], { scheduleAt: inDays(1), expireAt: inDays(2) }),
  ],
  [
    'a mission taken back',
    'teacher',
    'assignment-unassign',
    (me) => toAri(me, ['year2-long-a-rain-and-play']),
  ],
  ['a word list given', 'teacher', 'assignment-schedule-custom', warmUpToAri],
  [
    'a word list taken back',
    'teacher',
    'assignment-unassign-custom',
    async (me) => {
      await me.ask(read('assignment-schedule-custom'), warmUpToAri(me));
      return toAri(me, [customAssignmentRef]);
    },
  ],
];

const fieldsOf = (document: string) => {
  const [operation] = parse(read(document)).definitions as OperationDefinitionNode[];
  return operation?.selectionSet.selections.map((field) => (field as FieldNode).name.value) ?? [];
};
test('each change that the service takes has its row below', () => {
  const tried = new Set(changes.flatMap(([, , document]) => fieldsOf(document)));
  const known = Object.keys(schema.getMutationType()?.getFields() ?? {});
  expect(known.filter((name) => !tried.has(name))).toEqual([]);
});

test.each(changes)('%s, sent twice, counts once (%s, %s)', async (_, account, document, prepare) => {
  const me = await signIn(school.origin, account);
  const told = await openPages(account === 'teacher' ? await signIn(school.origin, 'journey') : me);
  const variables = { ...(await prepare(me)) };
  const before = wholeSchool();
  const first = await me.ask(read(document), variables);
  const once = { school: wholeSchool(), told: await told() };
  expect(first.errors).toBeUndefined();
  expect(once.school).not.toEqual(before);

  vi.setSystemTime(Date.now() + 5000);
  const second = await me.ask(read(document), variables);
  // No page reads how many words have gone with this very request.
  if (document !== 'word-lists-delete-words') expect(second).toEqual(first);
  expect(second.errors).toBeUndefined();
  expect({ school: wholeSchool(), told: await told() }).toEqual(once);
});
