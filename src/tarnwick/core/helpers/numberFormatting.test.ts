import { expect, test } from 'vitest';
import * as format from './numberFormatting';

test.each([
  [1, '1st'],
  [2, '2nd'],
  [11, '11th'],
  [13, '13th'],
  [21, '21st'],
  [111, '111th'],
  [122, '122nd'],
])('%i is written %s', (number, written) => expect(format.ordinalise(number)).toBe(written));

test.each([
  [59.9, '00:59', '59 seconds'],
  [-3, '00:00', '0 seconds'],
  [61, '01:01', '1 minute 1 second'],
  [7500, '125:00', '125 minutes 0 seconds'],
])('%s seconds are written %s and %s', (seconds, short, long) => {
  expect(format.formatTotalSecondsToString(seconds)).toBe(short);
  expect(format.formatTotalSecondsToStringMinSec(seconds)).toBe(long);
});
