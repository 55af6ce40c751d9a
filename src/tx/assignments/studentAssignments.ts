import { DateTime } from 'luxon';
import { type DataOf, g } from '../../app/graphql';
import { type CustomInfo, customInfo, fromUtcIso, teacherWith } from '../report_model';

/** One student with all that is open for them. */
export const studentAssignments = g.query(
  'StudentAssignments',
  { teacherId: 'String!', students: '[String!]' },
  {
    currentTeacher: teacherWith(
      {
        enrolees: g.field(
          'uuids: $students',
          g.list(
            g.object('Enrolee', {
              uuid: g.string,
              yearLevel: g.maybe(
                g.object('YearLevel', {
                  title: g.string,
                  schoolYear: g.field('format: LONG', g.string),
                }),
              ),
              profile: g.maybe(g.object('EnroleeProfile', { name: g.maybe(g.string) })),
              student: g.maybe(
                g.object('Student', {
                  userId: g.maybe(g.string),
                  incompleteVisibleScheduledMissions: g.list(
                    g.object('StudentMission', {
                      mission: g.object('Mission', {
                        refId: g.string,
                        title: g.maybe(g.string),
                        strand: g.string,
                        customInfo,
                      }),
                      teacherAssignmentId: g.maybe(g.string),
                      scheduleAt: g.maybe(g.string),
                    }),
                  ),
                }),
              ),
            }),
          ),
        ),
      },
      '$teacherId',
    ),
  },
);

type Staff = NonNullable<NonNullable<DataOf<typeof studentAssignments>['currentTeacher']>['staff']>;
type StudentMission = NonNullable<
  Staff['enrolees'][number]['student']
>['incompleteVisibleScheduledMissions'][number];

export type Assignment = {
  missionRefId: string;
  title: string;
  strand: string;
  customInfo: CustomInfo | null;
  scheduleAt?: DateTime;
};
export type StudentAssignments = { userId: string; name: string; year: string; assignments: Assignment[] };

const toAssignment = ({ mission, scheduleAt }: StudentMission): Assignment => ({
  missionRefId: mission.refId,
  title: mission.title ?? 'Not titled',
  strand: mission.strand,
  customInfo: mission.customInfo,
  scheduleAt: scheduleAt === null ? undefined : fromUtcIso(scheduleAt),
});

/** Undefined when the student is none of the teacher's, or cannot be reached. */
export function readAssignments(
  { currentTeacher }: DataOf<typeof studentAssignments>,
  classicUserId: string,
): StudentAssignments | undefined {
  const found = currentTeacher?.staff?.enrolees.find(({ uuid }) => uuid === classicUserId);
  if (!found?.student?.userId) return undefined;
  return {
    userId: found.student.userId,
    name: found.profile?.name ?? 'Student',
    year: found.yearLevel?.schoolYear ?? '-',
    assignments: found.student.incompleteVisibleScheduledMissions
      .filter(({ teacherAssignmentId }) => teacherAssignmentId !== null)
      .map(toAssignment),
  };
}

/** By the day on which students see them; what they see already stands first, under one heading. */
export function groupByDay(assignments: readonly Assignment[], now: DateTime = DateTime.now()) {
  const isOpen = ({ scheduleAt }: Assignment) => !scheduleAt || scheduleAt < now;
  const dayOf = ({ scheduleAt = now.minus({ days: 1 }) }: Assignment) => Number(scheduleAt.startOf('day'));
  const byDay = assignments.toSorted((a, b) => dayOf(a) - dayOf(b));
  const groups = new Map<string, Assignment[]>();
  for (const each of [...byDay.filter(isOpen), ...byDay.filter((each) => !isOpen(each))]) {
    const heading = isOpen(each)
      ? 'Currently available'
      : (each.scheduleAt?.toFormat("'Available on' d-MMM-y") ?? '');
    groups.set(heading, [...(groups.get(heading) ?? []), each]);
  }
  return [...groups];
}
