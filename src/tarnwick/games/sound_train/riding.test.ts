import { expect, test } from 'vitest';
import { FAST_SPEED, nextSpeed, REGULAR_SPEED } from './riding';

const WAY = 4280;

/** Units of each frame, until the train has arrived. */
function ride(framesASecond: number, isHurried: (way: number) => boolean) {
  const steps: number[] = [];
  for (let way = WAY, speed = 0; way > 0; ) {
    speed = nextSpeed({ speed, way, isHurried: isHurried(way) }, 1 / framesASecond);
    steps.push(Math.min(way, (speed * 60) / framesASecond));
    way -= steps.at(-1) ?? 0;
  }
  return steps;
}

test.each([
  { framesASecond: 60, hurries: 'never', seconds: [8, 10], top: REGULAR_SPEED },
  { framesASecond: 30, hurries: 'never', seconds: [8, 10], top: REGULAR_SPEED },
  { framesASecond: 60, hurries: 'all the way', seconds: [3, 5], top: FAST_SPEED },
  { framesASecond: 20, hurries: 'all the way', seconds: [3, 5], top: FAST_SPEED },
  { framesASecond: 60, hurries: 'at the very end', seconds: [8, 10], top: REGULAR_SPEED },
])(
  'at $framesASecond frames a second, hurried $hurries, it arrives softly',
  ({ framesASecond, hurries, seconds, top }) => {
    const steps = ride(
      framesASecond,
      (way) => hurries === 'all the way' || (hurries !== 'never' && way < 100),
    );
    const [least = 0, most = 0] = seconds;
    expect(steps.length / framesASecond).toBeGreaterThan(least);
    expect(steps.length / framesASecond).toBeLessThan(most);
    const unit = 60 / framesASecond;
    expect(Math.max(...steps)).toBeLessThanOrEqual(top * unit);
    expect(steps[0]).toBeLessThan(2 * unit * unit);
    expect(steps.at(-1)).toBeLessThan(unit);
    // No frame brakes harder than a hand could hold against.
    const jolts = steps.slice(1, -1).map((step, i) => Math.abs(step - (steps[i] ?? 0)) / unit ** 2);
    expect(Math.max(...jolts)).toBeLessThan(top / 15);
  },
);
