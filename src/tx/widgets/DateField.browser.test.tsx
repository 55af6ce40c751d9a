import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { type ChosenDates, type DateRange, useDateRange, useNow } from '../report_model';
import { DateRangeFields } from './DateField';

let root: Root | undefined;
afterEach(() => {
  root?.unmount();
  vi.useRealTimers();
});

const today = DateTime.now().startOf('day');
const minDate = today.minus({ years: 1 });
const lastMonth = (day: number) => today.minus({ months: 1 }).set({ day });
const textOf = (range: DateRange) => range.map((date) => date.toISODate()).join(' to ');

function Report({ first = {} }: { first?: ChosenDates }) {
  const now = useNow();
  const [chosen, setChosen] = useState(first);
  const { dateRange, ...dates } = useDateRange([now.minus({ weeks: 1 }), now], chosen, setChosen);
  return (
    <>
      <DateRangeFields {...dates} dateRange={dateRange} minDate={minDate} />
      <p>{textOf(dateRange)}</p>
    </>
  );
}
const first: DateRange = [lastMonth(20), lastMonth(25)];
function show(chosen?: ChosenDates) {
  root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(
    <LocalizationProvider dateAdapter={AdapterLuxon} adapterLocale="en-GB">
      <Report first={chosen} />
    </LocalizationProvider>,
  );
}
const see = (range: DateRange) => expect.element(page.getByText(textOf(range))).toBeVisible();

test.each<[string, DateTime, DateRange]>([
  ['a day between them', lastMonth(22), [lastMonth(22), lastMonth(25)]],
  ['a day to come', today.plus({ days: 1 }), first],
  ['a day before the earliest', minDate.minus({ days: 1 }), first],
])('%s, typed as the start, counts as a whole where the calendar offers it', async (_, day, range) => {
  show({ start: first[0], end: first[1] });
  await userEvent.click(page.getByRole('spinbutton', { name: 'Month' }).first());
  await userEvent.keyboard(day.toFormat('MMMMddyyyy')); // the field goes on to its next part by itself
  await see(first);
  await userEvent.keyboard('{Enter}');
  await see(range);
});

test('a day before the start can be picked as the end, and once more', async () => {
  show({ start: first[0], end: first[1] });
  for (const end of [lastMonth(20), lastMonth(10)]) {
    await userEvent.click(page.getByRole('button', { name: /^Choose date/ }).nth(1));
    await expect.element(page.getByRole('grid')).toBeVisible();
    await expect.poll(() => document.getAnimations()).toHaveLength(0); // it grows until it has its place
    await userEvent.click(page.getByRole('gridcell', { name: '10', exact: true }));
    await see([lastMonth(10), end]);
    await expect.poll(() => page.getByRole('grid').elements()).toHaveLength(0);
  }
});

test('days that nobody has chosen follow the calendar while the page stays open', async () => {
  const friday = today.set({ hour: 15 });
  const monday = friday.plus({ days: 3 });
  const wake = (time: DateTime) => {
    vi.setSystemTime(time.toJSDate());
    document.dispatchEvent(new Event('visibilitychange'));
  };
  vi.useFakeTimers({ toFake: ['Date'], now: friday.toJSDate() });
  show();
  await see([friday.minus({ weeks: 1 }), friday]);
  wake(monday);
  await see([monday.minus({ weeks: 1 }), monday]);

  await userEvent.click(page.getByRole('spinbutton', { name: 'Month' }).first());
  await userEvent.keyboard(`${friday.toFormat('MMMMddyyyy')}{Enter}`);
  await see([friday, monday]);
  wake(monday.plus({ days: 1 }));
  await see([friday, monday.plus({ days: 1 })]);
});

test('a calendar stays open while a finger that has opened it touches its button again', async () => {
  show();
  const button = page.getByRole('button', { name: /^Choose date/ }).first();
  await button.click();
  await expect.element(page.getByRole('grid')).toBeVisible();
  button.element().dispatchEvent(new Event('touchstart', { bubbles: true }));
  await new Promise((done) => setTimeout(done, 500)); // it would take its time to go
  await expect.element(page.getByRole('grid')).toBeVisible();
});
