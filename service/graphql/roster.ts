/** Which students a grown-up has, and how pages read them. */

import { uuidOf } from '../ids';
import { assignmentOf, missionsToCome } from '../school/missions';
import { notAllowed } from '../school/refusal';
import { doneMissions } from '../school/reports';
import type { StudentRecord } from '../school/state';
import { type Adult, fullName, type Student, students } from '../seeds/people';
import type { YearLevel } from '../seeds/years';
import { type Context, inTurn, mustBeAdult } from './context';
import { missionView } from './missionViews';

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

/** By name. */
export const studentsOf = (adult: Adult) =>
  students
    .filter(
      ({ account, group }) => adult.groups?.includes(group) || adult.children?.includes(account) || false,
    )
    .sort((a, b) => fullName(a).localeCompare(fullName(b), 'en'));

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

/** Open missions that a teacher assigned, those for a later day too. */
const outstanding = (record: StudentRecord) =>
  missionsToCome(record).filter((mission) => assignmentOf(mission) !== null).length;

const studentView = (person: Student, record: StudentRecord) => ({
  userId: person.userId,
  name: fullName(person),
  outstandingAssignments: () => outstanding(record),
  incompleteVisibleScheduledMissions: () => missionsToCome(record).map(missionView),
  missions: () => record.missions.map(missionView),
  pagedCompletedMissions({ page, strand }: { page: number; strand?: string }) {
    const missions = doneMissions(record)
      .reverse()
      .map(missionView)
      .filter(({ mission }) => !strand || mission.strand === strand);
    return page < 1 ? [] : missions.slice((page - 1) * MISSIONS_ON_PAGE, page * MISSIONS_ON_PAGE);
  },
});

function enroleeView(record: StudentRecord, person: Student) {
  const year = schoolYears[person.year];
  return {
    uuid: `classic-${person.account}`,
    nextUserId: person.userId,
    lastLogin: record.lastLogin === null ? null : new Date(record.lastLogin).toISOString(),
    yearLevel: {
      title: 'Year',
      schoolYear: ({ format }: Format) => year[format],
      learningLevel: year.level,
    },
    profile: { name: fullName(person), givenName: person.givenName, familyName: person.familyName },
    student: studentView(person, record),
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
            context,
            studentsOf(adult).filter(({ account }) => !uuids || uuids.includes(`classic-${account}`)),
            enroleeView,
          ),
      },
    };
  },
};
