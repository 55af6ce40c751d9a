import { withStraightQuotes } from './straightQuotes';

/** An apostrophe within belongs to the word: "ll" alone would be spelled out. */
const WORDS = /[\p{L}\p{N}_]+(?:'[\p{L}\p{N}_]+)*/gu;

/**
 * The words of a text, each with its place and what a press on it speaks: "We’ll see Tom's." gives "we'll", "see" and
 * "tom".
 */
export const pressedWords = (text: string) =>
  Array.from(withStraightQuotes(text).matchAll(WORDS), ({ 0: word, index }) => ({
    start: index,
    end: index + word.length,
    spoken: word.toLowerCase().replace(/'s$/, ''),
  }));
