import { people } from '../service/seeds/people';
import { benchmark } from './benchmark';
import { openSchool, see } from './school';

const statuses = ['PROFICIENT', 'NEAR_PROFICIENT', 'WORKING_TOWARDS'];
const missions = Array.from({ length: 60 }, (_, place) => ({
  __typename: 'Quenmoor_Mission',
  id: `mission-${place}`,
  name: `Mission ${place}`,
  categories: ['Spelling', `Topic ${Math.floor(place / 6)}`],
}));

type Question = { operationName?: string; variables: { missionIds: string[] } };
const students = people.filter(({ kind }) => kind === 'student');

/** More missions than the sample school has, each with a result for every student. */
function answerTo({ operationName, variables }: Question) {
  if (operationName === 'Quenmoor_missions') return { missions };
  if (operationName !== 'StudentGroupStrandReportQuery') return undefined;
  const result = (place: number) => ({
    __typename: 'StudentMissionReportResult',
    status: statuses[place % statuses.length],
  });
  return {
    studentMissionsReports: variables.missionIds.flatMap((missionRefId, row) =>
      students.map(({ userId }, column) => ({
        __typename: 'StudentMissionReport',
        userId,
        missionRefId,
        best: result(row + column),
        latest: result(row * column),
        incompleteStudentMission: null,
      })),
    ),
  };
}

benchmark(
  'a frame while the results of 101 students at 60 missions scroll by (the slowest but 5 %)',
  { budget: 17.5, unit: 'ms' },
  async () => {
    const school = await openSchool();
    const page = await school.signIn('teacher');
    await see(page.getByText('101 students')).toBeVisible();
    await page.route('**/graphql/graphql', (route) => {
      const data = answerTo(route.request().postDataJSON());
      return data ? route.fulfill({ json: { data } }) : route.fallback();
    });
    await page.goto(`${school.origin}/#/tx/reports/group_report/strand/Spelling/Year%207`);
    await see(page.getByRole('row', { name: /^Mission 59/ })).toBeAttached();
    await see(page.getByRole('img', { name: 'Proficient' }).first()).toBeVisible();
    const frames = await page.evaluate(async () => {
      const nextFrame = () => new Promise(requestAnimationFrame);
      const times: number[] = [];
      let last = await nextFrame();
      for (let frame = 0; frame < 200; frame += 1) {
        window.scrollBy(0, frame < 100 ? 30 : -30);
        const now = await nextFrame();
        times.push(now - last);
        last = now;
      }
      return times.sort((a, b) => a - b);
    });
    await school.close();
    return frames[Math.floor(frames.length * 0.95)] ?? Number.POSITIVE_INFINITY;
  },
);
