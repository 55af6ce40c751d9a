import { expect, test } from 'vitest';
import { type GameEvent, gameEvents, initialGame } from './gameState';

type Told = [event: GameEvent, question?: number];
const passed = (question: number): Told => ['onQuestionPassed', question];
const failed = (question: number): Told => ['onQuestionFailed', question];

test.each<[why: string, told: Told[], percent: number]>([
  ['rounded up', [passed(1), failed(2), passed(3)], 67],
  ['nobody was asked', [], 0],
  ['failed, then passed', [failed(1), failed(1), passed(1), failed(2)], 50],
  ['never more than all', [passed(1), passed(1)], 100],
])('a result is in per cent: %s', (_, told, percent) => {
  const whole: Told[] = [...told, ['onActivityCompleted'], ['onActivityReachedEnd']];
  const end = whole.reduce(
    (state, [name, question = 0]) => gameEvents[name](state, { question }),
    initialGame,
  );
  expect(end).toMatchObject({ percentCorrect: percent, loadResults: true, showResults: false });
});
