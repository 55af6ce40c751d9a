import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { DateTime } from 'luxon';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { useDateRange, wholeDays } from '../report_model';
import { DateRangeFields } from './DateField';

let root: Root | undefined;
afterEach(() => root?.unmount());

const today = DateTime.now().startOf('day');
const minDate = today.minus({ years: 1 });

function Report() {
  const dates = useDateRange(() => [today.minus({ days: 1 }), today], wholeDays);
  const [start, end] = dates.dateRange.map((date) => date.toISODate());
  return (
    <>
      <DateRangeFields {...dates} minDate={minDate} />
      <p>{`${start} to ${end}`}</p>
    </>
  );
}

/** As a teacher types it: "December28" and the year go to the next part of the field by themselves. */
const keys = (day: DateTime) => day.toFormat('MMMMddyyyy');

test.each([
  ['a day of last month', today.minus({ months: 1 }).set({ day: 28 }), true],
  ['a day to come', today.plus({ days: 1 }), false],
  ['a day before the first', minDate.minus({ days: 1 }), false],
])('%s, typed, counts as a whole where the calendar offers it', async (_, day, isAllowed) => {
  root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(
    <LocalizationProvider dateAdapter={AdapterLuxon} adapterLocale="en-GB">
      <Report />
    </LocalizationProvider>,
  );
  const before = `${today.minus({ days: 1 }).toISODate()} to ${today.toISODate()}`;
  await userEvent.click(page.getByRole('spinbutton', { name: 'Month' }).first());
  await userEvent.keyboard(keys(day));
  await expect.element(page.getByText(before)).toBeVisible();
  await userEvent.tab();
  await userEvent.tab();
  await userEvent.tab();
  await expect
    .element(page.getByText(isAllowed ? `${day.toISODate()} to ${today.toISODate()}` : before))
    .toBeVisible();
});
