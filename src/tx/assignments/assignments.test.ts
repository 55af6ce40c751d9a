import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import { faultOf } from './faultOf';
import { visitPreview } from './preview';
import { toSummaries, withMission } from './rosterQuery';
import { toggle, toggleAll } from './selection';
import { groupByDay } from './studentAssignments';

const now = DateTime.fromISO('2027-03-05T12:00');

test.each([
  [undefined, undefined, undefined],
  [{ hours: -4 }, undefined, undefined],
  [{ years: -1 }, undefined, 'The assignment would start on a day that has passed.'],
  [{ days: 1 }, { days: 2 }, undefined],
  [{ days: 2 }, { days: 1 }, 'The assignment would end before it starts.'],
  [undefined, { hours: -1 }, 'The assignment would already have ended.'],
])('from %j to %j: %s', (start, end, fault) => {
  expect(faultOf({ start: start && now.plus(start), end: end && now.plus(end) }, now)).toBe(fault);
});

test('half a date cannot be sent', () => {
  const half = DateTime.invalid('no year yet');
  expect([{ start: half }, { end: half }].map((schedule) => faultOf(schedule, now))).toEqual(
    Array(2).fill('A date is not complete.'),
  );
});

test('the box above the list ticks all of it, and unticks everybody once it was ticked', () => {
  const listed = ['a', 'b'];
  const some = toggle(new Set(), 'from another class');
  const all = toggleAll(some, listed);
  expect([...all]).toEqual(['from another class', 'a', 'b']);
  expect(toggleAll(all, listed).size).toBe(0);
});

test('a preview has one title, whatever stands in it, and none without content', () => {
  const activity = { contentId: 'a/b', contentVersion: '1', contentKind: 'word_list', kind: 'fc' } as const;
  const address = visitPreview({ ...activity, name: 'Say & write?' }, 'en_US') ?? '';
  expect(address).toBe('/sx/en_US/American/a%2Fb/1/word_list/fc?title=Say%20%26%20write%3F');
  expect(visitPreview({ ...activity, contentKind: 'not_set', name: '' }, 'en_GB')).toBeUndefined();
});

const student = {
  userId: 'kofi',
  classicUserId: 'classic-kofi',
  name: 'Kofi Mensah',
  givenName: 'Kofi',
  familyName: 'Mensah',
  groups: [],
  outstandingAssignments: 2,
};
const open = { scheduleAt: null, expireAt: null };
const report = (mission: { autoAssigned: boolean; teacherAssignmentId: string | null } | null) => ({
  missionRefId: 'm',
  userId: 'kofi',
  numAttempts: 0,
  first: null,
  best: null,
  latest: null,
  firstVsLatestImprovement: 0,
  firstVsBestImprovement: 12.5,
  incompleteStudentMission: mission && { ...mission, ...open },
});

test.each([
  ['given to a student without it', null, true, 3, 'Assigned'],
  ['given again', { autoAssigned: false, teacherAssignmentId: 'x' }, true, 2, 'Assigned'],
  ['taken away', { autoAssigned: false, teacherAssignmentId: 'x' }, false, 1, 'none'],
  ['taken back to the sequence', { autoAssigned: true, teacherAssignmentId: 'x' }, false, 1, 'sequence'],
  [
    'taken where the sequence gave it',
    { autoAssigned: true, teacherAssignmentId: null },
    false,
    2,
    'sequence',
  ],
])('a mission %s changes its row and the count at once', (_, before, isGiven, count, outcome) => {
  const [summary] = toSummaries([student], [report(before)]);
  if (!summary) throw new Error('a student has no row');
  const { openMission, student: after } = withMission(
    summary,
    isGiven ? { teacherAssignmentId: 'new' } : undefined,
  );
  const kind = openMission?.teacherAssignmentId ? 'Assigned' : openMission ? 'sequence' : 'none';
  expect([after.outstandingAssignments, kind]).toEqual([count, outcome]);
});

test('what a student can play now stands before what comes later', () => {
  const assignment = (title: string, scheduleAt?: string) => ({
    missionRefId: title,
    title,
    strand: 'Spelling',
    customInfo: null,
    scheduleAt: scheduleAt === undefined ? undefined : DateTime.fromISO(scheduleAt),
  });
  const groups = groupByDay(
    [
      assignment('tonight', '2027-03-05T18:00'),
      assignment('next week', '2027-03-12T08:00'),
      assignment('this morning', '2027-03-05T08:00'),
      assignment('always'),
    ],
    now,
  );
  expect(groups.map(([day, list]) => [day, list.map(({ title }) => title)])).toEqual([
    ['Currently available', ['always', 'this morning']],
    ['Available on 5-Mar-2027', ['tonight']],
    ['Available on 12-Mar-2027', ['next week']],
  ]);
});
