import { withStraightQuotes } from './straightQuotes';

/** What counts when a word is marked: neither capitals nor blanks, nor the full stop that tablets make of two blanks. */
export const spellingOf = (text: string) =>
  withStraightQuotes(text).trim().replace(/\.$/, '').trimEnd().toLowerCase();
