import { withStraightQuotes } from '../../../straightQuotes';
import type { Span } from '../../core/components/htmlText';

/** How far a guard trusts the spy, from 0, caught, to 4, let in. */
export const TRUST = { caught: 0, atFirst: 2, letIn: 4 };

/** Nobody hears how many blanks lie between two words, or round them. */
export const tidied = (text: string) => withStraightQuotes(text).replace(/ {2,}/g, ' ').trim();

/** To the letter: capitals, full stops and every other sign count. */
export const isSamePhrase = (answer: string, phrase: string) => tidied(answer) === tidied(phrase);

type Pairs = readonly (readonly [inA: number, inB: number])[];

/** Where what stands in both lists, in the same order, stands in each: as much as there can be. */
function inBoth(a: readonly string[], b: readonly string[]): Pairs {
  /** The most that can still be found from these places on. */
  const most = Array.from({ length: a.length + 1 }, () => new Uint16Array(b.length + 1));
  const mostFrom = (i: number, j: number) => most[i]?.[j] ?? 0;
  for (let i = a.length - 1; i >= 0; i -= 1)
    for (let j = b.length - 1; j >= 0; j -= 1)
      (most[i] as Uint16Array)[j] =
        a[i] === b[j] ? 1 + mostFrom(i + 1, j + 1) : Math.max(mostFrom(i + 1, j), mostFrom(i, j + 1));

  const pairs: [number, number][] = [];
  for (let i = 0, j = 0; i < a.length && j < b.length; ) {
    if (a[i] === b[j]) pairs.push([i++, j++]);
    else if (mostFrom(i + 1, j) >= mostFrom(i, j + 1)) i += 1;
    else j += 1;
  }
  return pairs;
}

/** For each letter, whether the other text has it too. */
type Shared = { inAnswer: boolean[]; inPhrase: boolean[] };

function compareWord(answer: string, phrase: string): Shared {
  const letters = inBoth(answer.split(''), phrase.split(''));
  const isSameWord = letters.length >= Math.max(answer.length, phrase.length) / 2;
  const places = (side: 0 | 1) => new Set(isSameWord ? letters.map((pair) => pair[side]) : []);
  const [inA, inB] = [places(0), places(1)];
  return {
    inAnswer: Array.from(answer, (_, place) => inA.has(place)),
    inPhrase: Array.from(phrase, (_, place) => inB.has(place)),
  };
}

/** Whole words first, then the letters of those that differ: else letters of one word are found in another. */
function compare(answer: string, phrase: string): Shared {
  const [a, b] = [answer, phrase].map((text) => text.split(/( )/)) as [string[], string[]];
  let [i, j] = [0, 0];
  const parts = [...inBoth(a, b), [a.length, b.length] as const].map(([nextI, nextJ]) => {
    const { inAnswer, inPhrase } = compareWord(a.slice(i, nextI).join(''), b.slice(j, nextJ).join(''));
    const word = Array.from(a[nextI] ?? '', () => true);
    [i, j] = [nextI + 1, nextJ + 1];
    return { inAnswer: [...inAnswer, ...word], inPhrase: [...inPhrase, ...word] };
  });
  return {
    inAnswer: parts.flatMap(({ inAnswer }) => inAnswer),
    inPhrase: parts.flatMap(({ inPhrase }) => inPhrase),
  };
}

/** A blank is marked only where it is all that is wrong. */
const spansOfOthers = (text: string, shared: readonly boolean[]) =>
  shared.flatMap((isShared, from): Span[] => {
    if (isShared || shared[from - 1] === false) return [];
    const end = shared.indexOf(true, from);
    const others = text.slice(from, end < 0 ? undefined : end);
    const words = others.trim() || others;
    const start = from + others.indexOf(words);
    return [[start, start + words.length]];
  });

/** What is wrong in an answer, and what it lacks of the phrase; nothing where it is another sentence altogether. */
export function slipsIn(answer: string, phrase: string) {
  const { inAnswer, inPhrase } = compare(answer, phrase);
  // Written in capitals alone, it is still the same one.
  const alike = compare(answer.toLowerCase(), phrase.toLowerCase()).inPhrase.filter(Boolean);
  const isAnother = alike.length < phrase.length / 2;
  return {
    answer: isAnother ? [] : spansOfOthers(answer, inAnswer),
    phrase: isAnother ? [] : spansOfOthers(phrase, inPhrase),
  };
}
