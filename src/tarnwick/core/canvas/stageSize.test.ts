import { expect, test } from 'vitest';
import { chooseStageSize, fitStage } from './stageSize';

test.each([
  { asked: [1280, 768], isTablet: true, ratio: 4 / 3, width: 1024, why: 'a square tablet' },
  { asked: ['1280', '768'], isTablet: true, ratio: 16 / 9, width: 1280, why: 'a long phone' },
  { asked: [1280, 768], isTablet: false, ratio: 4 / 3, width: 1280, why: 'a desktop' },
  { asked: [1024, 768], isTablet: false, ratio: 2, width: 1024, why: 'other sizes are kept' },
  { asked: ['518', '690'], isTablet: true, ratio: 4 / 3, width: 518, why: 'other sizes are kept' },
])(
  '$asked becomes $width wide: $why',
  ({ asked: [width = 0, height = 0], isTablet, ratio, width: chosen }) => {
    expect(chooseStageSize({ width, height }, { isTablet }, ratio).width).toBe(chosen);
  },
);

test('a size that is no number is refused', () => {
  expect(() => chooseStageSize({ width: 'abc', height: 768 }, { isTablet: false }, 1)).toThrow(
    'Tarnwick width must be set to a number',
  );
});

test.each([
  {
    container: { width: 2000, height: 768 },
    canvas: { width: 1280, height: 768 },
    why: 'space at the sides',
  },
  { container: { width: 640, height: 768 }, canvas: { width: 640, height: 384 }, why: 'space below' },
])('a stage in $container.width by $container.height leaves $why', ({ container, canvas }) => {
  expect(fitStage(container, { width: 1280, height: 768 })).toEqual(canvas);
});
