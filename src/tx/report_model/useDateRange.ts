import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { type ChosenDates, type DateRange, wholeDays } from './dates';

export type DateRangeState = {
  /** Whole days. */
  dateRange: DateRange;
  onSelectStart: (date: DateTime) => void;
  onSelectEnd: (date: DateTime) => void;
  /** What leads another page to the same days. */
  dates: ChosenDates;
};

/**
 * Two dates that a teacher picks; those that nobody has chosen are the usual ones of the day. The earlier one is always
 * the start, whichever was picked.
 */
export function useDateRange(
  usual: DateRange,
  { start, end }: ChosenDates,
  choose: (dates: ChosenDates) => void,
): DateRangeState {
  const [from, to] = wholeDays([start ?? usual[0], end ?? usual[1]]).map(Number) as [number, number];
  // equal days are one range, so that pages ask about it once
  const dateRange = useMemo(() => [DateTime.fromMillis(from), DateTime.fromMillis(to)] as const, [from, to]);
  const dates = useMemo(() => ({ start: dateRange[0], end }), [dateRange, end]);
  return {
    dateRange,
    onSelectStart: (date) =>
      choose(date <= dateRange[1] ? { start: date, end } : { start: dateRange[1], end: date }),
    // an end that stays has a start that stays
    onSelectEnd: (date) =>
      choose(date >= dateRange[0] ? { start: dateRange[0], end: date } : { start: date, end: dateRange[0] }),
    dates,
  };
}
