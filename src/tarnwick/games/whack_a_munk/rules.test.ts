import { expect, test } from 'vitest';
import { seededRandom } from '../../core/helpers/randomUtils';
import { drawCard, isDealable, luckAtStart } from './rules';

const card = (name: string, isCorrect: boolean) => ({ name, isCorrect, isFlipped: false });
const cards = [card('sh', true), card('ch', false), card('th', false)];

test('there is one right card at a time, and it never keeps anyone waiting for long', () => {
  const random = seededRandom(4);
  const luck = luckAtStart();
  let others = 0;
  for (let draw = 0; draw < 2000; draw += 1) {
    const isRight = drawCard(luck, cards, random)?.isCorrect;
    others = isRight ? 0 : others + 1;
    expect(others).toBeLessThanOrEqual(6);
    if (!isRight) continue;
    for (let more = 0; more < 8; more += 1) expect(drawCard(luck, cards, random)?.isCorrect).toBe(false);
    Object.assign(luck, { correctAnswerIsActive: false, currentProbability: 0.175 });
  }
});

test.each([
  { phonemes: cards, isFine: true },
  { phonemes: cards.slice(0, 1), isFine: true },
  { phonemes: cards.slice(1), isFine: false },
])('a level needs a right card: $phonemes.length', ({ phonemes, isFine }) =>
  expect(isDealable({ phonemes })).toBe(isFine),
);
