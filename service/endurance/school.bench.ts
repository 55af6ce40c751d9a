/** A real school: what its head, its teachers and its children wait for. */
import { setTimeout } from 'node:timers/promises';
import { print } from 'graphql';
import { DateTime } from 'luxon';
import type { Operation } from '../../src/app/graphql';
import { missionResults } from '../../src/tx/assignments/rosterQuery';
import { inClasses, missionRequests } from '../../src/tx/assignments/sending';
import { activityStats, missionsReports } from '../../src/tx/home/queries';
import { lastWeeks, splitIntoWeeks } from '../../src/tx/home/weeks';
import { toIsoRange } from '../../src/tx/report_model';
import { classesQuery, readClasses } from '../../src/tx/report_model/students';
import { groupResults } from '../../src/tx/reports/group_strand/standings';
import {
  classImprovements,
  schoolYearSoFar,
  splitIntoMonths,
} from '../../src/tx/reports/improvement/improvement';
import { leaderboardPoints } from '../../src/tx/reports/leaderboard/leaderboard';
import { studentList } from '../../src/tx/reports/pickerQuery';
import { benchmark } from '../../tests/benchmark';
import { curriculum } from '../seeds/curriculum';
import { signIn } from '../testing';
import { sitDown } from './child';
import { killAtWork } from './killAtWork';
import { openCrowd } from './openCrowd';

type Teacher = Awaited<ReturnType<typeof signIn>>;
type Question = { operation: Operation; variables: Record<string, unknown> };
const question = (operation: Operation, variables = {}): Question => ({ operation, variables });

const now = DateTime.now();
const weeks = lastWeeks(now);
const year = schoolYearSoFar(now, (now.month % 12) + 1);
const missionIds = curriculum // a teacher sees one strand of one year; this is the fullest
  .filter((mission) => mission.year === 'Year7' && mission.strand === 'Spelling')
  .map(({ ref }) => ref);

const reports = [
  [question(groupResults, { missionIds })],
  [question(classImprovements, { dateRanges: splitIntoMonths(year).map(toIsoRange) })],
];
/** What each page asks once it knows the students. */
const pages = [
  [
    question(activityStats, { dateRanges: splitIntoWeeks(weeks).map(toIsoRange) }),
    question(missionsReports, { dateRange: toIsoRange(weeks) }),
  ],
  [question(leaderboardPoints, { dateRange: toIsoRange(year) })],
  [question(missionResults, { missionId: missionIds[0] })],
  [question(studentList)],
  ...reports,
];

const askAll = (questions: Question[], { ask, userId }: Teacher, more = {}) =>
  Promise.all(
    questions.map(async ({ operation, variables }) => {
      const { data, errors } = await ask(print(operation.document), { userId, ...variables, ...more });
      if (errors) throw new Error(errors[0]?.message);
      return operation.parse(data);
    }),
  );

/** In seconds. */
async function slowest<T>(works: readonly T[], work: (each: T) => Promise<unknown>) {
  const times: number[] = [];
  for (const each of works) {
    const start = performance.now();
    await work(each);
    times.push((performance.now() - start) / 1000);
  }
  return Math.max(...times);
}

/** As the page does it: class by class. */
async function assignToAll(head: Teacher, userIds: string[]) {
  const { assign } = missionRequests(head.userId, missionIds[0] ?? '');
  for (const some of inClasses(userIds)) {
    const { errors } = await head.ask(print(assign.definition.document), assign.toVariables(some, {}));
    if (errors) throw new Error(errors[0]?.message);
  }
}

/** Five children with so short a pause, in milliseconds, answer as often as three hundred who think. */
const PAUSE = 100;

/** Milliseconds until answers are saved while something else goes on, the slowest 5 % left out. */
async function answerMeanwhile(origin: string, work: Promise<unknown>) {
  const times: number[] = [];
  let isOver = false;
  const children = ['journey', 'poppy', 'lena', 'kofi', 'ruby'].map(async (account) => {
    const child = await sitDown(origin, account);
    for (let number = 0; !isOver; number += 1) {
      const start = performance.now();
      await child.answer(number);
      times.push(performance.now() - start);
      await setTimeout(PAUSE);
    }
  });
  await work;
  isOver = true;
  await Promise.all(children);
  return times.sort((a, b) => a - b)[Math.floor(times.length * 0.95)] ?? Number.NaN;
}

async function measure(children: number) {
  const school = await openCrowd(children);
  const head = await signIn(school.origin, 'admin');
  const openPage = async (questions: Question[]) => {
    const [classes] = await askAll([question(classesQuery)], head);
    await askAll(questions, head);
    return readClasses(classes as Parameters<typeof readClasses>[0]);
  };
  const { students, groups } = await openPage([]);
  await slowest(pages, openPage); // the first visit of the day pays for what is compiled
  const page = await slowest(pages, openPage);
  const groupId = groups.find(({ name }) => name === 'Kingfishers')?.id;
  const report = await slowest(reports, (questions) => askAll(questions, head, { groupId }));
  const userIds = students.map(({ userId }) => userId);
  const everything = slowest([...pages, ...pages], openPage).then(() => assignToAll(head, userIds));
  const answer = await answerMeanwhile(school.origin, everything);
  const memory = (await school.memory()) / 1e6;
  await school.close();
  return { start: school.secondsToStart, page, report, answer, memory };
}

const lines = [
  { name: 'start', what: 'the service starts', budget: 1, unit: 's' },
  { name: 'page', what: 'the slowest page about all of them', budget: 1, unit: 's' },
  { name: 'report', what: 'the slowest report on a class', budget: 0.5, unit: 's' },
  { name: 'answer', what: 'an answer is saved, while their head reads and assigns', budget: 50, unit: 'ms' },
  { name: 'memory', what: 'memory after all this', budget: 200, unit: 'MB' },
] as const;

for (const children of [30, 2000]) {
  let figures: ReturnType<typeof measure> | undefined;
  for (const { name, what, ...limit } of lines)
    benchmark(`${children.toLocaleString('en')} children of a year each: ${what}`, limit, async () => {
      figures ??= measure(children);
      return (await figures)[name];
    });
}

benchmark(
  'answers lost or counted twice by 30 power cuts',
  { budget: 0, unit: 'answers' },
  async () => (await killAtWork(30)).wrong,
);
