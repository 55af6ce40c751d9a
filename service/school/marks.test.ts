import { expect, test } from 'vitest';
import { missionAccuracy } from './marks';
import { newAttempt, newMission } from './missions';

const newId = () => 1;
const attempt = (score: string) => {
  const complete = score === 'done' ? 0 : 10;
  return { id: 1, questionIndex: 0, correct: complete && Number(score) / 10, complete };
};
/** Activities by the end of their references, each with the scores of its finished attempts. */
const missionOf = (play: string) => ({
  ...newMission({ ref: 'year1-short-a', activities: [] }, '', newId),
  activities: play.split(', ').map((entry, place) => {
    const [end, ...scores] = entry.split(' ');
    const ref = `year1-short-a-${place + 11}-${end}`;
    return { id: place, ref, current: newAttempt(newId), finished: scores.map(attempt) };
  }),
});

test.each<[play: string, mark: number | null, why: string]>([
  ['fc 90, smc 70, wam done, stw 20', 60, 'Whack-a-Munk has no marks'],
  ['Instructional done, fc 50 80, smc 70', 75, 'nor has a film; of several tries the best counts'],
  ['Instructional done, fc, smc', null, 'nothing that counts is finished'],
  ['Instructional done, wam done done', 100, 'there is nothing else'],
  ['Instructional done, tupperware', 100, 'the exercise has gone from the curriculum'],
  ['Instructional, wam', null, 'nothing is finished'],
  ['mem 50, fc 100', 75, 'the Memory Game only shows none'],
  ['fc done, smc 90', 45, 'a game that was ended without an answer had its questions'],
  ['later 40, fc 80', 60, 'a kind that nobody knows had marks'],
])('a mission of "%s" has the mark %s: %s', (play, mark) => {
  expect(missionAccuracy(missionOf(play))).toBe(mark);
});

test('a mission that ended while a game had gone keeps its mark when the game comes back', () => {
  expect(missionAccuracy({ ...missionOf('Instructional done, fc'), completedAt: 1 })).toBe(100);
});
