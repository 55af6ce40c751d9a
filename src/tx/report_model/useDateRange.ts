import { useState } from 'react';
import { type DateRange, orderedTuple } from './dates';

export type DateRangeState = {
  dateRange: DateRange;
  onSelectStart: (date: DateRange[0]) => void;
  onSelectEnd: (date: DateRange[0]) => void;
};

/** Two dates that a teacher picks. The earlier one is always the start, whichever was picked. */
export function useDateRange(initial: () => DateRange, tidy = (range: DateRange) => range): DateRangeState {
  const [dateRange, setDateRange] = useState(initial);
  return {
    dateRange,
    onSelectStart: (date) => setDateRange(([, end]) => tidy(orderedTuple(date, end))),
    onSelectEnd: (date) => setDateRange(([start]) => tidy(orderedTuple(start, date))),
  };
}
