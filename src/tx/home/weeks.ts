import { DateTime } from 'luxon';
import { type DateRange, toMonthDayStr } from '../report_model';

/** What the service answers for at a time: a bookmark may be years old. */
const MOST_WEEKS = 100;

/**
 * The range in ISO weeks, the last hundred of a longer one. The first begins and the last ends with the range, wherever
 * in their week that is.
 */
export function splitIntoWeeks([start, end]: DateRange): DateRange[] {
  const weeks: DateRange[] = [];
  let from = DateTime.max(start, end.startOf('week').minus({ weeks: MOST_WEEKS - 1 }));
  while (from.endOf('week') < end) {
    weeks.push([from, from.endOf('week')]);
    from = from.plus({ weeks: 1 }).startOf('week');
  }
  return [...weeks, [from, end]];
}

/** "Feb 01 to Feb 07" */
export const weekLabel = (week: DateRange) => week.map(toMonthDayStr).join(' to ');

/** The current week and the five before it, up to the end of today. */
export const lastWeeks = (now: DateTime): DateRange => [
  now.startOf('week').minus({ weeks: 5 }),
  now.endOf('day'),
];
