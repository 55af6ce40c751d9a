import { afterAll, beforeAll, expect, test } from 'vitest';
import { listen, signIn, startSchool } from '../testing';

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

const ADDED = `subscription($userId: String!) { missions: studentMissionsAddedNonOptional(userId: $userId) {
  id mission { title } activities { currentAttempt { numComplete } } } }`;
const REQUEST = 'mutation($userId: String!) { requestStudentMissions(userId: $userId) }';
const OPEN = `query($userId: String!) { currentStudent(userId: $userId) {
  incompleteVisibleMissionsNonOptional { id } } }`;

test('a student without missions asks once and is given one batch', async () => {
  const { userId, accessToken, ask } = await signIn(school.origin, 'empty');
  const pages = [1, 2].map(() => listen(school.origin, accessToken, ADDED, { userId }));
  const pushes = Promise.all(pages.map((page) => page.next()));
  await Promise.all(pages.map(({ isListening }) => isListening));
  await ask(REQUEST, { userId });
  await ask(REQUEST, { userId });

  const [first, second] = (await pushes) as unknown as { missions: { id: number }[] }[];
  expect(first?.missions).toHaveLength(4);
  expect(second).toEqual(first);
  const { data } = await ask<{ currentStudent: Record<string, { id: number }[]> }>(OPEN, { userId });
  expect(data.currentStudent.incompleteVisibleMissionsNonOptional?.map(({ id }) => id)).toEqual(
    first?.missions.map(({ id }) => id),
  );
  for (const page of pages) await page.stop();
});

test('what changes between the list of a page and its first moment of listening is pushed at once', async () => {
  const [teacher, child] = [await signIn(school.origin, 'teacher'), await signIn(school.origin, 'elif')];
  await teacher.ask('mutation($params: ScheduleMissionToUserInput!) { scheduleMission(params: $params) }', {
    params: {
      assignerId: teacher.userId,
      userIds: [child.userId],
      missions: [{ refId: 'year7-the-last-word', version: '0' }],
    },
  });
  const page = listen(school.origin, child.accessToken, ADDED, { userId: child.userId });
  expect(await page.next()).toMatchObject({ missions: [{ mission: { title: 'The last word' } }] });
  await page.stop();
});

test('a mutation or a query that comes through the socket is refused in words', async () => {
  const { accessToken, userId } = await signIn(school.origin, 'empty');
  for (const [query, kind] of [
    [REQUEST, 'mutation'],
    [OPEN, 'query'],
  ] as const)
    await expect(listen(school.origin, accessToken, query, { userId }).next()).rejects.toMatchObject([
      { message: `The socket is for subscriptions: send a ${kind} by POST.` },
    ]);
});
