import { expect, test } from 'vitest';
import { makeIncompleteMissions } from './missionCards';
import type { StudentMission } from './missionsQueries';

type Kind = { kind: string | null; assessment?: boolean };

const mission = (id: number, assignmentId?: string, kinds: Kind[] = []): StudentMission => ({
  id,
  chest: 'COMMON',
  averageAccuracy: null,
  teacherAssignmentId: assignmentId ?? null,
  mission: { id, strand: 'Phonics', title: null },
  activities: kinds.map(({ kind, assessment = false }, i) => ({
    id: i,
    complete: false,
    assessment,
    activity: { id: i, title: null, kind },
    attemptAggregates: null,
    currentAttempt: { id: i, numComplete: 0 },
  })),
});

test('activities stand by how one learns with them: first to learn, last the test', () => {
  const kinds: Kind[] = [
    { kind: 'Lesson', assessment: true },
    { kind: 'lesson' }, // only the service's own spelling counts
    { kind: null },
    { kind: 'ss' },
    { kind: 'Instructional' },
  ];
  const [card] = makeIncompleteMissions([mission(1, undefined, kinds)]);
  expect(card?.groups.map(({ mode, activities }) => [mode, activities.map(({ kind }) => kind)])).toEqual([
    ['Learn', ['ss', 'Instructional']],
    ['Practice', ['lesson', '']],
    ['Test', ['Lesson']],
  ]);
});

test.each([
  { missions: [mission(1), mission(2)], shown: '1 2', why: 'no teacher waits for any' },
  { missions: [mission(1), mission(2, 'a')], shown: '2 1-locked', why: "the teacher's comes first" },
])('$shown: $why', ({ missions, shown }) => {
  const cards = makeIncompleteMissions(missions);
  expect(cards.map(({ id, isLocked }) => (isLocked ? `${id}-locked` : id)).join(' ')).toBe(shown);
});
