/** Who stands where at the missions of a strand: what the grid of a class shows. */
import { type DataOf, g } from '../../../app/graphql';
import { type AssignmentKind, makeAssignment, openMission } from '../../report_model';
import { missionStatus, type StudentMissionStatus } from '../../results';

export const missionsByCategory = g.query(
  'Quenmoor_missions',
  { year: 'Quenmoor_YearLevel!', strand: 'String' },
  {
    missions: g.field(
      'year: $year, category: $strand, readyOnly: true',
      g.list(g.object('Quenmoor_Mission', { id: g.string, name: g.string, categories: g.list(g.string) })),
      'Quenmoor_missions',
    ),
  },
);

const result = g.maybe(g.object('StudentMissionReportResult', { status: missionStatus }));

/** All students of a class at all missions, in one answer. */
export const groupResults = g.query(
  'StudentGroupStrandReportQuery',
  { missionIds: '[String!]!', groupId: 'String' },
  {
    studentMissionsReports: g.field(
      'missionRefs: $missionIds, groupId: $groupId',
      g.list(
        g.object('StudentMissionReport', {
          userId: g.string,
          missionRefId: g.string,
          best: result,
          latest: result,
          incompleteStudentMission: g.maybe(openMission),
        }),
      ),
    ),
  },
);

export type Category = { title?: string; missions: { id: string; name: string }[] };

/** Neighbours with the same second category, or the same only one, stand under one title. */
export function groupMissions({ missions }: DataOf<typeof missionsByCategory>) {
  const categories: Category[] = [];
  for (const { id, name, categories: names } of missions) {
    const title = names[1] ?? names[0];
    const last = categories.at(-1);
    if (last && last.title === title) last.missions.push({ id, name });
    else categories.push({ title, missions: [{ id, name }] });
  }
  return categories;
}

export type Standing = {
  best: StudentMissionStatus;
  latest: StudentMissionStatus;
  assignment: AssignmentKind;
};
/** By mission, then by student. */
export type Standings = Map<string, Map<string, Standing>>;

export function readStandings({ studentMissionsReports: reports }: DataOf<typeof groupResults>): Standings {
  const standings: Standings = new Map();
  for (const { userId, missionRefId, best, latest, incompleteStudentMission } of reports) {
    const ofMission = standings.get(missionRefId) ?? new Map<string, Standing>();
    standings.set(missionRefId, ofMission);
    ofMission.set(userId, {
      best: best?.status ?? 'UNKNOWN',
      latest: latest?.status ?? 'UNKNOWN',
      assignment: makeAssignment(incompleteStudentMission),
    });
  }
  return standings;
}
