/** The teacher's side: what the pages ask, who may ask it, and figures that agree. */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { uuidOf } from '../ids';
import { signIn, startSchool } from '../testing';

const read = (name: string) => readFileSync(`service/documents/${name}.graphql`, 'utf8');

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

type Enrolee = {
  uuid: string;
  lastLogin: string | null;
  profile: { name: string };
  student: { userId: string; outstandingAssignments: number };
  groups: { id: string }[];
};
type Roster = { currentTeacher: { staff: { groups: { id: string }[]; enrolees: Enrolee[] } } };

async function open(account: string) {
  const me = await signIn(school.origin, account);
  const answer = await me.ask<Roster>(read('teacher-dashboard'), { userId: me.userId });
  const { groups, enrolees } = answer.data.currentTeacher.staff;
  const idOf = (name: string) =>
    enrolees.find(({ profile }) => profile.name === name)?.student.userId ?? 'nobody';
  return { ...me, groups, enrolees, userIds: enrolees.map(({ student }) => student.userId), idOf };
}

const teachersRoad = [
  'teacher-dashboard',
  'teacher-dashboard-activity-stats',
  'teacher-dashboard-missions-reports',
  'teacher-settings',
  'assignment-begun',
  'assignment-browse-missions',
  'assignment-mission',
  'assignment-roster',
  'assignment-roster-results',
  'assignment-student-assignments',
  'assignment-custom-mission',
  'leaderboard-points',
  'reports-group-improvement',
  'reports-group-strand-missions',
  'reports-group-strand-results',
  'reports-group-students',
  'reports-improvement',
  'reports-mission-year',
  'reports-student-activity',
  'reports-student-overview',
  'reports-student-picker',
  'reports-student-strand-missions',
  'reports-student-strand-results',
];

test.each([
  ['teacher', 2, 101],
  ['newteacher', 0, 0],
  ['admin', 2, 101],
  ['parent', 0, 1],
])(
  '"%s" has %i groups with %i students, and every question is answered',
  async (account, groups, students) => {
    const me = await open(account);
    expect([me.groups.length, me.enrolees.length]).toEqual([groups, students]);
    const week = { start: '2026-12-28T00:00:00.000+01:00', end: '2027-01-03T23:00:00.000Z' };
    const variables = {
      userId: me.userId,
      teacherId: me.userId,
      userIds: me.userIds,
      studentNextId: me.userIds.slice(0, 1),
      students: me.enrolees.slice(0, 1).map(({ uuid }) => uuid),
      dateRange: week,
      dateRanges: [week, week],
      year: 'Year3',
      page: 1,
      id: 'year3-silent-letters',
      missionId: 'short-and-sweet',
      missionIds: ['year3-silent-letters', 'year3-bright-nights'],
      missionRefs: ['year3-silent-letters'],
      contentId: 'no such list',
    };
    for (const name of teachersRoad)
      expect((await me.ask(read(name), variables)).errors, name).toBeUndefined();
  },
);

const DAY = 24 * 60 * 60 * 1000;
const iso = (time: number) => new Date(time).toISOString();

type Missions = { currentStudent: { incompleteVisibleMissionsNonOptional: Mission[] } };
type Mission = {
  mission: { refId: string };
  teacherAssignmentId: string | null;
  activities: { id: number; activity: { kind: string } }[];
};
const MISSIONS = `query($userId: String!) { currentStudent(userId: $userId) { incompleteVisibleMissionsNonOptional {
  mission { refId } teacherAssignmentId activities { id activity { kind } } } } }`;
/** The missions on a student's map. */
async function mapOf(account: string) {
  const student = await signIn(school.origin, account);
  const { data } = await student.ask<Missions>(MISSIONS, { userId: student.userId });
  const missions = data.currentStudent.incompleteVisibleMissionsNonOptional;
  return {
    ...student,
    missions,
    find: (ref: string) => missions.find(({ mission }) => mission.refId === ref),
  };
}

const params = (assignerId: string, userIds: string[], refId: string, more = {}) => ({
  params: { assignerId, userIds, id: '', missions: [{ refId, version: '0' }], ...more },
});
const SCHEDULE = read('assignment-schedule');
const UNASSIGN = read('assignment-unassign');

test('the bars of the weeks, the rows of the students and their reports tell the same', async () => {
  const me = await open('teacher');
  const [start, end] = [iso(Date.now() - 42 * DAY), iso(Date.now())];
  const middle = iso(Date.now() - 20 * DAY);
  const variables = {
    userIds: me.userIds, // only the summary names them
    dateRange: { start, end },
    dateRanges: [
      { start, end: middle },
      { start: middle, end },
    ],
  };
  type Weeks = { teacherDashboardActivityStats: Record<string, number>[] };
  type Rows = { teacherDashboardMissionsReports: Record<string, number>[] };
  type Summary = {
    teacherDashboardSummary: { allConcepts: { dateComplete: string; averageAccuracy: number }[] }[];
  };
  const weeks = (await me.ask<Weeks>(read('teacher-dashboard-activity-stats'), variables)).data;
  const rows = (await me.ask<Rows>(read('teacher-dashboard-missions-reports'), variables)).data;
  const summary = (await me.ask<Summary>(read('reports-student-overview'), variables)).data;

  const sum = (records: Record<string, number>[], ...names: string[]) =>
    records.flatMap((record) => names.map((name) => record[name] ?? 0)).reduce((a, b) => a + b, 0);
  const results = ['numWorkingToward', 'numNearProficient', 'numProficient'];
  const inRange = summary.teacherDashboardSummary
    .flatMap(({ allConcepts }) => allConcepts)
    .filter(({ dateComplete }) => start <= dateComplete && dateComplete < end);
  const completed = sum(rows.teacherDashboardMissionsReports, 'numCompleteStudentMissions');
  expect(completed).toBeGreaterThan(300);
  expect(sum(weeks.teacherDashboardActivityStats, ...results)).toBe(completed);
  expect(inRange).toHaveLength(completed);
  const passed = inRange.filter(({ averageAccuracy }) => averageAccuracy >= 65).length;
  expect(sum(rows.teacherDashboardMissionsReports, 'numPassingStudentMissions')).toBe(passed);
  expect(sum(weeks.teacherDashboardActivityStats, 'numNearProficient', 'numProficient')).toBe(passed);
});

test('a mission is given once, shows from its time on, and is taken back', async () => {
  const me = await open('teacher');
  const ref = 'year3-more-than-one';
  const kofi = [me.idOf('Kofi Mensah')];
  const give = (more = {}) => me.ask(SCHEDULE, params(me.userId, kofi, ref, more));

  await give({ scheduleAt: iso(Date.now() + DAY) });
  expect((await mapOf('kofi')).find(ref)).toBeUndefined();
  await give();
  await give({ expireAt: iso(Date.now() + DAY) });
  expect((await mapOf('kofi')).missions.filter(({ mission }) => mission.refId === ref)).toHaveLength(1);

  const refused = await give({ scheduleAt: iso(Date.now() + 2 * DAY), expireAt: iso(Date.now() + DAY) });
  expect(refused.errors?.[0]?.message).toBe('The assignment would end before it starts.');

  for (const time of ['first', 'second'])
    expect((await me.ask(UNASSIGN, params(me.userId, kofi, ref))).errors, time).toBeUndefined();
  expect((await mapOf('kofi')).find(ref)).toBeUndefined();
});

test('what the learning sequence gave is its own again after a teacher has taken it back', async () => {
  const me = await open('teacher');
  const { missions } = await mapOf('lena');
  const own = missions.find(({ teacherAssignmentId }) => !teacherAssignmentId)?.mission.refId ?? '';
  const lena = [me.idOf('Lena Fischer')];
  await me.ask(SCHEDULE, params(me.userId, lena, own));
  expect((await mapOf('lena')).find(own)?.teacherAssignmentId).toBeTruthy();
  await me.ask(UNASSIGN, params(me.userId, lena, own));
  expect((await mapOf('lena')).find(own)?.teacherAssignmentId).toBeNull();
});

test('grown-ups give missions, and only to their own students or children; a refusal changes nothing', async () => {
  const [teacher, newTeacher, parent, ari] = [
    await open('teacher'),
    await open('newteacher'),
    await open('parent'),
    await mapOf('journey'),
  ];
  const ref = 'year2-magic-circles';
  const tries = [
    newTeacher.ask(SCHEDULE, params(newTeacher.userId, [ari.userId], ref)),
    newTeacher.ask(SCHEDULE, params(teacher.userId, [ari.userId], ref)),
    parent.ask(SCHEDULE, params(parent.userId, [teacher.idOf('Kofi Mensah')], ref)),
    ari.ask(SCHEDULE, params(ari.userId, [ari.userId], ref)),
    ari.ask(SCHEDULE, params(teacher.userId, [ari.userId], ref)),
    teacher.ask(SCHEDULE, params(teacher.userId, [ari.userId, 'nobody'], ref)),
    ari.ask(read('teacher-dashboard'), { userId: teacher.userId }),
    newTeacher.ask(read('reports-student-overview'), { userIds: [ari.userId] }),
    parent.ask(read('reports-student-overview'), { userIds: [teacher.idOf('Kofi Mensah')] }),
  ];
  for (const { errors } of await Promise.all(tries)) expect(errors?.[0]?.message).toMatch(/^Not allowed/);
  expect((await mapOf('journey')).find(ref)).toBeUndefined();
  await parent.ask(SCHEDULE, params(parent.userId, [ari.userId], ref));
  expect((await mapOf('journey')).find(ref)).toBeDefined();
});

test('a word list becomes a mission that is played with its words', async () => {
  const me = await open('teacher');
  const poppy = [me.idOf('Poppy Nakamura')];
  const give = (customAssignmentRef: string, customWordListId: string) =>
    me.ask(read('assignment-schedule-custom'), {
      customAssignmentRef,
      missionTemplateId: 'short-and-sweet',
      customWordListId,
      assignInput: {
        wordListRef: customWordListId,
        templateRef: 'short-and-sweet',
        userIds: poppy,
        assignerId: me.userId,
        mission: { refId: customAssignmentRef, subject: '', title: '', activities: [] },
      },
    });
  const [pond, warmUp] = ['Words from our pond walk', 'Monday warm-up'].map((name) =>
    uuidOf(`word list ${name}`),
  );
  const ref = randomUUID();
  expect((await give(ref, pond ?? '')).errors).toBeUndefined();
  expect((await give(ref, warmUp ?? '')).errors?.[0]?.message).toMatch(/^Not allowed/);

  const student = await mapOf('poppy');
  const activity = student.find(ref)?.activities[1];
  const { data } = await student.ask(read('activity-content'), {
    userId: student.userId,
    studentActivityId: activity?.id,
    locale: 'en_GB',
    accent: 'British',
  });
  expect(JSON.stringify(data)).toContain('At dusk the frogs in the pond sing.');
  expect(
    (await me.ask(read('assignment-unassign-custom'), params(me.userId, poppy, ref))).errors,
  ).toBeUndefined();
  expect((await mapOf('poppy')).find(ref)).toBeUndefined();
});

test('the school year begins in the same month, whatever month it is', async () => {
  const ask = async () => {
    const { ask, userId } = await signIn(school.origin, 'teacher');
    return ask(`{ currentTeacher(userId: "${userId}") { staff { schoolYearCommencesMonth } } }`);
  };
  const today = await ask();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 40 * DAY });
  expect(await ask()).toEqual(today);
  vi.useRealTimers();
  expect(today.errors).toBeUndefined();
});
