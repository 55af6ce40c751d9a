const SUFFIXES: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** 1st, 2nd, 3rd, 4th, 11th, 21st. */
export function ordinalise(number: number) {
  const isTeen = number % 100 >= 11 && number % 100 <= 13;
  return `${number}${(!isTeen && SUFFIXES[number % 10]) || 'th'}`;
}

const pad = (number: number, length: number) => String(number).padStart(length, '0');
export const formatNumberToTens = (number: number) => pad(number, 2);
export const formatNumberToHundreds = (number: number) => pad(number, 3);
export const formatNumberToThousands = (number: number) => pad(number, 4);

function wholeSeconds(totalSeconds: number) {
  if (typeof totalSeconds !== 'number' || Number.isNaN(totalSeconds))
    throw new Error('totalSeconds must be a Number');
  return Math.max(0, Math.trunc(totalSeconds));
}
const count = (number: number, noun: string) => `${number} ${noun}${number === 1 ? '' : 's'}`;

/** 65 gives 01:05. */
export function formatTotalSecondsToString(totalSeconds: number) {
  const seconds = wholeSeconds(totalSeconds);
  return `${formatNumberToTens(Math.floor(seconds / 60))}:${formatNumberToTens(seconds % 60)}`;
}

/** 61 gives 1 minute 1 second. */
export function formatTotalSecondsToStringMinSec(totalSeconds: number) {
  const seconds = wholeSeconds(totalSeconds);
  const minutes = Math.floor(seconds / 60);
  return `${minutes > 0 ? `${count(minutes, 'minute')} ` : ''}${count(seconds % 60, 'second')}`;
}

export const formatTotalSecondsToStringSec = (totalSeconds: number) =>
  count(wholeSeconds(totalSeconds), 'second');

export const formatWithLocaleCommas = (number: number) => number.toLocaleString();

type Affixes = { prefix?: string | null; suffix?: string | null };

export const formatWithPrefixAndSuffix = ({ value, prefix, suffix }: Affixes & { value: string | number }) =>
  `${prefix ?? ''}${value}${suffix ?? ''}`;

export const formatWithCommasPrefixAndSuffix = ({ value, ...affixes }: Affixes & { value: number }) =>
  formatWithPrefixAndSuffix({ value: formatWithLocaleCommas(value), ...affixes });
