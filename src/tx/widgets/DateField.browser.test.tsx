import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { DateTime } from 'luxon';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { type DateRange, useDateRange, wholeDays } from '../report_model';
import { DateRangeFields } from './DateField';

let root: Root | undefined;
afterEach(() => root?.unmount());

const today = DateTime.now().startOf('day');
const minDate = today.minus({ years: 1 });
const lastMonth = (day: number) => today.minus({ months: 1 }).set({ day });
const textOf = (range: DateRange) => range.map((date) => date.toISODate()).join(' to ');

function Report({ first }: { first: DateRange }) {
  const dates = useDateRange(() => first, wholeDays);
  return (
    <>
      <DateRangeFields {...dates} minDate={minDate} />
      <p>{textOf(dates.dateRange)}</p>
    </>
  );
}
const first: DateRange = [lastMonth(20), lastMonth(25)];
function show() {
  root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(
    <LocalizationProvider dateAdapter={AdapterLuxon} adapterLocale="en-GB">
      <Report first={first} />
    </LocalizationProvider>,
  );
}
const see = (range: DateRange) => expect.element(page.getByText(textOf(range))).toBeVisible();

test.each<[string, DateTime, DateRange]>([
  ['a day between them', lastMonth(22), [lastMonth(22), lastMonth(25)]],
  ['a day to come', today.plus({ days: 1 }), first],
  ['a day before the earliest', minDate.minus({ days: 1 }), first],
])('%s, typed as the start, counts as a whole where the calendar offers it', async (_, day, range) => {
  show();
  await userEvent.click(page.getByRole('spinbutton', { name: 'Month' }).first());
  await userEvent.keyboard(day.toFormat('MMMMddyyyy')); // the field goes on to its next part by itself
  await see(first);
  await userEvent.keyboard('{Enter}');
  await see(range);
});

test('a day before the start can be picked as the end, and once more', async () => {
  show();
  for (const end of [lastMonth(20), lastMonth(10)]) {
    await userEvent.click(page.getByRole('button', { name: /^Choose date/ }).nth(1));
    await userEvent.click(page.getByRole('gridcell', { name: '10', exact: true }));
    await see([lastMonth(10), end]);
    await expect.poll(() => page.getByRole('grid').elements()).toHaveLength(0);
  }
});
