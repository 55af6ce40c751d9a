import { expect, test } from 'vitest';
import { placeList } from './listPosition';

const window = { width: 1000, height: 600 };
const fieldAt = (left: number, top: number) => ({ left, top, right: left + 100, bottom: top + 40 });

test.each<[where: string, field: [number, number], size: [number, number], place: [number, number]]>([
  ['below its field', [50.7, 100], [200, 150], [50, 140]],
  ['above, at the bottom of the window', [50, 500], [200, 150], [50, 350]],
  ['to the left, at its right edge', [850, 100], [200, 150], [750, 140]],
  ['in the middle, where nothing else is left', [850, 300], [980, 500], [10, 50]],
])('a list opens %s', (_where, field, [width, height], [x, y]) => {
  expect(placeList(fieldAt(...field), { width, height }, window)).toEqual({ x, y });
});
