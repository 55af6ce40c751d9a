import type { DateTime } from 'luxon';
import type { DataOf } from '../../app/graphql';
import { fromUtcIso, type StudentDetails } from '../report_model';
import { bands } from '../results/passrate';
import type { missionsReports } from './queries';

export type Summary = Omit<
  DataOf<typeof missionsReports>['teacherDashboardMissionsReports'][number],
  'userId'
>;

export const noMissions: Summary = {
  averageScore: 0,
  numFirstVsLatestImproved: 0,
  numFirstVsBestImproved: 0,
  numCompleteStudentMissions: 0,
  numPassingStudentMissions: 0,
  numInProgressStudentMissions: 0,
  numCompleteActivitiesInProgress: 0,
  numIncompleteStudentMissions: 0,
};

const LONGEST_ABSENCE = { days: 14 };
const FEWEST_MISSIONS = 2;

export type Concern = 'login' | 'completed' | 'average';

/** Why a teacher should talk to a student, the first reason alone. */
export function concernOf(
  { lastLogin }: Pick<StudentDetails, 'lastLogin'>,
  { numCompleteStudentMissions, averageScore }: Summary,
  now: DateTime,
): Concern | undefined {
  // An unreadable date is no later than any other.
  const hasCome = lastLogin !== undefined && fromUtcIso(lastLogin) >= now.minus(LONGEST_ABSENCE);
  if (!hasCome) return 'login';
  if (numCompleteStudentMissions < FEWEST_MISSIONS) return 'completed';
  return averageScore < bands[1].from ? 'average' : undefined;
}
