const lettersOf = (text: string): readonly string[] => [...text];

export const LOW_CASE_ALPHABET = lettersOf('abcdefghijklmnopqrstuvwxyz');
export const UPP_CASE_ALPHABET = lettersOf('ABCDEFGHIJKLMNOPQRSTUVWXYZ');
export const LOW_CASE_VOWELS = lettersOf('aeiou');
export const LOW_CASE_CONSONANTS = lettersOf('bcdfghjklmnpqrstvwxyz');
export const UPP_CASE_VOWELS = lettersOf('AEIOU');
export const UPP_CASE_CONSONANTS = lettersOf('BCDFGHJKLMNPQRSTVWXYZ');
export const DIGITS = lettersOf('0123456789');

const LETTER = 'a-zA-ZÀ-ÖØ-öø-ÿ';
const ONLY_LETTERS = new RegExp(`^[${LETTER}]+$`);
const ONLY_LETTERS_OR_DIGITS = new RegExp(`^[${LETTER}0-9]+$`);
const LETTER_OR_DIGIT = new RegExp(`[${LETTER}0-9]`);
const EVERY_LETTER_OR_DIGIT = new RegExp(LETTER_OR_DIGIT, 'g');
const PUNCTUATION_AT_START = new RegExp(`^[^${LETTER}0-9]+`);

/** A missing text counts as empty. */
export const isEmpty = (text?: string | null) => !text?.trim();
export const collapseWhitespace = (text: string) => text.trim().replace(/\s+/g, ' ');
export const isAlpha = (text: string) => ONLY_LETTERS.test(text);
export const isAlphaNumeric = (text: string) => ONLY_LETTERS_OR_DIGITS.test(text);
export const containsWhiteSpace = (text: string) => /\s/.test(text);
export const containsADigit = (text: string) => /\d/.test(text);
export const isStringJustPunctuation = (text: string) => !LETTER_OR_DIGIT.test(text);
/** Any word with a letter or digit can be spoken. */
export const isSpeakerAllowedForThisWord = (text: string) => !isStringJustPunctuation(text);

export const reverse = (text: string) => [...text].reverse().join('');

export const removePunctuationFromStartOfString = (text: string) => text.replace(PUNCTUATION_AT_START, '');
export function removePunctuationFromEndOfString(text: string) {
  let end = text.length;
  while (end > 0 && !LETTER_OR_DIGIT.test(text.charAt(end - 1))) end -= 1;
  return text.slice(0, end);
}
export const removePunctuationFromStartAndEnd = (text: string) =>
  removePunctuationFromEndOfString(removePunctuationFromStartOfString(text));

/** How words are compared: in lower case, without the punctuation around them. */
export const sanitise = (text: string) => removePunctuationFromStartAndEnd(text.toLowerCase());
export const generateCleanWordsArray = (text: string) => collapseWhitespace(text).split(' ').map(sanitise);

export const removeLineBreaks = (text: string) => text.replaceAll('\n', '');
export const removeTabs = (text: string) => text.replaceAll('\t', '');
export const removeReturns = (text: string) => text.replaceAll('\r', '');
export const removeFullStops = (text: string) => text.replaceAll('.', '');
/** Spaces stay. */
export const removeAllWhitespace = (text: string) => removeLineBreaks(removeTabs(removeReturns(text)));

export const truncateWord = (text: string, max: number) =>
  text.length <= max ? text : `${text.slice(0, max - 3)}...`;

export const censorText = (text: string) => '*'.repeat(text.length);
/** Puts "_" for the letters of the word, where the sentence first has it. */
export function censorWordFromSentence(sentence: string, word: string) {
  const words = sentence.split(' ');
  const index = words.findIndex((each) => sanitise(each) === word.toLowerCase());
  return words.map((each, i) => (i === index ? each.replace(EVERY_LETTER_OR_DIGIT, '_') : each)).join(' ');
}

const htmlCodes: [code: RegExp, character: string][] = [
  [/&apos;?/g, "'"],
  [/&quot;?/g, '"'],
  [/&amp;?/g, '&'],
  [/&lt;?/g, '<'],
  [/&gt;?/g, '>'],
];
export const convertHTMLCodesBackToString = (text: string) =>
  htmlCodes.reduce((converted, [code, character]) => converted.replace(code, character), text);

export const isValidEmail = (text: string) =>
  /^[a-z0-9][a-z0-9\-._]*@([a-z0-9][a-z0-9\-_]*\.)+[a-z]{2,6}/.test(text);
export const contains = (text: string, part: string) => text.includes(part);

/** Every piece of the text, by start and then by length; repeats stay. */
export const getAllSubstrings = (text: string) =>
  [...text].flatMap((_, start, all) => all.slice(start).map((_, i) => text.slice(start, start + i + 1)));
