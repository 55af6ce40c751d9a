import { describe, expect, test } from 'vitest';
import {
  appendMissions,
  makeCompletedMissions,
  makeIncompleteMissions,
  type StudentMission,
} from './missionRecords';
import { toRelativeTime } from './relativeTime';

/** "A*" is a mission that a teacher assigned. */
const missions = (names: string): StudentMission[] =>
  [...names.matchAll(/([A-Z])(\*?)/g)].map(([, name = '', star]) => ({
    id: name.charCodeAt(0),
    chest: 'GEM',
    averageAccuracy: null,
    teacherAssignmentId: star ? 'an assignment' : null,
    staffProfile: null,
    expireAt: null,
    mission: { id: 1, strand: 'Spelling', title: name },
  }));

/** Locked missions stand in brackets. */
const show = (list: ReturnType<typeof makeIncompleteMissions>) =>
  list.map(({ missionTitle, locked }) => (locked ? `(${missionTitle})` : missionTitle)).join(' ');

test.each([
  { listed: 'B A* C', shown: 'A (B) (C)', why: "a teacher's mission comes first, the others wait" },
  { listed: 'B A C', shown: 'B A C', why: 'without one nothing is locked' },
  { listed: 'B C', pushed: 'D* E', shown: 'D (B) (C) (E)', why: 'a pushed one locks what stands there' },
  { listed: 'A*', pushed: 'B*', shown: 'A B', why: 'what a teacher assigned is never locked' },
  { listed: 'B* C', pushed: 'C', shown: 'B (C)', why: 'a mission that is there is not added again' },
])('$listed and then $pushed shows $shown: $why', ({ listed, pushed, shown }) => {
  const list = makeIncompleteMissions(missions(listed));
  expect(show(pushed ? appendMissions(list, missions(pushed)) : list)).toBe(shown);
});

test('completed missions are never locked', () => {
  expect(show(makeCompletedMissions(missions('B A* C')))).toBe('B A C');
});

describe('what a card says', () => {
  const cardOf = (changes: Partial<StudentMission>) =>
    makeIncompleteMissions(missions('A').map((mission) => ({ ...mission, ...changes })))[0];
  const inDays = (days: number) => new Date(Date.now() + days * 86_400_000 + 60_000).toISOString();

  test.each<[Partial<StudentMission>, object]>([
    [{ staffProfile: { title: 'Mrs', name: 'Larkin' } }, { teacherName: 'Mrs Larkin' }],
    [{ staffProfile: { title: null, name: 'Larkin' } }, { teacherName: 'Larkin' }],
    [{ expireAt: inDays(3) }, { dueDate: 'in 3 days' }],
  ])('%j gives %j', (changes, said) => {
    expect(cardOf(changes)).toMatchObject(said);
  });

  test.each<[Partial<StudentMission>, string]>([
    [{ staffProfile: { title: 'Mrs', name: null } }, 'teacherName'],
    [{ expireAt: 'some day' }, 'dueDate'],
    [{ averageAccuracy: null }, 'averageAccuracy'],
  ])('%j leaves %s out', (changes, member) => {
    expect(cardOf(changes)).not.toHaveProperty(member);
  });
});

const HOUR = 3_600_000;
test.each([
  [71.9 * HOUR, 'in 2 days'],
  [-2.5 * HOUR, '2 hours ago'],
  [24 * 400 * HOUR, 'in 1 year'],
  [200, 'in 0 seconds'],
])('%i milliseconds from now is "%s"', (distance, phrase) => {
  expect(toRelativeTime(1_000_000 + distance, 1_000_000)).toBe(phrase);
});
