import { type DataOf, g } from '../../app/graphql';
import { type OpenMission, openMission, type StudentDetails, toPercent } from '../report_model';
import { type AttemptResult, missionStatus } from '../results';

const result = g.maybe(
  g.object('StudentMissionReportResult', { averageAccuracy: g.int, status: missionStatus }),
);

/** How all of the teacher's students have done at one mission, and whether they have it now. */
export const missionResults = g.query(
  'TeacherAssignmentSummary',
  { missionId: 'String!' },
  {
    studentMissionsReports: g.field(
      'missionRefs: [$missionId]',
      g.list(
        g.object('StudentMissionReport', {
          missionRefId: g.string,
          userId: g.string,
          numAttempts: g.int,
          first: result,
          best: result,
          latest: result,
          firstVsLatestImprovement: g.float,
          firstVsBestImprovement: g.float,
          incompleteStudentMission: g.maybe(openMission),
        }),
      ),
    ),
  },
);

/** A row of the roster. */
export type AssignmentSummary = {
  student: StudentDetails;
  numAttempts: number;
  first?: AttemptResult;
  best?: AttemptResult;
  latest?: AttemptResult;
  firstVsBestImprovement: string;
  firstVsLatestImprovement: string;
  openMission: OpenMission | null;
};

type Report = DataOf<typeof missionResults>['studentMissionsReports'][number];

const toAttempt = (given: Report['first']): AttemptResult | undefined =>
  given ? { score: toPercent(given.averageAccuracy), status: given.status } : undefined;

/** One row a student, in the order given. */
export function toSummaries(students: readonly StudentDetails[], reports: readonly Report[]) {
  const byStudent = new Map(reports.map((report) => [report.userId, report]));
  return students.map((student): AssignmentSummary => {
    const report = byStudent.get(student.userId);
    return {
      student,
      numAttempts: report?.numAttempts ?? 0,
      first: toAttempt(report?.first ?? null),
      best: toAttempt(report?.best ?? null),
      latest: toAttempt(report?.latest ?? null),
      firstVsBestImprovement: toPercent(report?.firstVsBestImprovement ?? 0),
      firstVsLatestImprovement: toPercent(report?.firstVsLatestImprovement ?? 0),
      openMission: report?.incompleteStudentMission ?? null,
    };
  });
}

/** The row after a teacher has given the mission, or taken it away. */
export function withMission(
  summary: AssignmentSummary,
  given: Partial<OpenMission> | undefined,
): AssignmentSummary {
  const { openMission: before, student } = summary;
  const had = before?.teacherAssignmentId ? 1 : 0;
  const autoAssigned = before?.autoAssigned ?? false;
  const bare = { autoAssigned, teacherAssignmentId: null, scheduleAt: null, expireAt: null };
  // What the learning sequence gave stays open without the teacher.
  const openMission = given ? { ...bare, ...given } : autoAssigned ? bare : null;
  const outstandingAssignments = student.outstandingAssignments - had + (given ? 1 : 0);
  return { ...summary, openMission, student: { ...student, outstandingAssignments } };
}
