/** The curriculum and the templates of missions change while children learn. */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import Sqlite from 'libsql';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { learningEvent, readDisk, SEND_EVENT, signIn, startSchool } from '../testing';

type Activity = {
  id: number;
  complete: boolean;
  activity: { title: string };
  currentAttempt: { id: number };
};
type Mission = {
  id: number;
  mission: { refId: string; title: string; customInfo: { templateRef: string } | null };
  activities: Activity[];
};
type Student = { open: Mission[]; done: Mission[]; rewards: { source: { id: number } | null }[] };

const STUDENT = `query($userId: String!) { currentStudent(userId: $userId) {
  open: incompleteVisibleMissionsNonOptional { ...M } done: pagedCompletedMissionsNonOptional(page: 1) { ...M }
  rewards { source { ... on StudentMission { id } } } } }
  fragment M on NonOptionalStudentMission {
    id mission { refId title customInfo { ... on CustomWordListMission { templateRef } } }
    activities { id complete activity { title } currentAttempt { id } } }`;

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

/** The school opens again, as if its seeds had been others before. */
async function openAfter(change: (disk: Sqlite.Database) => void = () => {}) {
  await school.close();
  const disk = new Sqlite(join(school.dataFolder, 'school.db'));
  change(disk);
  disk.close();
  school = await startSchool({ dataFolder: school.dataFolder });
}
const replaceIn = (disk: Sqlite.Database, tables: string[], before: string, now: string) => {
  for (const table of tables)
    disk.prepare(`UPDATE ${table} SET record = replace(record, ?, ?)`).run(before, now);
};

async function ari() {
  const me = await signIn(school.origin, 'journey');
  const { data } = await me.ask<{ currentStudent: Student }>(STUDENT, { userId: me.userId });
  const { open, done, rewards } = data.currentStudent;
  const find = (ref: string) => [...open, ...done].find(({ mission }) => mission.refId === ref) as Mission;
  async function finish({ id }: Mission, activity: Activity) {
    const ids = {
      ...{ studentMissionId: id, studentActivityId: activity.id },
      studentActivityAttemptId: activity.currentAttempt.id,
    };
    for (const event of [
      learningEvent(me.userId, 'question', 'passed', { ...ids, questionIndex: 0 }),
      learningEvent(me.userId, 'task', 'complete', ids),
    ])
      expect((await me.ask(SEND_EVENT, { event: JSON.stringify(event) })).errors).toBeUndefined();
  }
  const refs = (missions: Mission[]) => missions.map(({ mission }) => mission.refId);
  return { ...me, find, finish, open: refs(open), done: refs(done), rewards };
}
const titlesOf = ({ activities }: Mission) => activities.map(({ activity }) => activity.title);

test('missions go on without an exercise that has gone, and end once where nothing else was left', async () => {
  const before = await ari();
  const [hic, pop, tug] = ['year2-hic-', 'year1-pop-', 'year1-tug-'].map(before.find) as [
    Mission,
    Mission,
    Mission,
  ];
  const [, riddles] = hic.activities as [Activity, Activity];
  await before.finish(hic, hic.activities[0] as Activity);
  await openAfter((disk) => {
    const tables = ['missions', 'curriculum'];
    replaceIn(disk, tables, 'hic--2-tupperware', 'hic--9-tupperware');
    replaceIn(disk, tables, 'pop--1-tupperware', 'pop--9-tupperware');
    replaceIn(disk, tables, 'tug--1-tupperware', 'tug--9-tupperware');
  });

  const now = await ari();
  expect(now.done.at(-1)).toBe('year2-hic-');
  expect(titlesOf(now.find('year2-hic-'))).toEqual(['Hic!']);
  expect(titlesOf(now.find('year1-pop-'))).toEqual(['Listen Closely']);
  expect(titlesOf(now.find('year1-tug-'))).toEqual(['Tug!']); // the one that has taken its place
  expect(now.find('year1-tug-').activities[0]?.id).not.toBe(tug.activities[0]?.id);

  // Both are still open in the tabs of before.
  await now.finish(hic, riddles);
  await now.finish(pop, pop.activities[0] as Activity);
  await openAfter();
  const later = await ari();
  expect(titlesOf(later.find('year2-hic-'))).toEqual(['Hic!', 'What Am I?']);
  expect(later.open).toContain('year1-pop-');
  expect(later.rewards.filter(({ source }) => source?.id === hic.id)).toHaveLength(1);
});

test('a mission that has gone keeps its name, can be finished, and is given to nobody', async () => {
  await openAfter((disk) => {
    const tables = ['missions', 'completedMissions', 'results', 'curriculum'];
    for (const ref of ['year1-short-o', 'year2-days-of-the-week']) {
      replaceIn(disk, tables, ref, `${ref}-of-old`);
      disk.prepare('UPDATE curriculum SET id = ? WHERE id = ?').run(`${ref}-of-old`, ref);
    }
  });
  const now = await ari();
  expect(now.find('year1-short-o-of-old').mission.title).toBe('Short o: dog and box');
  const days = now.find('year2-days-of-the-week-of-old');
  for (const activity of days.activities) if (!activity.complete) await now.finish(days, activity);
  expect((await ari()).done).toContain('year2-days-of-the-week-of-old');

  const teacher = await signIn(school.origin, 'teacher');
  const { data } = await teacher.ask('{ Quenmoor_mission(id: "year1-short-o-of-old") { name yearLevel } }');
  expect(data).toEqual({ Quenmoor_mission: { name: 'Short o: dog and box', yearLevel: 'Year1' } });
  const missions = [{ refId: 'year1-short-o-of-old', version: '0' }];
  const given = await teacher.ask(readFileSync('service/documents/assignment-schedule.graphql', 'utf8'), {
    params: { missions, userIds: [now.userId], assignerId: teacher.userId },
  });
  expect(given.errors?.[0]?.message).toBe('There is no such mission.');
});

test.each([
  ['has gone', 'a template of old'],
  ['has other games now', 'just-for-fun'],
])('a word-list mission keeps its games when its template %s', async (_, templateId) => {
  const games = ['Vaveriza School', 'Look, Say, Cover, Write', 'Spell This Word'];
  const [teacher, { userId }] = [await signIn(school.origin, 'teacher'), await ari()];
  const [list] = readDisk<{ id: string }>(
    school,
    `SELECT id FROM wordLists WHERE record ->> '$.ownerId' = '${teacher.userId}'`,
  );
  const [refId, templateRef, wordListRef] = [randomUUID(), 'short-and-sweet', list?.id];
  await teacher.ask(readFileSync('service/documents/assignment-schedule-custom.graphql', 'utf8'), {
    ...{ customAssignmentRef: refId, missionTemplateId: templateRef, customWordListId: wordListRef },
    assignInput: {
      ...{ wordListRef, templateRef, userIds: [userId], assignerId: teacher.userId },
      mission: { refId, subject: '', title: '', activities: [] },
    },
  });
  await openAfter((disk) =>
    replaceIn(disk, ['wordListMissions'], `"templateId":"${templateRef}"`, `"templateId":"${templateId}"`),
  );
  const mission = (await ari()).find(refId);
  expect(titlesOf(mission)).toEqual(games);

  const again = await signIn(school.origin, 'teacher');
  const page = 'query($id: ID!) { customMissionTemplate(id: $id) { activities { name } } }';
  const { data } = await again.ask(page, { id: mission.mission.customInfo?.templateRef });
  expect(data).toEqual({ customMissionTemplate: { activities: games.map((name) => ({ name })) } });
});
