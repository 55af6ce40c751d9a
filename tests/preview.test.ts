import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSchool, see } from './school';

let school: Awaited<ReturnType<typeof openSchool>>;
beforeAll(async () => {
  school = await openSchool({ hasFakeViews: true });
});
afterAll(() => school?.close());

const TEST = 'year2-rain-trays-and-cake-3-spell_test/1/word_list/spell_test?title=Spelling%20Test';

test('a teacher tries a spelling test out: nobody is told, and the way out leads back', async () => {
  const page = await school.signIn('teacher');
  await see(page).toHaveURL(/tx\/home/);
  let eventCount = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('sendXapi')) eventCount += 1;
  });
  await page.goto(`${school.origin}/#/sx/en_GB/British/${TEST}`);
  await page.getByRole('textbox').first().fill('rain');
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'Submit anyway' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const results = await page.waitForFunction(() => window.views?.results?.props);
  expect((await results.jsonValue()).results.percentCorrect).toBe(9); // one of twelve
  await page.evaluate(() => window.views?.results?.dispatch.onGoToMissions?.());
  await see(page).toHaveURL(/tx\/home/);
  expect(eventCount).toBe(0);
});

test.each([
  ['journey', TEST, 'the service refuses students', /sx\/journey/],
  ['teacher', TEST.replace('word_list', 'not_set'), 'there is no such kind', /tx\/home/],
])('%s gets no preview of %s: %s', async (account, address, _why, home) => {
  const page = await school.signIn(account);
  await see(page).toHaveURL(home);
  await page.goto(`${school.origin}/#/sx/en_GB/British/${address}`);
  await see(page.getByText('We seem to have encountered an error.')).toBeVisible();
  await page.getByRole('button', { name: 'Missions' }).click();
  await see(page).toHaveURL(home);
});
