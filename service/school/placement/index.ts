import { spellingOf } from '../../../src/spellingOf';
import { curriculum } from '../../seeds/curriculum';
import { notAllowed, Refusal } from '../refusal';
import type { PlacementTest, StudentRecord } from '../state';
import { likelyRungs, placeOfRung, rungOfPlace, wordsRound } from './ladder';

const WORDS_IN_A_BATCH = 5;
const FEWEST_WORDS = 20;
const MOST_WORDS = 30;
/** It makes no difference on which of so many neighbouring rungs a student begins. */
const CLOSE_ENOUGH = 2;
/** In letters: a key that a child holds down is a wrong answer, and no more than that. */
const LONGEST_RESPONSE = 100;
/** Even who can spell everything gets this much to do. */
const LEAST_MISSIONS = 4;

export const newPlacementTest = (id: string): PlacementTest => ({
  id,
  batch: [],
  answers: [],
  isOver: false,
});

const rungsOf = ({ answers }: PlacementTest) =>
  likelyRungs(
    answers.map(({ name, response }) => ({ name, isRight: spellingOf(response) === spellingOf(name) })),
  );

/** The mission, by its place in the learning sequence, from which the student has something to learn. */
export function placeAfter(test: PlacementTest) {
  const { lowest, highest } = rungsOf(test);
  return Math.min(placeOfRung(Math.floor((lowest + highest) / 2)), curriculum.length - LEAST_MISSIONS);
}

/** The test that still waits for the student. */
export const waitingTest = ({ placementTest }: StudentRecord) =>
  placementTest && !placementTest.isOver ? placementTest : null;

export function findOwnTest({ placementTest }: StudentRecord, id: string) {
  if (placementTest?.id !== id) throw notAllowed('the placement test belongs to another student.');
  return placementTest;
}

export const unansweredWords = ({ batch, answers }: PlacementTest) =>
  batch.filter((name) => answers.every((answer) => answer.name !== name));

/** Harder words after right answers, easier ones after wrong ones, until the place is known well enough. */
function goOn(test: PlacementTest) {
  const { lowest, highest } = rungsOf(test);
  const count = test.answers.length;
  if (count >= MOST_WORDS || (count >= FEWEST_WORDS && highest - lowest < CLOSE_ENOUGH)) {
    Object.assign(test, { isOver: true, batch: [] });
    return;
  }
  const asked = new Set(test.answers.map(({ name }) => name));
  test.batch = wordsRound((lowest + highest) / 2, WORDS_IN_A_BATCH, asked);
}

/** Chooses the first words; a test that is under way goes on as it was. True when there is something new to ask. */
export function startTest(test: PlacementTest, firstPlace: number) {
  if (test.isOver || test.batch.length > 0) return false;
  test.batch = wordsRound(rungOfPlace(firstPlace), WORDS_IN_A_BATCH, new Set());
  return true;
}

/** Each word counts once, however often its answer arrives. True when the test has moved on. */
export function takeAnswers(
  test: PlacementTest,
  words: readonly { name: string; response?: string | null }[],
) {
  const isAnswered = (name: string) => test.answers.some((answer) => answer.name === name);
  const stranger = words.find(({ name }) => !isAnswered(name) && !test.batch.includes(name));
  if (stranger) throw new Refusal(`The placement test has not asked the word "${stranger.name}".`);
  for (const { name, response } of words)
    if (!isAnswered(name)) test.answers.push({ name, response: (response ?? '').slice(0, LONGEST_RESPONSE) });
  if (test.isOver || unansweredWords(test).length > 0) return false;
  goOn(test);
  return true;
}
