import type { CDPSession, Page } from 'playwright';
import { benchmark } from './benchmark';
import { openSchool } from './school';
import { lookUp } from './studentWork';

const VISITS = 100;
const WARM_UP = 25; // visits in which code is compiled and caches fill
const STAY = 1000; // milliseconds: on a slow machine some views are left while they load, which must do no harm either

const studentPages = async (origin: string) => {
  const { mission, flashCard } = await lookUp(origin, 'journey', 'Long a: rain and play');
  return [
    '/sx/journey/missions',
    `/sx/journey/activities/${mission.id}`,
    `/sx/journey/activity/en_GB/British/${mission.id}/${flashCard.id}/0`,
    '/sx/shop/head',
    '/sx/collections',
  ];
};
const teacherPages = async () => [
  '/tx/home',
  '/tx/teaching/missions',
  '/tx/teaching/missions/year3-silent-letters',
  '/tx/teaching/word_lists',
  '/tx/reports/group_report/strand/Spelling/Year%207',
];

async function open(page: Page, address: string) {
  await page.evaluate((path) => {
    location.hash = path;
  }, address);
  await page.waitForTimeout(STAY);
}

/** What the page holds on to, once everything that nobody needs has been thrown away. */
async function whatIsLeft(page: Page, session: CDPSession) {
  await open(page, '/auth/error'); // a page of neither area
  for (let i = 0; i < 3; i += 1) {
    await session.send('HeapProfiler.collectGarbage');
    await page.waitForTimeout(200);
  }
  const { metrics } = await session.send('Performance.getMetrics');
  const metric = (name: string) => metrics.find((each) => each.name === name)?.value ?? Number.NaN;
  return { bytes: metric('JSHeapUsedSize'), things: metric('Nodes') + metric('JSEventListeners') };
}

async function visitInTurn(account: string, findPages: (origin: string) => Promise<string[]>) {
  const school = await openSchool();
  const addresses = await findPages(school.origin);
  const page = await school.signIn(account);
  await page.waitForTimeout(STAY);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  let before = { bytes: Number.NaN, things: Number.NaN };
  for (let visit = 0; visit < WARM_UP + VISITS; visit += 1) {
    if (visit === WARM_UP) before = await whatIsLeft(page, session);
    await open(page, addresses[visit % addresses.length] ?? '');
  }
  const after = await whatIsLeft(page, session);
  await school.close();
  return { kibibytes: (after.bytes - before.bytes) / 1024 / VISITS, things: after.things - before.things };
}

for (const { account, findPages } of [
  { account: 'journey', findPages: studentPages },
  { account: 'teacher', findPages: teacherPages },
]) {
  let visits: ReturnType<typeof visitInTurn> | undefined;
  const theVisits = () => {
    visits ??= visitInTurn(account, findPages);
    return visits;
  };
  benchmark(
    `${account}: elements and listeners left behind by ${VISITS} visits`,
    { budget: 0, unit: 'things' },
    async () => (await theVisits()).things,
  );
  benchmark(
    `${account}: memory left behind by each of them`,
    { budget: 50, unit: 'KiB' },
    async () => (await theVisits()).kibibytes,
  );
}
