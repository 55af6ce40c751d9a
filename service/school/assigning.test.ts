/** How a teacher's mission stands on a child's map from day to day. */
import { randomUUID } from 'node:crypto';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { curriculum } from '../seeds/curriculum';
import { removeFolder } from '../testing';
import { assign, unassign } from './assigning';
import { assignmentOf, assignmentToday, isLocked, openMissions } from './missions';
import { giveNextMissions, placeOfYear } from './nextMissions';
import { openSchool, type School } from './school';
import type { StudentRecord } from './state';

const DAY = 24 * 60 * 60 * 1000;

const folder = mkdtempSync(join(tmpdir(), 'quorvel-school-'));
let school: School;
let student: StudentRecord;
beforeAll(async () => {
  school = await openSchool(folder, false);
});
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  student = { userId: randomUUID(), placementTest: null } as Partial<StudentRecord> as StudentRecord;
});
afterEach(() => {
  vi.useRealTimers();
});
afterAll(() => {
  school.close();
  removeFolder(folder);
});

const mission = () => curriculum[placeOfYear(student)] ?? expect.fail('The curriculum is empty.');
const daysLater = (days: number) => vi.setSystemTime(Date.now() + days * DAY);
const inDays = (days?: number) => (days === undefined ? null : Date.now() + days * DAY);
const give = (from?: number, until?: number) =>
  school.change(() =>
    assign(school, student.userId, {
      mission: mission(),
      teacherId: 'a teacher',
      window: { startsAt: inDays(from), endsAt: inDays(until) },
    }),
  );
const takeBack = () => school.change(() => unassign(school, student.userId, mission().ref));
const goOn = () => school.change(() => giveNextMissions(school, student));
const given = () => school.state.missions.of(student.userId).find(({ ref }) => ref === mission().ref);
const playOne = () =>
  school.change(() =>
    given()?.activities[0]?.finished.push({ id: school.newId(), questionIndex: 0, correct: 1, complete: 1 }),
  );

/** Whose the mission is on the map, and how many of its activities are finished. */
function onMap() {
  const found = openMissions(school.state, student.userId).find(({ ref }) => ref === mission().ref);
  if (!found) return 'not there';
  const whose = assignmentToday(found) ? "the teacher's" : "the child's own";
  return `${whose}, ${found.activities.filter(({ finished }) => finished.length > 0).length} done`;
}

test.each([
  ['taken back', takeBack],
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
  goOn();
  expect(onMap()).toBe("the child's own, 1 done");
});

test('until its day, a mission planned for later is for the child what it was before', () => {
  goOn();
  give(7, 14);
  expect([onMap(), isLocked(school.state, student.userId)]).toEqual(["the child's own, 0 done", false]);
  daysLater(7);
  expect([onMap(), isLocked(school.state, student.userId)]).toEqual(["the teacher's, 0 done", true]);
  daysLater(7);
  expect([onMap(), isLocked(school.state, student.userId)]).toEqual(["the child's own, 0 done", false]);
});

test("a finished mission stays the teacher's after its due date", () => {
  give(undefined, 1);
  const finished = { ...(given() ?? expect.fail()), completedAt: Date.now() };
  daysLater(2);
  expect(assignmentOf(finished)).toMatchObject({ teacherId: 'a teacher' });
});
