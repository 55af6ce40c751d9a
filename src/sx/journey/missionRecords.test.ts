import { describe, expect, test } from 'vitest';
import { makeCompletedMissions, makeIncompleteMissions, type StudentMission } from './missionRecords';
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
  { listed: 'A* B*', shown: 'A B', why: 'what a teacher assigned is never locked' },
])('$listed shows $shown: $why', ({ listed, shown }) => {
  expect(show(makeIncompleteMissions(missions(listed)))).toBe(shown);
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

test.each([
  { at: new Date(2026, 2, 6, 9), phrase: 'in 3 days', why: 'days count by the calendar' },
  { at: new Date(2026, 2, 4, 9), phrase: 'in 18 hours', why: 'less than a day counts in hours' },
  { at: new Date(2026, 2, 3, 12, 30), phrase: '2 hours ago', why: 'whole hours' },
  { at: new Date(2027, 3, 7), phrase: 'in 1 year', why: 'whole years, also over a change of clocks' },
  { at: new Date(2026, 2, 3, 15, 0, 0, 200), phrase: 'in 0 seconds', why: 'now' },
])('on a Tuesday at three, $at is "$phrase": $why', ({ at, phrase }) => {
  expect(toRelativeTime(at.getTime(), new Date(2026, 2, 3, 15).getTime())).toBe(phrase);
});
