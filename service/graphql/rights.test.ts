import { afterAll, beforeAll, expect, test } from 'vitest';
import { uuidOf } from '../ids';
import { client, learningEvent, listen, SEND_EVENT, signIn, startSchool } from '../testing';

let school: Awaited<ReturnType<typeof startSchool>>;
let ari: Awaited<ReturnType<typeof signIn>>;
let tess: Awaited<ReturnType<typeof signIn>>;
beforeAll(async () => {
  school = await startSchool();
  [ari, tess] = [await signIn(school.origin, 'journey'), await signIn(school.origin, 'secondary')];
});
afterAll(() => school?.stop());

const GEMS = 'query($userId: String!) { currentStudent(userId: $userId) { gems } }';

/** The same token with another payload under the old signature. */
function forged(token: string, userId: string) {
  const [head, body = '', signature] = token.split('.');
  const claims = { ...JSON.parse(atob(body)), sub: userId };
  return [head, Buffer.from(JSON.stringify(claims)).toString('base64url'), signature].join('.');
}

test('a token that is missing, forged or meant for the page is "Unauthorised"', async () => {
  const unsigned = `${btoa('{"alg":"none"}')}.${ari.accessToken.split('.')[1]}.`;
  for (const token of ['', 'null', 'nonsense', forged(tess.accessToken, ari.userId), unsigned, ari.idToken])
    expect(await client(school.origin, token)(GEMS, { userId: ari.userId })).toMatchObject({
      data: null,
      errors: [{ message: 'Unauthorised' }],
    });
});

test('what belongs to others is "Not allowed"', async () => {
  const event = (userId: string, details = {}) =>
    JSON.stringify(learningEvent(userId, 'task', 'complete', details));
  const ids = { studentMissionId: 1, studentActivityId: '1', studentActivityAttemptId: 1 };
  const tries = [
    ari.ask(GEMS, { userId: tess.userId }),
    ari.ask('mutation($userId: String!) { requestStudentMissions(userId: $userId) }', {
      userId: tess.userId,
    }),
    ari.ask(SEND_EVENT, { event: event(tess.userId) }),
    ari.ask(SEND_EVENT, { event: event(ari.userId, ids) }),
  ];
  for (const { errors } of await Promise.all(tries)) expect(errors?.[0]?.message).toMatch(/^Not allowed/);
});

type Variables = Record<string, unknown>;
const RANGES = `query($ranges: [ISODateRangeInput!]!) {
  teacherDashboardActivityStats(userIds: [], dateRanges: $ranges) { numActiveStudents } }`;
const SAVE = 'mutation($params: UpsertCustomWordListInput!) { upsertCustomWordList(params: $params) { id } }';
const NAME_MISSION = `mutation($ref: ID!, $list: ID!) { upsertCustomAssignmentRef(
  customAssignmentRef: $ref, missionTemplateId: "short-and-sweet", customWordListId: $list) { customAssignmentRef } }`;
const ASSIGN = 'mutation($params: ScheduleMissionToUserInput!) { scheduleMission(params: $params) }';
const list = uuidOf('word list Monday warm-up');
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 60 * 60 * 1000).toISOString();
const twenty = Array.from({ length: 20 }, (_, i) => `n${i}: getFeatures(featureNames: []) { name }`);

test.each<[what: string, account: string, query: string, variables: Variables, message: RegExp]>([
  [
    'a list under an id that is no text',
    'teacher',
    SAVE,
    { params: { id: [list], name: 'A', words: [] } },
    /String/,
  ],
  ['a mission that would be forgotten', 'teacher', NAME_MISSION, { ref: '__proto__', list }, /UUID/],
  ['curriculum for a student', 'journey', '{ readySubjectStrandsAndYears { name } }', {}, /^Not allowed/],
  ['templates for a student', 'journey', '{ customWordsMissionTemplates { id } }', {}, /^Not allowed/],
  ['one field again and again', 'journey', `{ ${twenty} }`, {}, /renames more than/],
  ['a list without end', 'journey', '{ __typename }', { ids: Array(2001).fill('') }, /longer than 2000/],
  [
    'a report on a thousand weeks',
    'teacher',
    RANGES,
    { ranges: Array(1000).fill({ start: hoursAgo(1), end: hoursAgo(0) }) },
    /at most 100 date ranges/,
  ],
  [
    'an assignment that is over already',
    'teacher',
    ASSIGN,
    {
      params: {
        assignerId: uuidOf('teacher teacher'),
        userIds: [],
        missions: [{ refId: 'year3-silent-letters', version: '0' }],
        scheduleAt: hoursAgo(2),
        expireAt: hoursAgo(1),
      },
    },
    /end before it starts/,
  ],
])('%s is refused in words', async (_, account, query, variables, message) => {
  const { ask } = await signIn(school.origin, account);
  expect((await ask(query, variables)).errors?.[0]?.message).toMatch(message);
});

test('friends whose ids are none are left out, and the others come', async () => {
  const query = `query($userId: String!, $ids: [String!]!) {
    currentStudent(userId: $userId) { friendsAvatars(userIds: $ids) { userId } } }`;
  const { data } = await ari.ask(query, { userId: ari.userId, ids: ['toString', '__proto__', tess.userId] });
  expect(data).toEqual({ currentStudent: { friendsAvatars: [{ userId: tess.userId }] } });
});

test('fields that nobody knows, or that nothing answers yet, are named', async () => {
  const unknown = await ari.ask('{ noSuchField }');
  expect(unknown.errors?.[0]?.message).toContain('noSuchField');
  const unanswered = await ari.ask('{ getWordTempleGames(userId: "") { moveNum } }');
  expect(unanswered.errors?.[0]?.message).toContain('Query.getWordTempleGames');
});

test('when a token runs out, queries are refused and the socket closes', async () => {
  const { origin, stop } = await startSchool({ tokenLife: 2 });
  const { accessToken, ask, userId } = await signIn(origin, 'journey');
  const push = 'subscription($userId: String!) { changedGemsBalance(userId: $userId) }';
  await expect(listen(origin, accessToken, push, { userId }).next()).rejects.toMatchObject({ code: 4403 });
  expect((await ask(GEMS, { userId })).errors?.[0]?.message).toBe('Unauthorised');
  await stop();
});
