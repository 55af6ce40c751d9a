import { expect, test } from 'vitest';
import { makeIncompleteMissions, mergeMissions } from './missionCards';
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
  { listed: [mission(1), mission(2)], pushed: [], shown: '1 2', why: 'no teacher waits for any' },
  {
    listed: [mission(1), mission(2, 'a')],
    pushed: [],
    shown: '2 1-locked',
    why: "the teacher's comes first",
  },
  {
    listed: [mission(1), mission(2, 'a')],
    pushed: [mission(3)],
    shown: '2 3 1-locked',
    why: 'what is pushed is judged by its own push',
  },
  {
    listed: [mission(1), mission(2)],
    pushed: [mission(2), mission(3, 'a')],
    shown: '1 2 3',
    why: 'a mission that came both ways stands there once',
  },
])('$shown: $why', ({ listed, pushed, shown }) => {
  const missions = mergeMissions(makeIncompleteMissions(listed), makeIncompleteMissions(pushed));
  expect(missions.map(({ id, isLocked }) => (isLocked ? `${id}-locked` : id)).join(' ')).toBe(shown);
});
