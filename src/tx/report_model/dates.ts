/** Times of the reports. Weeks are ISO weeks: they begin on Monday. */
import { DateTime } from 'luxon';

export type DateRange = readonly [start: DateTime, end: DateTime];

/** "2027-03" and "2027-09": the keys of months and weeks. */
export const toYearMonth = (date: DateTime) => date.toFormat('yyyy-MM');
export const toYearWeekStr = (date: DateTime) => date.toFormat('kkkk-WW');
/** "Mar 05" */
export const toMonthDayStr = (date: DateTime) => date.toFormat('LLL dd');

export const toUtcIso = (date: DateTime) => date.toUTC().toISO() ?? '';
export const fromUtcIso = (text: string) => DateTime.fromISO(text);
/** What the service takes as a range. */
export const toIsoRange = ([start, end]: DateRange) => ({ start: toUtcIso(start), end: toUtcIso(end) });

/** From midnight to the last moment of the day: what a teacher means by two dates. */
export const wholeDays = ([start, end]: DateRange): DateRange => [start.startOf('day'), end.endOf('day')];

/** The days that somebody has chosen. Without an end, the range goes on with each new day. */
export type ChosenDates = { start?: DateTime; end?: DateTime };
/** They stand in the address: reload and Back keep them. */
export type DatesChoice = { chosenDates: ChosenDates; onChooseDates: (dates: ChosenDates) => void };

/** The same in an address. */
export const datesToQuery = ({ start, end }: ChosenDates): Record<string, string> => ({
  ...(start && { from: start.toFormat('yyyy-MM-dd') }),
  ...(end && { to: end.toFormat('yyyy-MM-dd') }),
});
export function queryToDates({ from = '', to }: Record<string, string>): ChosenDates {
  const start = DateTime.fromISO(from);
  const end = to === undefined ? undefined : DateTime.fromISO(to);
  return start <= (end ?? DateTime.now()) ? { start, end } : {};
}

/** The start belongs to the range, the end does not. A reversed range holds nothing. */
export const isInRange = ([start, end]: DateRange, date: DateTime) => start <= date && date < end;

/** One entry for each month that the range touches. */
export function monthColumns([start, end]: DateRange) {
  const columns = [{ key: toYearMonth(start), label: start.toFormat('MMM') }];
  for (
    let month = start.startOf('month').plus({ months: 1 });
    month <= end;
    month = month.plus({ months: 1 })
  )
    columns.push({ key: toYearMonth(month), label: month.toFormat('MMM') });
  return columns;
}

/** The first day of the school year that `now` belongs to. */
export function getSchoolYearStartDate(now: DateTime, startMonth: number) {
  const year = now.month >= startMonth ? now.year : now.year - 1;
  return DateTime.local(year, startMonth, 1);
}
