const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const units = [
  ['year', 365 * DAY],
  ['month', 30 * DAY],
  ['day', DAY],
  ['hour', HOUR],
  ['minute', MINUTE],
  ['second', SECOND],
] as const;

const format = new Intl.RelativeTimeFormat('en');

const startOfDay = (at: number) => new Date(at).setHours(0, 0, 0, 0);

/** "in 3 days", "2 hours ago": in whole units of the largest that fits. Days count by the calendar. */
export function toRelativeTime(at: number, now = Date.now()) {
  const days = Math.round((startOfDay(at) - startOfDay(now)) / DAY);
  const distance = Math.abs(at - now) < DAY ? at - now : days * DAY;
  const [unit, length] = units.find(([, each]) => Math.abs(distance) >= each) ?? ['second', SECOND];
  return format.format(Math.trunc(distance / length), unit);
}
