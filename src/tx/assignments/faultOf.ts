import { DateTime } from 'luxon';
import type { Schedule } from './sending';

/** Undefined when the dates make sense. */
export function faultOf({ start, end }: Schedule, now: DateTime = DateTime.now()) {
  if (start?.isValid === false || end?.isValid === false) return 'A date is not complete.';
  if (start && start < now.startOf('day')) return 'The assignment would start on a day that has passed.';
  if (!end) return undefined;
  if (end <= now) return 'The assignment would already have ended.';
  return start && end <= start ? 'The assignment would end before it starts.' : undefined;
}
