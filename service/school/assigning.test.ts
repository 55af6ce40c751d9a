/** How a teacher's mission stands on a child's map from day to day. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { curriculum } from '../seeds/curriculum';
import { findAccount } from '../seeds/people';
import { assign, unassign } from './assigning';
import { assignmentOf, assignmentToday, isLocked, newAttempt, openMissions } from './missions';
import { giveNextMissions, placeOfYear } from './nextMissions';
import type { School } from './school';
import type { StudentRecord } from './state';

const DAY = 24 * 60 * 60 * 1000;
const userId = findAccount('lena')?.userId ?? '';

let lastId = 0;
const newId = () => ++lastId;
const school = { newId, pushes: { announce() {} } } as unknown as School;
let student: StudentRecord;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  student = { userId, missions: [], placementTest: null } as Partial<StudentRecord> as StudentRecord;
});
afterEach(() => {
  vi.useRealTimers();
});

const mission = () => curriculum[placeOfYear(student)] ?? expect.fail('The curriculum is empty.');
const daysLater = (days: number) => vi.setSystemTime(Date.now() + days * DAY);
const inDays = (days?: number) => (days === undefined ? null : Date.now() + days * DAY);
const give = (from?: number, until?: number) =>
  assign(school, student, {
    mission: mission(),
    teacherId: 'a teacher',
    window: { startsAt: inDays(from), endsAt: inDays(until) },
  });
const given = () => student.missions.find(({ ref }) => ref === mission().ref);
const playOne = () => given()?.activities[0]?.finished.push(newAttempt(newId));

/** Whose the mission is on the map, and how many of its activities are finished. */
function onMap() {
  const found = openMissions(student).find(({ ref }) => ref === mission().ref);
  if (!found) return 'not there';
  const whose = assignmentToday(found) ? "the teacher's" : "the child's own";
  return `${whose}, ${found.activities.filter(({ finished }) => finished.length > 0).length} done`;
}

test.each([
  ['taken back', () => unassign(school, student, mission().ref)],
  ['left until its time is over', () => daysLater(2)],
])('a mission that is %s goes, and comes again with what was played', (_, end) => {
  give(undefined, 1);
  playOne();
  expect(onMap()).toBe("the teacher's, 1 done");
  end();
  expect(onMap()).toBe('not there');
  give(undefined, 1);
  expect(onMap()).toBe("the teacher's, 1 done");
  end();
  giveNextMissions(school, student);
  expect(onMap()).toBe("the child's own, 1 done");
});

test('until its day, a mission planned for later is for the child what it was before', () => {
  giveNextMissions(school, student);
  give(7, 14);
  expect([onMap(), isLocked(student)]).toEqual(["the child's own, 0 done", false]);
  daysLater(7);
  expect([onMap(), isLocked(student)]).toEqual(["the teacher's, 0 done", true]);
  daysLater(7);
  expect([onMap(), isLocked(student)]).toEqual(["the child's own, 0 done", false]);
});

test("a finished mission stays the teacher's after its due date", () => {
  give(undefined, 1);
  const finished = { ...(given() ?? expect.fail()), completedAt: Date.now() };
  daysLater(2);
  expect(assignmentOf(finished)).toMatchObject({ teacherId: 'a teacher' });
});
