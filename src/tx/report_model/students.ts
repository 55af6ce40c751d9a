import { type DataOf, g } from '../../app/graphql';
import { teacherWith } from './staff';
import { cmpI } from './texts';

/** One student of the teacher's, as most pages show them. */
export type StudentDetails = {
  /** The service's id: reports and assignments go by it. */
  userId: string;
  /** The id of page addresses. */
  classicUserId: string;
  /** ISO 8601 text; undefined when the student never came. */
  lastLogin?: string;
  name: string;
  givenName: string;
  familyName: string;
  groups: { id: string }[];
  /** Open missions that a teacher assigned. */
  outstandingAssignments: number;
};
export type GroupOption = { id: string; name: string };

/** In place of a group's id: everybody. */
export const ALL_STUDENTS = 'allstudents';

const group = g.object('Group', { id: g.string, name: g.maybe(g.string) });
const enrolee = g.object('Enrolee', {
  lastLogin: g.maybe(g.string),
  uuid: g.string,
  profile: g.maybe(
    g.object('EnroleeProfile', {
      name: g.maybe(g.string),
      givenName: g.maybe(g.string),
      familyName: g.maybe(g.string),
    }),
  ),
  student: g.maybe(g.object('Student', { userId: g.maybe(g.string), outstandingAssignments: g.int })),
  groups: g.list(g.object('Group', { id: g.string })),
});

/** The teacher's school year, groups and students: the home page, the leaderboard, rosters and reports begin with it. */
export const classesQuery = g.query(
  'DashboardQuery',
  { userId: 'String!' },
  {
    currentTeacher: teacherWith({
      schoolYearCommencesMonth: g.maybe(g.int),
      groups: g.list(group),
      enrolees: g.list(enrolee),
    }),
  },
);

/** By given name; equal names keep their order. */
export const sortDetailedStudents = <S extends Pick<StudentDetails, 'givenName'>>(students: readonly S[]) =>
  students.toSorted((a, b) => cmpI(a.givenName, b.givenName));

/** One student for each user id, the last that came with it. */
export const dedupeStudents = (students: readonly StudentDetails[]) => [
  ...new Map(students.map((student) => [student.userId, student])).values(),
];

type Enrolee = ReturnType<typeof enrolee.read>;

/** Who has a name and can be asked about, by given name. */
export const getStudentDetailsList = (enrolees: readonly Enrolee[]): StudentDetails[] =>
  sortDetailedStudents(
    enrolees.flatMap(({ uuid, lastLogin, profile, student, groups }) =>
      profile?.name && student?.userId
        ? {
            userId: student.userId,
            classicUserId: uuid,
            lastLogin: lastLogin ?? undefined,
            name: profile.name,
            givenName: profile.givenName ?? '',
            familyName: profile.familyName ?? '',
            groups,
            outstandingAssignments: student.outstandingAssignments,
          }
        : [],
    ),
  );

export type Classes = { students: StudentDetails[]; groups: GroupOption[]; schoolYearCommencesMonth: number };

export const readClasses = ({ currentTeacher }: DataOf<typeof classesQuery>): Classes => {
  const { enrolees = [], groups = [], schoolYearCommencesMonth } = currentTeacher?.staff ?? {};
  return {
    students: dedupeStudents(getStudentDetailsList(enrolees)),
    groups: groups.map(({ id, name }) => ({ id, name: name ?? '' })),
    schoolYearCommencesMonth: schoolYearCommencesMonth ?? 1,
  };
};

/** What the service is asked about: nothing stands for everybody, so that no school is too large to name. */
export const groupToAsk = (groupId?: string) => (groupId === ALL_STUDENTS ? undefined : groupId);

export const studentInGroup = ({ groups }: Pick<StudentDetails, 'groups'>, groupId: string) =>
  groupId === ALL_STUDENTS || groups.some(({ id }) => id === groupId);

export const studentsByGroupId = (students: readonly StudentDetails[], groupId = ALL_STUDENTS) =>
  students.filter((student) => studentInGroup(student, groupId));
