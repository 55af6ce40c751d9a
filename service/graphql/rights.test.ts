import { afterAll, beforeAll, expect, test } from 'vitest';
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

test('fields that nobody knows, or that nothing answers yet, are named', async () => {
  const unknown = await ari.ask('{ noSuchField }');
  expect(unknown.errors?.[0]?.message).toContain('noSuchField');
  const unanswered = await ari.ask('{ getBooks(locale: en_GB) { id } }');
  expect(unanswered.errors?.[0]?.message).toContain('Query.getBooks');
});

test('when a token runs out, queries are refused and the socket closes', async () => {
  const { origin, stop } = await startSchool({ tokenLife: 2 });
  const { accessToken, ask, userId } = await signIn(origin, 'journey');
  const push = 'subscription($userId: String!) { changedGemsBalance(userId: $userId) }';
  await expect(listen(origin, accessToken, push, { userId }).next()).rejects.toMatchObject({ code: 4403 });
  expect((await ask(GEMS, { userId })).errors?.[0]?.message).toBe('Unauthorised');
  await stop();
});
