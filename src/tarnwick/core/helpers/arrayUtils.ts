import { getElementsThatAreNotInBothArrays, isSuperset } from '../registry/listHelpers';
import { randomNumber, type Seed, seededRandom } from './randomUtils';

export { getElementsThatAreNotInBothArrays, isSuperset };

function swap<T>(list: T[], i: number, j: number) {
  const kept = list[i] as T;
  list[i] = list[j] as T;
  list[j] = kept;
}

/** Shuffles the list in place. */
export function randomise<T>(list: T[]) {
  for (let i = 0; i < list.length; i++) swap(list, i, randomNumber(0, list.length - 1));
  return list;
}

/** A shuffled copy that depends on the seed and the list alone: it fixes the word order of an activity. */
export function randomiseWithSeed<T>(list: readonly T[], seed: Seed = 1) {
  const random = seededRandom(seed);
  const copy = [...list];
  for (let i = 0; i < copy.length; i++) swap(copy, i, Math.floor(random() * copy.length));
  return copy;
}

export const duplicate = <T>(list: readonly T[]) => [...list];
export const duplicateThenRandomise = <T>(list: readonly T[]) => randomise([...list]);

export const chooseRandomIndex = (list: readonly unknown[]) => randomNumber(0, list.length - 1);
export const chooseRandomElement = <T>(list: readonly T[]) => list[chooseRandomIndex(list)] as T;

/** False when some index holds the same element in both. */
export const compareArrayObjectPositions = <T>(a: readonly T[], b: readonly T[]) =>
  !a.some((element, i) => i < b.length && element === b[i]);

const MOST_SHUFFLES = 200; // some lists, such as two equal elements, have no order that moves every element

/** Shuffles in place until no element stands where it stood. */
export function randomiseNoOriginalIndexes<T>(list: T[]) {
  if (list.length < 2) return list;
  const original = [...list];
  for (let i = 0; i < MOST_SHUFFLES && !compareArrayObjectPositions(original, list); i++) randomise(list);
  return list;
}

/** Fills the target from the source, which is shuffled in place, until it has `max` elements. */
export function fillWithRandomUnique<T>(target: T[], source: T[], max: number) {
  for (const element of randomise(source)) {
    if (target.length >= max) break;
    if (!target.includes(element)) target.push(element);
  }
  return target;
}

export const getUnique = <T>(list: readonly T[]) => [...new Set(list)];
export function removeDuplicates(list: unknown[]) {
  list.splice(0, list.length, ...getUnique(list));
}

/** Sets every element to null; the length stays. */
export function clearOutArray(list?: unknown[] | null) {
  list?.fill(null);
  return list && null;
}
export const checkForMatch = <T>(list: readonly T[], value: T) => list.includes(value);

export function binarySearch<T extends number | string>(sorted: readonly T[], value: T) {
  let [low, high] = [0, sorted.length - 1];
  while (low <= high) {
    const middle = (low + high) >> 1;
    const found = sorted[middle] as T;
    if (found === value) return middle;
    if (value < found) high = middle - 1;
    else low = middle + 1;
  }
  return -1;
}

/** Without regard to case, in a list that is sorted by its lower-cased texts. */
export function binarySearchForString(sorted: readonly string[], value: string) {
  if (typeof value !== 'string') throw new Error('Search value is not a String. Use binarySearch() instead');
  const wanted = value.toLowerCase();
  let [low, high] = [0, sorted.length - 1];
  while (low <= high) {
    const middle = (low + high) >> 1;
    const found = (sorted[middle] as string).toLowerCase();
    if (found === wanted) return middle;
    if (wanted < found) high = middle - 1;
    else low = middle + 1;
  }
  return -1;
}
export const isStringInArray = (sorted: readonly string[], value: string) =>
  binarySearchForString(sorted, value) !== -1;

export const createStrFromAr = (list: readonly unknown[]) => list.join(', ');
export const sortNumericAscending = (list: number[]) => list.sort((a, b) => a - b);
export const sortNumericDescending = (list: number[]) => list.sort((a, b) => b - a);

/** The same elements, in any order. */
export function areArraysEqual<T>(a: readonly T[], b: readonly T[]) {
  const [first, second] = [[...a].sort(), [...b].sort()];
  return first.length === second.length && first.every((element, i) => element === second[i]);
}

/** Cuts the list into chunks of at most `max`, none much smaller than the others: 10 by 4 gives 4, 3, 3. */
export function chunkEvenly<T>(list: readonly T[], min: number, max: number): T[][] {
  const count = Math.ceil(list.length / max);
  const size = Math.ceil(list.length / count);
  const sizesWith = (full: number) => {
    let left = list.length;
    return Array.from({ length: count }, (_, i) => {
      const own = Math.min(i < full ? size : size - 1, left);
      left -= own;
      return own;
    });
  };
  const fewestFull = list.length - count * (size - 1);
  let full = list.length % count === 0 ? count : count - 1;
  while (full > fewestFull && sizesWith(full).some((own) => own < min || own <= size / 2)) full -= 1;

  let start = 0;
  return sizesWith(full).map((own) => {
    start += own;
    return list.slice(start - own, start);
  });
}

/** Moves the last element to the front: stands in for `randomise` where a test needs a fixed order. */
export function mockRandomiseFunc<T>(list: T[]) {
  if (list.length > 0) list.unshift(list.pop() as T);
  return list;
}
export const mockDuplicateThenRandomiseFunc = <T>(list: readonly T[]) => mockRandomiseFunc([...list]);
