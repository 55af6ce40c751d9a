import { afterAll, beforeAll, expect, test } from 'vitest';
import { listen, signIn, startSchool } from '../testing';

let school: Awaited<ReturnType<typeof startSchool>>;
let milo: Awaited<ReturnType<typeof signIn>>;
beforeAll(async () => {
  school = await startSchool();
  milo = await signIn(school.origin, 'newcomer');
});
afterAll(() => school?.stop());

const STUDENT = `query($userId: String!) { currentStudent(userId: $userId) {
  diagnostic { studentDiagnosticId } missions { title } } }`;
const EVENTS = `subscription($userId: String!, $id: String!) {
  event: diagnosticEvents(userId: $userId, studentDiagnosticId: $id) { __typename
    ... on DiagnosticBatchOfQuestions { questions { ... on WordGameData { wordGameContent { words { id name } } } } }
    ... on DiagnoticTerminationEvent { status } } }`;
const START = 'mutation($id: String!) { startDiagnostic(studentDiagnosticId: $id) }';
const ANSWER = `mutation($id: String!, $words: [DiagnosticWordAnswer!]!) {
  diagnosticResponse(studentDiagnosticId: $id, words: $words) }`;
const REQUEST = 'mutation($userId: String!) { requestStudentMissions(userId: $userId) }';

type Student = {
  currentStudent: { diagnostic: { studentDiagnosticId: string } | null; missions: { title: string }[] };
};
type Event = { event: { status?: string; questions?: { wordGameContent: { words: Word[] } } } };
type Word = { id: string; name: string };

const look = async () => (await milo.ask<Student>(STUDENT, { userId: milo.userId })).data.currentStudent;
const openPage = (id: string) => {
  const page = listen(school.origin, milo.accessToken, EVENTS, { userId: milo.userId, id });
  const next = async () => ((await page.next()) as unknown as Event).event;
  return { ...page, next, words: async () => (await next()).questions?.wordGameContent.words ?? [] };
};

test('a placement test goes batch by batch, counts each word once, and ends with missions', async () => {
  await milo.ask(REQUEST, { userId: milo.userId }); // the map asks when it is empty: the test comes first
  const { diagnostic, missions } = await look();
  expect(missions).toEqual([]);
  const id = diagnostic?.studentDiagnosticId ?? '';
  const answer = (words: Word[], response: string) =>
    milo.ask(ANSWER, { id, words: words.map((word) => ({ ...word, response })) });

  const early = openPage(id);
  const firstWords = early.words();
  await early.isListening;
  await milo.ask(START, { id });
  const words = await firstWords;
  await answer(words.slice(0, 2), 'x');
  await answer(words.slice(0, 2), 'another answer, from another tab');
  await milo.ask(START, { id }); // a reload

  const late = openPage(id);
  expect(await late.words()).toEqual(words.slice(2));
  const stranger = await answer([{ id: 'word-hypothesis', name: 'hypothesis' }], 'hypothesis');
  expect(stranger.errors?.[0]?.message).toContain('has not asked');

  await answer(words.slice(2), 'x');
  const asked = [...words];
  for (let event = await early.next(); event.status !== 'finished'; event = await early.next()) {
    const batch = event.questions?.wordGameContent.words ?? [];
    asked.push(...batch);
    await answer(batch, 'x');
  }
  expect(new Set(asked.map(({ name }) => name)).size).toBe(asked.length);
  expect(await look()).toMatchObject({
    diagnostic: null,
    missions: [{ title: 'Short a: cat and map' }, {}, {}, {}],
  });

  const afterwards = openPage(id); // whoever missed the end hears of it
  expect(await afterwards.next()).toMatchObject({ status: 'finished' });
  expect((await answer(words, 'late')).errors).toBeUndefined();
  for (const page of [early, late, afterwards]) await page.stop();
});

test("nobody takes another student's test", async () => {
  const ari = await signIn(school.origin, 'journey');
  expect((await ari.ask(START, { id: 'any' })).errors?.[0]?.message).toMatch(/^Not allowed/);
});
