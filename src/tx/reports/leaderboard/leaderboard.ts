import { DateTime } from 'luxon';
import { type DataOf, g } from '../../../app/graphql';
import { type DateRange, getSchoolYearStartDate, type StudentDetails, wholeDays } from '../../report_model';

declare global {
  interface GraphqlInputs {
    StudentCertificateType: 'LEADERBOARD' | 'PARTICIPATION';
  }
}

export const leaderboardPoints = g.query(
  'LeaderboardQuery',
  { dateRange: 'ISODateRangeInput!' },
  {
    teacherDashboardMissionsReports: g.field(
      'dateRange: $dateRange',
      g.list(g.object('TeacherDashboardMissionsReport', { userId: g.string, totalPoints: g.int })),
    ),
  },
);

export const studentCertificate = g.query(
  'GetStudentCertificate',
  { certType: 'StudentCertificateType!', name: 'String!', points: 'Int!', date: 'String!' },
  {
    certificate: g.field(
      'certificateType: $certType, name: $name, score: $points, date: $date',
      g.maybe(g.object('StudentCertificate', { location: g.maybe(g.string) })),
      'getStudentCertificate',
    ),
  },
);
/** What a sheet says. */
export type CertificateWords = NonNullable<typeof studentCertificate.variables>;

export type Ranked = { student: StudentDetails; points: number };

/** Most points first. Equal ones keep the order of names, and whoever has none is there too. */
export function rank(
  students: readonly StudentDetails[],
  { teacherDashboardMissionsReports: reports }: DataOf<typeof leaderboardPoints>,
): Ranked[] {
  const points = new Map(reports.map(({ userId, totalPoints }) => [userId, totalPoints]));
  return students
    .map((student) => ({ student, points: points.get(student.userId) ?? 0 }))
    .sort((a, b) => b.points - a.points);
}

export const lastWeek = (now: DateTime): DateRange => wholeDays([now.minus({ weeks: 1 }), now]);

/** Of the last twenty weeks, those that belong to the school year. */
export const earliestDay = (now: DateTime, startMonth: number) =>
  DateTime.max(getSchoolYearStartDate(now, startMonth), now.minus({ weeks: 20 }).startOf('week'));
