import { type DataOf, g } from '../../app/graphql';
import { teacherWith } from '../report_model';

/** Everybody whose report the teacher may open. */
export const studentList = g.query(
  'StudentList',
  { userId: 'String!' },
  {
    currentTeacher: teacherWith({
      enrolees: g.list(
        g.object('Enrolee', {
          uuid: g.string,
          nextUserId: g.maybe(g.string),
          yearLevel: g.maybe(g.object('YearLevel', { schoolYear: g.string })),
          profile: g.maybe(g.object('EnroleeProfile', { name: g.maybe(g.string) })),
          student: g.maybe(g.object('Student', { outstandingAssignments: g.int })),
        }),
      ),
    }),
  },
);

export type ReportStudent = {
  /** The id of page addresses. */
  classicUserId: string;
  /** The service's id: reports go by it. */
  userId: string;
  /** Without one the student is not offered, but an address may lead to the report. */
  name?: string;
  schoolYear: string;
  outstandingAssignments: number;
};

export const readStudents = ({ currentTeacher }: DataOf<typeof studentList>): ReportStudent[] =>
  (currentTeacher?.staff?.enrolees ?? []).flatMap(({ uuid, nextUserId, yearLevel, profile, student }) =>
    nextUserId
      ? {
          classicUserId: uuid,
          userId: nextUserId,
          name: profile?.name ?? undefined,
          schoolYear: yearLevel?.schoolYear ?? 'Unknown',
          outstandingAssignments: student?.outstandingAssignments ?? 0,
        }
      : [],
  );
