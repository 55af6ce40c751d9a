import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { chooseOption } from '../../../src/exercises/model/responses';
import { readState, writeState } from '../../../src/exercises/model/stateSerialization';
import { learningEvent, listen, SEND_EVENT, signIn, startSchool } from '../../testing';

type Attempt = {
  id: number;
  state: string | null;
  questionIndex: number;
  numComplete: number;
  numCorrect: number;
  accuracy: number;
};
type Activity = {
  id: number;
  complete: boolean;
  attemptAggregates: unknown;
  currentAttempt: Attempt;
  previousAttempts: Attempt[];
};
type Mission = {
  id: number;
  title: string;
  complete: boolean;
  averageAccuracy: number;
  activities: Activity[];
};
type Student = {
  gems: number;
  missions: Mission[];
  rewards: { id: string; rarity: string; source: { id: number } | null; items: unknown[] }[];
};

type Purse = { gems: number; tiles: number };

const STUDENT = `query($userId: String!) { currentStudent(userId: $userId) {
  gems
  rewards { id rarity source { ... on StudentMission { id } } items { __typename ... on ChestGem { quantity } } }
  missions { id title complete averageAccuracy activities { id complete attemptAggregates { attempts bestScore }
    currentAttempt { ...A } previousAttempts { ...A } } } } }
  fragment A on StudentActivityAttempt { id state questionIndex numComplete numCorrect accuracy }`;

let school: Awaited<ReturnType<typeof startSchool>>;
let me: Awaited<ReturnType<typeof signIn>>;
beforeAll(async () => {
  school = await startSchool();
});
beforeEach(async () => {
  me = await signIn(school.origin, 'journey');
});
afterAll(() => school?.stop());

const read = async () =>
  (await me.ask<{ currentStudent: Student }>(STUDENT, { userId: me.userId })).data.currentStudent;
const missionOf = (student: Student, title: string) => {
  const found = student.missions.find((mission) => mission.title === title);
  if (!found) throw new Error(`no mission ${title}`);
  return found;
};
const send = (event: unknown) =>
  me.ask(SEND_EVENT, { event: typeof event === 'string' ? event : JSON.stringify(event) });

/** Sends events of one activity's current attempt. */
const player = ({ id }: Mission, activity: Activity) => {
  const ids = {
    studentMissionId: id,
    studentActivityId: String(activity.id),
    studentActivityAttemptId: activity.currentAttempt.id,
  };
  return (
    type: 'task' | 'question' | 'assessment',
    verb: 'start' | 'passed' | 'failed' | 'complete',
    more = {},
    event = {},
  ) => send(learningEvent(me.userId, type, verb, { ...ids, ...more }, event));
};

test('answers are kept question by question, whatever order they come in', async () => {
  const before = missionOf(await read(), 'Long e: tree and dream');
  const activity = before.activities[0] as Activity;
  const play = player(before, activity);
  const at = (second: number) => ({ timestamp: `2026-03-05T09:07:0${second}+10:30` });
  await play('question', 'start', { questionIndex: 2, state: '{"saved":2}' }, at(4));
  await play('question', 'passed', { questionIndex: 2, state: '' }, at(5));
  await play('question', 'failed', { questionIndex: 0, state: '{"saved":0}' }, at(1));
  await play('question', 'failed', { questionIndex: 1 }, at(3));
  await play('question', 'passed', { questionIndex: 1 }, at(2)); // older than the answer that stands
  expect(missionOf(await read(), before.title).activities[0]?.currentAttempt).toEqual({
    id: activity.currentAttempt.id,
    state: '{"saved":2}',
    questionIndex: 2,
    numComplete: 3,
    numCorrect: 1,
    accuracy: 34,
  });
});

test('an older tab can add to an attempt that has ended, and spoils nothing', async () => {
  const before = missionOf(await read(), 'Quick look back');
  const activity = before.activities[0] as Activity;
  const play = player(before, activity);
  for (const questionIndex of [0, 1]) await play('question', 'passed', { questionIndex });
  await play('task', 'complete');
  for (const questionIndex of [0, 1]) await play('question', 'failed', { questionIndex });
  await play('question', 'passed', { questionIndex: 2 });
  const after = missionOf(await read(), before.title).activities[0];
  expect(after?.previousAttempts).toMatchObject([{ numComplete: 3, numCorrect: 3 }]);
});

/** An exercise as a page saves it: right answers to some questions, and none to others that were handed in with them. */
const savedExercise = (right: number[], leftOpen: number[] = []) =>
  writeState({
    questionStates: right.map((questionIndex) => ({ questionIndex, responses: [chooseOption('tree')] })),
    markStates: [...right, ...leftOpen].map((questionIndex) => ({
      questionIndex,
      mark: { questionCorrect: right.includes(questionIndex), answer: ['tree'], incorrectResponses: [] },
    })),
    mode: 'Activity',
    questionsComplete: right.length + leftOpen.length,
    questionsCorrect: right.length,
    questionsIncorrect: leftOpen.length,
  });

test.each([
  { title: 'Tug!', order: ['tablet', 'phone'] as const },
  { title: 'Hic!', order: ['phone', 'tablet'] as const },
])('a question left open on one device takes no answer from another: $order', async ({ title, order }) => {
  const before = missionOf(await read(), title);
  const play = player(before, before.activities[0] as Activity);
  const devices = {
    tablet: () => play('question', 'passed', { questionIndex: 0, state: savedExercise([0]) }),
    async phone() {
      await play('question', 'passed', { questionIndex: 1, state: savedExercise([1]) });
      await play('question', 'failed', { questionIndex: 0, state: savedExercise([1], [0]) });
      await play('task', 'complete');
    },
  };
  for (const device of order) await devices[device]();
  await play('question', 'failed', { questionIndex: 0, state: savedExercise([1], [0]) });
  const after = missionOf(await read(), title).activities[0];
  expect(after?.previousAttempts).toMatchObject([{ numComplete: 2, numCorrect: 2 }]);
});

test('the saved exercise holds the answers of all devices', async () => {
  const mission = missionOf(await read(), 'Pop!');
  const play = player(mission, mission.activities[0] as Activity);
  for (const question of [2, 0, 1])
    await play('question', 'passed', { questionIndex: question, state: savedExercise([question]) });
  await play('question', 'start', { questionIndex: 3, state: savedExercise([], [2]) });
  const { state } = (missionOf(await read(), 'Pop!').activities[0] as Activity).currentAttempt;
  expect(readState(`${state}`)).toMatchObject({ questionsComplete: 3, questionsCorrect: 3 });
});

test('a device whose clock is behind goes on with the saved exercise', async () => {
  const mission = missionOf(await read(), 'The box that hums');
  const activity = mission.activities[0] as Activity;
  const ids = {
    studentMissionId: mission.id,
    studentActivityId: String(activity.id),
    studentActivityAttemptId: activity.currentAttempt.id,
  };
  const start = (state: string, timestamp: string) =>
    send(learningEvent(me.userId, 'question', 'start', { ...ids, questionIndex: 0, state }, { timestamp }));
  await start('at school', '2026-03-05T10:00:00Z');
  await start('at school', '2026-03-05T08:00:00Z');
  await start('at home', '2026-03-05T08:00:05Z');
  const now = missionOf(await read(), 'The box that hums').activities[0] as Activity;
  expect(now.currentAttempt.state).toBe('at home');
});

test('a finished mission gives its chest once, and the chest its gems once', async () => {
  const before = await read();
  const mission = missionOf(before, 'Words for telling stories');
  for (const activity of mission.activities) {
    const play = player(mission, activity);
    await play('question', 'passed', { questionIndex: 0 });
    await play('task', 'complete');
    await play('task', 'complete');
  }
  // Retry: another attempt at an activity of the finished mission
  const retried = missionOf(await read(), mission.title).activities[0] as Activity;
  await player(mission, retried)('question', 'failed', { questionIndex: 0 });
  await player(mission, retried)('assessment', 'complete', { questions: [], state: '' });

  const after = await read();
  expect(missionOf(after, mission.title)).toMatchObject({ complete: true, averageAccuracy: 100 });
  expect(missionOf(after, mission.title).activities[0]?.attemptAggregates).toEqual({
    attempts: 2,
    bestScore: 100,
  });
  const chests = after.rewards.filter(({ source }) => source?.id === mission.id);
  expect(chests).toMatchObject([{ rarity: 'GEM', items: [{ quantity: 12 }] }]);

  const pushed = listen(
    school.origin,
    me.accessToken,
    'subscription($userId: String!) { changedGemsBalance(userId: $userId) }',
    { userId: me.userId },
  );
  const push = pushed.next();
  await pushed.isListening;
  await send(learningEvent(me.userId, 'reward', 'accept', { chestId: chests[0]?.id }));
  await send(learningEvent(me.userId, 'reward', 'accept', { chestId: chests[0]?.id }));
  expect(await push).toEqual({ changedGemsBalance: before.gems + 12 });
  await pushed.stop();
  const opened = await read();
  expect([opened.gems, opened.rewards.length]).toEqual([before.gems + 12, before.rewards.length]);
});

test('an assessment brings its own results, and an event sent twice counts once', async () => {
  const mission = missionOf(await read(), "Don't and can't");
  const activity = mission.activities[1] as Activity;
  const questions = [0, 1, 2, 3].map((questionIndex) => ({ questionIndex, passed: questionIndex > 0 }));
  const once = { id: 'the same statement' };
  await player(mission, activity)('assessment', 'complete', { questions, state: '{}' }, once);
  const next = missionOf(await read(), mission.title).activities[1] as Activity;
  await player(mission, next)('assessment', 'complete', { questions, state: '{}' }, once);
  // The student looks once more at the questions: nobody opens that exercise again.
  await player(mission, activity)('question', 'start', { questionIndex: 2, state: '{"saved":2}' });
  const done = missionOf(await read(), mission.title).activities[1];
  expect(done?.attemptAggregates).toEqual({ attempts: 1, bestScore: 75 });
  expect(done?.previousAttempts).toMatchObject([{ id: activity.currentAttempt.id, state: null }]);
});

test.each([
  { account: 'empty', pays: 'gems', left: (before: Purse) => ({ ...before, gems: before.gems - 5 }) },
  { account: 'tane', pays: 'tiles', left: (before: Purse) => ({ ...before, tiles: before.tiles - 4 }) },
])(
  'the shop takes its own price in $pays, once, whatever the page claims',
  async ({ account, pays, left }) => {
    const { userId, ask } = await signIn(school.origin, account);
    const look = async (): Promise<Purse> => {
      const { data } = await ask<{ currentStudent: { gems: number; collections: { tiles: unknown[] }[] } }>(
        'query($userId: String!) { currentStudent(userId: $userId) { gems collections { tiles { id } } } }',
        { userId },
      );
      const { gems, collections } = data.currentStudent;
      return { gems, tiles: collections.flatMap(({ tiles }) => tiles).length };
    };
    const buy = (id: string, claims: object) => {
      const details = { selectedItem: { item: { id, gemPrice: -1000 }, owned: true }, ...claims };
      return ask(SEND_EVENT, {
        event: JSON.stringify(learningEvent(userId, 'resource', 'purchase', details)),
      });
    };
    const before = await look();
    await buy('crown', { currency: 'tiles', tiles: [] });
    await buy('crown', { currency: 'gems', gems: -1000 });
    expect(await look()).toEqual(left(before));
    expect((await buy('backpack', { currency: pays })).errors).toHaveLength(1); // the "g" went into the "king"
  },
);

test('the arcade takes no more than there is', async () => {
  const { gems } = await read();
  const arcade = (amount: unknown) =>
    send(learningEvent(me.userId, 'game', 'purchase', { currency: 'gems', amount }, { game: 'arcade' }));
  for (const amount of [-5, 0, 1.5, '5', 1_000_000]) expect((await arcade(amount)).errors).toHaveLength(1);
  expect((await arcade(5)).errors).toBeUndefined();
  expect((await read()).gems).toBe(gems - 5);
});

test.each([
  ['that is no JSON', 'no json', /not JSON/],
  ['without an id', '{}', /no id/],
  ['without an actor', '{"id":"1","actor":null}', /no actor/],
  ['that is too large', JSON.stringify({ text: 'a'.repeat(2_000_000) }), /larger than 1 MB/],
])('an event %s is refused in words', async (_what, event, message) => {
  expect((await send(event)).errors?.[0]?.message).toMatch(message);
});
