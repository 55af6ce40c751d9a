import { expect, test } from 'vitest';
import { curriculum } from '../../seeds/curriculum';
import { wordsOfList } from '../words';
import { newPlacementTest, placeAfter, startTest, takeAnswers } from './index';

const LAST = curriculum.length - 4;
const placeOf = (name: string) =>
  curriculum.findIndex(({ activities }) =>
    activities.some(({ list }) => wordsOfList(list).some((word) => word.name === name)),
  );

/** A whole test of a child who can spell what comes before this place, but for every so many slips. */
function takeTest(firstPlace: number, canSpellUpTo: number, slipsEvery = Number.POSITIVE_INFINITY) {
  const run = newPlacementTest('a test');
  startTest(run, firstPlace);
  const asked: string[] = [];
  while (!run.isOver) {
    const [name = ''] = run.batch.filter((each) => !asked.includes(each));
    asked.push(name);
    const isRight = placeOf(name) < canSpellUpTo !== (asked.length % slipsEvery === 0);
    takeAnswers(run, [{ name, response: isRight ? ` ${name.toUpperCase()}. ` : `${name}x` }]);
  }
  return { asked, place: placeAfter(run) };
}

/** Some missions practise old words: between them nobody can be told apart. */
const freshPlaces = curriculum
  .map(({ activities }) => activities.flatMap(({ list }) => wordsOfList(list)))
  .flatMap((words, place) => (words.some(({ name }) => placeOf(name) === place) ? [place] : []));
const stepsBetween = (from: number, to: number) =>
  freshPlaces.filter((place) => place >= Math.min(from, to) && place < Math.max(from, to)).length;

const everyPlace = Array.from({ length: curriculum.length + 1 }, (_, place) => place);

test.each([0, 7, 22])('from place %i on, a test finds where any child has to begin', (firstPlace) => {
  for (const place of everyPlace) {
    const found = takeTest(firstPlace, place);
    expect(found.asked.length).toBeGreaterThanOrEqual(20);
    expect(found.asked.length).toBeLessThanOrEqual(30);
    expect(new Set(found.asked).size).toBe(found.asked.length);
    expect(stepsBetween(found.place, Math.min(place, LAST)), `place ${place}`).toBeLessThanOrEqual(1);
  }
});

test('slips, and lucky guesses, lead nobody far astray', () => {
  for (const slipsEvery of [6, 8, 10])
    for (const place of everyPlace) {
      const found = takeTest(0, place, slipsEvery);
      const distance = stepsBetween(found.place, Math.min(place, LAST));
      expect(distance, `place ${place}, every ${slipsEvery}th`).toBeLessThan(freshPlaces.length / 5);
    }
});

test('the words get harder after right answers, and easier again after wrong ones', () => {
  const { asked } = takeTest(0, 8);
  const difficulty = [0, 5, 10].map((from) => Math.max(...asked.slice(from, from + 5).map(placeOf)));
  const [first = 0, second = 0, third = 0] = difficulty;
  expect(second).toBeGreaterThan(first);
  expect(third).toBeLessThan(second);
});

test('a key that is held down fills no disk', () => {
  const run = newPlacementTest('a test');
  startTest(run, 0);
  takeAnswers(run, [{ name: run.batch[0] ?? '', response: 'a'.repeat(1_000_000) }]);
  expect(run.answers[0]?.response).toHaveLength(100);
});
