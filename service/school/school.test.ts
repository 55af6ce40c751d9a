/** What a school remembers, whatever happens to its service. */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Sqlite from 'libsql';
import { expect, test, vi } from 'vitest';
import { killAtWork } from '../endurance/killAtWork';
import { findAccount } from '../seeds/people';
import {
  learningEvent,
  listen,
  PATIENCE,
  readDisk,
  removeFolder,
  renew,
  SEND_EVENT,
  signIn,
  startSchool,
} from '../testing';

const newFolder = () => mkdtempSync(join(tmpdir(), 'quorvel-school-'));
const arcade = (userId: string, verb: 'purchase' | 'submit', details: object, id?: string) => ({
  event: JSON.stringify(learningEvent(userId, 'game', verb, details, { game: 'arcade', id })),
});
const oneGem = { currency: 'gems', amount: 1 };
async function gemsOf({ ask, userId }: Awaited<ReturnType<typeof signIn>>) {
  const query = `{ currentStudent(userId: "${userId}") { gems } }`;
  return (await ask<{ currentStudent: { gems: number } }>(query)).data.currentStudent.gems;
}

test('a service that is killed at work loses no answer, and counts none twice', async () => {
  const { answers, wrong } = await killAtWork(4);
  expect(answers).toBeGreaterThan(4);
  expect(wrong).toBe(0);
});

test('what could not be saved has not happened, and is done once when it is asked for again', async () => {
  const school = await startSchool();
  const ari = await signIn(school.origin, 'journey');
  const gems = await gemsOf(ari);
  const pushed = listen(
    school.origin,
    ari.accessToken,
    'subscription($userId: String!) { changedGemsBalance(userId: $userId) }',
    { userId: ari.userId },
  );
  const push = pushed.next();
  await pushed.isListening;
  const purchase = arcade(ari.userId, 'purchase', oneGem);

  const disk = new Sqlite(join(school.dataFolder, 'school.db'));
  disk.exec("CREATE TRIGGER full BEFORE UPDATE ON students BEGIN SELECT RAISE(ABORT, 'no room'); END");
  expect((await ari.ask(SEND_EVENT, purchase)).errors).toHaveLength(1);
  expect(await gemsOf(ari)).toBe(gems);
  disk.exec('DROP TRIGGER full');

  for (const _ of [1, 2]) expect((await ari.ask(SEND_EVENT, purchase)).errors).toBeUndefined();
  expect(await gemsOf(ari)).toBe(gems - 1);
  expect(await push).toEqual({ changedGemsBalance: gems - 1 });
  expect(readDisk(school, 'SELECT event FROM events')).toEqual([purchase]);
  await pushed.stop();
  await school.stop();
});

test('a full disk keeps nobody out, and who signed in meanwhile still is after a restart', async () => {
  const school = await startSchool();
  const disk = new Sqlite(join(school.dataFolder, 'school.db'));
  disk.exec("CREATE TRIGGER full BEFORE INSERT ON sessions BEGIN SELECT RAISE(ABORT, 'no room'); END");
  const ari = await signIn(school.origin, 'journey');
  expect(await gemsOf(ari)).toBe(42);
  await fetch(`${school.origin}/identity/logout`, { headers: { cookie: ari.cookie } });
  expect((await renew(school.origin, ari.cookie)).error).toBe('login_required');

  const lena = await signIn(school.origin, 'lena');
  disk.exec('DROP TRIGGER full');
  await signIn(school.origin, 'kofi');
  await school.close();
  const port = Number(new URL(school.origin).port);
  const { origin, stop } = await startSchool({ port, dataFolder: school.dataFolder });
  // The first try may still go out on a connection to the service of before.
  const answers = [ari, lena].map(({ cookie }) => vi.waitFor(() => renew(origin, cookie), PATIENCE));
  expect((await Promise.all(answers)).map(({ error }) => error)).toEqual(['login_required', '']);
  await stop();
});

test('a mission can be played on when its games have changed since it was given', async () => {
  const school = await startSchool();
  const disk = new Sqlite(join(school.dataFolder, 'school.db'));
  const rename = disk.prepare('UPDATE missions SET record = replace(record, ?, ?)');
  rename.run('telling-stories-1-fc', 'telling-stories-7-fc'); // stands elsewhere now
  rename.run('telling-stories-3-mem', 'telling-stories-3-sw'); // no longer part of it
  disk.close();
  const { ask, userId } = await signIn(school.origin, 'journey');
  type Activity = { id: number; activity: { kind: string } };
  type Missions = { currentStudent: { missions: { title: string; activities: Activity[] }[] } };
  const { data } = await ask<Missions>(`{ currentStudent(userId: "${userId}") {
    missions { title activities { id activity { kind } } } } }`);
  const mission = data.currentStudent.missions.find(({ title }) => title === 'Words for telling stories');
  expect(mission?.activities.map(({ activity }) => activity.kind)).toEqual(['fc', 'smc', 'sw']);
  for (const { id, activity } of mission?.activities ?? []) {
    const content = `{ currentStudent(userId: "${userId}") { activityContent(studentActivityId: ${id}) {
      ... on WordGameData { kind wordGameContent { words { name } } } } } }`;
    const words = expect.arrayContaining([{ name: 'because' }]);
    expect((await ask(content)).data).toEqual({
      currentStudent: { activityContent: { kind: activity.kind, wordGameContent: { words } } },
    });
  }
  await school.stop();
});

const ari = findAccount('journey')?.userId ?? '';
const [yesterday, today] = [Date.now() - 24 * 60 * 60 * 1000, Date.now()];
/** A completed mission, with every answer that was ever given. */
const oldMission = {
  ...{ id: 1, ref: 'year1-short-a', assignment: null, showsFrom: 0, showsUntil: null, completedAt: today },
  activities: [
    {
      ...{ id: 2, ref: 'year1-short-a-1-fc' },
      current: { id: 3, questionIndex: 0, exercise: null, results: {} },
      finished: [
        {
          ...{ id: 4, questionIndex: 3, exercise: null },
          results: { 0: { passed: true, at: yesterday }, 3: { passed: false, at: yesterday } },
        },
      ],
    },
  ],
};
const oldStudent = { gems: 30, missions: [oldMission], lastLogin: yesterday };
const oldSession = { userId: ari, mark: 'a mark', since: Date.now() };

test.each<[form: string, write: (folder: string) => void]>([
  [
    'in a JSON file',
    (folder) => {
      const students = { [ari]: { ...oldStudent, countedEvents: ['sent before'] } };
      const sessions = { 'a cookie': oldSession };
      writeFileSync(join(folder, 'school.json'), JSON.stringify({ nextId: 5000, sessions, students }));
    },
  ],
  [
    'with all of a student in one record',
    (folder) => {
      const disk = new Sqlite(join(folder, 'school.db'));
      const rows = { counters: { ids: { next: 5000 } }, sessions: { 'a cookie': oldSession } };
      for (const [kind, records] of Object.entries({ ...rows, students: { [ari]: oldStudent } })) {
        disk.exec(`CREATE TABLE ${kind} (id TEXT PRIMARY KEY, record TEXT NOT NULL)`);
        for (const [id, record] of Object.entries(records))
          disk.prepare(`INSERT INTO ${kind} VALUES (?, ?)`).run(id, JSON.stringify(record));
      }
      disk.exec(`CREATE TABLE events (userId TEXT, id TEXT, event TEXT, PRIMARY KEY (userId, id));
        INSERT INTO events VALUES ('${ari}', 'sent before', '{}')`);
      disk.close();
    },
  ],
])('a school that was kept %s goes on, and is taken over once', async (_, write) => {
  const dataFolder = newFolder();
  write(dataFolder);
  for (const gems of [30, 29]) {
    const { origin, close } = await startSchool({ dataFolder });
    expect((await renew(origin, `session_${new URL(origin).port}=a cookie`)).error).toBe('');
    const me = await signIn(origin, 'journey');
    expect(await gemsOf(me)).toBe(gems);
    for (const id of ['sent before', undefined])
      await me.ask(SEND_EVENT, arcade(ari, 'purchase', oneGem, id));

    const query = `{ currentStudent(userId: "${ari}") { missions {
      averageAccuracy activities { previousAttempts { numComplete numCorrect } } } } }`;
    expect((await me.ask(query)).data).toEqual({
      currentStudent: {
        missions: [
          { averageAccuracy: 25, activities: [{ previousAttempts: [{ numComplete: 4, numCorrect: 1 }] }] },
        ],
      },
    });
    const teacher = await signIn(origin, 'teacher');
    const day = (at: number) => ({
      start: new Date(at - 1).toISOString(),
      end: new Date(at + 1).toISOString(),
    });
    const activity = `query($days: [ISODateRangeInput!]!, $userIds: [String!]) {
      teacherDashboardActivityStats(userIds: $userIds, dateRanges: $days) { numActiveStudents numWorkingToward } }`;
    expect((await teacher.ask(activity, { days: [yesterday, today].map(day), userIds: [ari] })).data).toEqual(
      {
        teacherDashboardActivityStats: [
          { numActiveStudents: 1, numWorkingToward: 0 },
          { numActiveStudents: 1, numWorkingToward: 1 },
        ],
      },
    );
    await close();
  }
  removeFolder(dataFolder);
});
