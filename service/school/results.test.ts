/** Whatever children do, what reports read of them is what their single answers come to. */
import { randomUUID } from 'node:crypto';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test, vi } from 'vitest';
import { curriculum } from '../seeds/curriculum';
import { dice, learningEvent, removeFolder } from '../testing';
import { assign } from './assigning';
import { takeEvent } from './events';
import { allMissions, findActivity } from './missions';
import { classActivity, classImprovements, progressOf, type Range, resultsOn, statusOf } from './reports';
import { enrol, resultsOf } from './results';
import { openSchool } from './school';
import type { StudentRecord } from './state';

const HOUR = 60 * 60 * 1000;
const QUESTIONS = 5;

/** Every answer of every attempt, as the events told them. */
type Attempt = { id: number; isOver: boolean; answers: Map<number, boolean> };
type Mission = {
  ref: string;
  activities: Map<number, { ref: string; attempts: Attempt[] }>;
  completedAt?: number;
};
type Child = { userId: string; missions: Map<number, Mission>; answeredAt: number[] };

const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);
const average = (numbers: number[]) => (numbers.length === 0 ? 0 : sum(numbers) / numbers.length);

const isMarked = ({ ref }: { ref: string }) =>
  !['Instructional', 'wam'].includes(findActivity(ref)?.kind ?? '');
function scoreOf({ answers }: Attempt) {
  const asked = Math.max(0, ...[...answers.keys()].map((index) => index + 1));
  return asked === 0 ? 0 : Math.ceil((sum([...answers.values()].map(Number)) * 100) / asked);
}
/** The score of a completed mission, if `choose` finds the try that counts. */
const missionScore = ({ activities }: Mission, choose: (scores: number[]) => number | undefined) =>
  Math.round(
    average(
      [...activities.values()]
        .filter(isMarked)
        .map(({ attempts }) => choose(attempts.filter(({ isOver }) => isOver).map(scoreOf)) ?? 0),
    ),
  );
const first = (mission: Mission) => missionScore(mission, (scores) => scores[0]);
const best = (mission: Mission) => missionScore(mission, (scores) => Math.max(...scores));
const latest = (mission: Mission) => missionScore(mission, (scores) => scores.at(-1));

const isWithin = ({ start, end }: Range, time: number) => start <= time && time < end;
const completed = ({ missions }: Child) =>
  [...missions.values()]
    .flatMap((mission) => (mission.completedAt === undefined ? [] : { ...mission, at: mission.completedAt }))
    .sort((a, b) => a.at - b.at);

function reckonProgress(child: Child, range: Range) {
  const all = completed(child);
  const within = all.filter(({ at }) => isWithin(range, at));
  const before = (mission: Mission) => first(all.find(({ ref }) => ref === mission.ref) ?? mission);
  return {
    averageScore: average(within.map(best)),
    totalPoints: sum(within.map(best)),
    numCompleteStudentMissions: within.length,
    numPassingStudentMissions: within.filter((mission) => best(mission) >= 65).length,
    numFirstVsBestImproved: within.filter((mission) => best(mission) > before(mission)).length,
    numFirstVsLatestImproved: within.filter((mission) => latest(mission) > before(mission)).length,
  };
}

function reckonClass(children: Child[], range: Range) {
  const scores = children.flatMap((child) =>
    completed(child)
      .filter(({ at }) => isWithin(range, at))
      .map(best),
  );
  const count = (status: string) => scores.filter((score) => statusOf(score) === status).length;
  return {
    numActiveStudents: children.filter((child) =>
      [...child.answeredAt, ...completed(child).map(({ at }) => at)].some((at) => isWithin(range, at)),
    ).length,
    numWorkingToward: count('WORKING_TOWARDS'),
    numNearProficient: count('NEAR_PROFICIENT'),
    numProficient: count('PROFICIENT'),
  };
}

const folder = mkdtempSync(join(tmpdir(), 'quorvel-school-'));
afterEach(() => {
  vi.useRealTimers();
  removeFolder(folder);
});

test('the reports of a school that plays at random are those of its single answers', async () => {
  const seed = Date.now() % 1_000_000;
  const roll = dice(seed);
  const choose = <T>(list: readonly T[]) => list[roll(list.length)] as T;
  const school = await openSchool(folder, true);
  const start = Math.floor(Date.now() / (24 * HOUR)) * 24 * HOUR;
  vi.useFakeTimers({ toFake: ['Date'], now: start });

  const children = Array.from({ length: 4 }, (): Child => {
    const userId = randomUUID();
    const record = { userId, chests: [], tiles: [], placementTest: null } as Partial<StudentRecord>;
    school.change(() =>
      enrol(school.state, { record: record as StudentRecord, missions: [], lastLogin: null, answeredAt: [] }),
    );
    return { userId, missions: new Map(), answeredAt: [] };
  });

  /** Gives a mission, perhaps once more, and notes its new attempts. */
  function give({ userId, missions }: Child) {
    const mission = choose(curriculum.slice(0, 4));
    const window = { startsAt: null, endsAt: null };
    school.change(() => assign(school, userId, { mission, teacherId: '', window }));
    for (const { id, ref, activities } of allMissions(school.state, userId))
      if (!missions.has(id))
        missions.set(id, {
          ref,
          activities: new Map(activities.map((each) => [each.id, { ref: each.ref, attempts: [] }])),
        });
  }

  function play({ userId, missions, answeredAt }: Child) {
    const [missionId, mission] = choose([...missions]);
    const [activityId, { attempts }] = choose([...mission.activities]);
    const own = allMissions(school.state, userId).find(({ id }) => id === missionId);
    const current = own?.activities.find(({ id }) => id === activityId)?.current.id ?? 0;
    if (attempts.every(({ id }) => id !== current))
      attempts.push({ id: current, isOver: false, answers: new Map() });
    const attempt = roll(6) === 0 ? choose(attempts) : (attempts.at(-1) as Attempt); // from an older tab
    const questionIndex = roll(QUESTIONS);
    const verb = roll(3) === 0 ? 'complete' : choose(['passed', 'failed'] as const);
    const ids = {
      studentMissionId: missionId,
      studentActivityId: String(activityId),
      studentActivityAttemptId: attempt.id,
    };
    const event = learningEvent(userId, verb === 'complete' ? 'task' : 'question', verb, {
      ...ids,
      questionIndex,
    });
    school.change(() => {
      const student = school.state.students.get(userId);
      if (student) takeEvent(school, student, JSON.stringify(event));
    });
    if (verb !== 'complete') {
      answeredAt.push(Date.now());
      if (!attempt.isOver || !attempt.answers.has(questionIndex))
        attempt.answers.set(questionIndex, verb === 'passed');
    } else {
      attempt.isOver = true;
      const isDone = [...mission.activities.values()].every((each) =>
        each.attempts.some(({ isOver }) => isOver),
      );
      if (isDone) mission.completedAt ??= Date.now();
    }
  }

  for (let step = 0; step < 1500; step += 1) {
    vi.setSystemTime(Date.now() + 1 + roll(roll(8) === 0 ? 30 * HOUR : HOUR / 10));
    const child = choose(children);
    if (child.missions.size === 0 || roll(40) === 0) give(child);
    else play(child);
  }

  const days = Math.ceil((Date.now() - start) / (24 * HOUR));
  expect(children.flatMap(completed).length, `seed ${seed}`).toBeGreaterThan(4);
  for (let round = 0; round < 50; round += 1) {
    const from = start + roll(days * 4 * 24) * (HOUR / 4);
    const range = { start: from, end: from + roll(20 * 24) * HOUR };
    const aClass = classActivity(range);
    const improvements = classImprovements([range]);
    for (const child of children) {
      const results = resultsOf(school.state, child.userId);
      expect(progressOf(results, range), `seed ${seed}`).toEqual(reckonProgress(child, range));
      aClass.add(results, school.state.attendance.get(child.userId));
      improvements.add(child.userId, results);
    }
    const expected = children.map((child) => reckonProgress(child, range).numFirstVsBestImproved);
    expect(aClass.figures, `seed ${seed}`).toEqual(reckonClass(children, range));
    expect(improvements.figures.counts, `seed ${seed}`).toEqual([sum(expected)]);
  }
  for (const child of children)
    for (const { ref } of completed(child)) {
      const all = completed(child).filter((mission) => mission.ref === ref);
      const tries = ({ activities }: Mission) =>
        Math.max(
          ...[...activities.values()].map(({ attempts }) => attempts.filter(({ isOver }) => isOver).length),
        );
      expect(resultsOn(resultsOf(school.state, child.userId), ref), `seed ${seed}`).toEqual({
        attempts: sum(all.map(tries)),
        first: first(all[0] as Mission),
        best: Math.max(...all.map(best)),
        latest: latest(all.at(-1) as Mission),
      });
    }
  school.close();
});
