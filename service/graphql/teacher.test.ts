/** The teacher's side: what the pages ask, who may ask it, and figures that agree. */
import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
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
  'assignment-browse-missions',
  'assignment-mission',
  'assignment-roster',
  'assignment-roster-results',
  'assignment-student-assignments',
  'assignment-custom-mission',
  'leaderboard-points',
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
      studentIds: me.userIds,
      studentNextIds: me.userIds,
      studentNextId: me.userIds.slice(0, 1),
      students: me.enrolees.slice(0, 1).map(({ uuid }) => uuid),
      dateRange: week,
      dateRanges: [week, week],
      year: 'Year3',
      page: 1,
      id: 'year3-silent-letters',
      missionId: 'short-and-sweet',
      missionIds: ['year3-silent-letters', 'year3-bright-nights'],
      contentId: 'no such list',
    };
    for (const name of teachersRoad)
      expect((await me.ask(read(name), variables)).errors, name).toBeUndefined();
  },
);
