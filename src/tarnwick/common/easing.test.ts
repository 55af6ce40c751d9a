import { expect, test } from 'vitest';
import * as easing from './easing';

const curves = Object.entries(easing).flatMap(([name, family]) =>
  (['easeIn', 'easeOut', 'easeInOut'] as const).map((kind) => ({
    name: `${name}.${kind}`,
    curve: family[kind],
  })),
);

test.each(curves)('$name begins at 0 and ends at 1', ({ curve }) => {
  expect(curve(0)).toBeCloseTo(0, 10);
  expect(curve(1)).toBeCloseTo(1, 10);
});

test.each([
  { name: 'back easeIn dips', value: easing.backEasing.easeIn(0.42), expected: -0.1 },
  { name: 'back easeInOut', value: easing.backEasing.easeInOut(0.25), expected: -0.0996818 },
  { name: 'bounce easeOut', value: easing.bounceEasing.easeOut(0.5), expected: 0.765625 },
  { name: 'quad easeInOut', value: easing.quadEasing.easeInOut(0.75), expected: 0.875 },
  {
    name: 'elastic easeOut',
    value: easing.elasticEasing.easeOut(0.15),
    expected: 2 ** -1.5 * Math.sin((0.075 * 2 * Math.PI) / 0.3) + 1,
  },
  {
    name: 'elastic easeInOut',
    value: easing.elasticEasing.easeInOut(0.2),
    expected: -0.5 * 2 ** -6 * Math.sin(((-0.6 - 0.1125) * 2 * Math.PI) / 0.45),
  },
])('$name', ({ value, expected }) => expect(value).toBeCloseTo(expected, 3));
