/** Which students a grown-up has, and how pages read them. */

import { uuidOf } from '../ids';
import { allMissions, assignmentOf, missionsToCome } from '../school/missions';
import { notAllowed } from '../school/refusal';
import type { School } from '../school/school';
import { fullName, type Student, studentsOf } from '../seeds/people';
import type { YearLevel } from '../seeds/years';
import { type Context, inTurn, mustBeAdult } from './context';
import { dateTime, missionView } from './missionViews';

/** The years of the sample school, with what it calls them. */
const schoolYears: Record<YearLevel, { level: string; LONG: string; SHORT: string }> = {
  Prep: { level: 'LEVEL_0', LONG: 'Reception', SHORT: 'R' },
  Year1: { level: 'LEVEL_1', LONG: 'Year 1', SHORT: 'Y1' },
  Year2: { level: 'LEVEL_2', LONG: 'Year 2', SHORT: 'Y2' },
  Year3: { level: 'LEVEL_3', LONG: 'Year 3', SHORT: 'Y3' },
  Year4: { level: 'LEVEL_4', LONG: 'Year 4', SHORT: 'Y4' },
  Year5: { level: 'LEVEL_5', LONG: 'Year 5', SHORT: 'Y5' },
  Year6: { level: 'LEVEL_6', LONG: 'Year 6', SHORT: 'Y6' },
  Year7: { level: 'LEVEL_7', LONG: 'Year 7', SHORT: 'Y7' },
};
type Format = { format: 'LONG' | 'SHORT' };
const MISSIONS_ON_PAGE = 10;

/** The user, who must be the one that the request names. */
export function mustTeach(context: Context, claimedId: string) {
  const adult = mustBeAdult(context);
  if (adult.userId !== claimedId) throw notAllowed('these are the classes of another teacher.');
  return adult;
}

/** These students, who must all be the user's. */
export function ownStudents(context: Context, userIds: readonly (string | null)[]) {
  const own = new Map(studentsOf(mustBeAdult(context)).map((student) => [student.userId, student]));
  return [...new Set(userIds)].map((userId) => {
    const student = own.get(userId ?? '');
    if (!student) throw notAllowed('the student is in none of your classes.');
    return student;
  });
}

const groupView = (name: string) => ({ id: uuidOf(`group ${name}`), name });

export type OfStudents = { userIds?: (string | null)[] | null; groupId?: string | null };

/** Those whom a request names, else the whole class, else everybody whom the user has: no school is too large to ask for. */
export function askedStudents(context: Context, { userIds, groupId }: OfStudents) {
  if (userIds) return ownStudents(context, userIds);
  const adult = mustBeAdult(context);
  if (!groupId) return studentsOf(adult);
  return studentsOf(adult).filter(({ group }) => groupView(group).id === groupId);
}

const studentView = (person: Student, { state }: School) => ({
  userId: person.userId,
  name: fullName(person),
  /** Open missions that a teacher assigned, those for a later day too. */
  outstandingAssignments: () =>
    missionsToCome(state, person.userId).filter((mission) => assignmentOf(mission) !== null).length,
  incompleteVisibleScheduledMissions: () => missionsToCome(state, person.userId).map(missionView),
  missions: () => allMissions(state, person.userId).map(missionView),
  pagedCompletedMissions({ page, strand }: { page: number; strand?: string }) {
    const missions = state.completedMissions
      .of(person.userId)
      .sort((a, b) => (b.completedAt ?? 0) - (a.completedAt ?? 0))
      .map(missionView)
      .filter(({ mission }) => !strand || mission.strand === strand);
    return page < 1 ? [] : missions.slice((page - 1) * MISSIONS_ON_PAGE, page * MISSIONS_ON_PAGE);
  },
});

function enroleeView(person: Student, school: School) {
  const year = schoolYears[person.year];
  const lastLogin = () => school.state.attendance.get(person.userId)?.lastLogin;
  return {
    uuid: `classic-${person.account}`,
    nextUserId: person.userId,
    lastLogin: () => dateTime(lastLogin() ?? null),
    yearLevel: {
      title: 'Year',
      schoolYear: ({ format }: Format) => year[format],
      learningLevel: year.level,
    },
    profile: { name: fullName(person), givenName: person.givenName, familyName: person.familyName },
    student: studentView(person, school),
    groups: [groupView(person.group)],
  };
}

export const rosterFields = {
  currentTeacher({ userId }: { userId: string }, context: Context) {
    const adult = mustTeach(context, userId);
    return {
      userId,
      staff: {
        schoolYearCommencesMonth: context.school.state.settings.get('own')?.schoolYearCommencesMonth ?? null,
        schoolYears: ({ format }: Format) => Object.values(schoolYears).map((year) => year[format]),
        learningLevels: Object.values(schoolYears).map(({ level }) => level),
        locale: 'en_GB',
        groups: (adult.groups ?? []).map(groupView),
        enrolees: ({ uuids }: { uuids?: string[] }) =>
          inTurn(
            studentsOf(adult).filter(({ account }) => !uuids || uuids.includes(`classic-${account}`)),
            (student) => enroleeView(student, context.school),
          ),
      },
    };
  },
};
