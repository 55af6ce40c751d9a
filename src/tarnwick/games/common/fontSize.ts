/** Texts of so many characters at most are written in that size; the shortest come first. */
export type FontSizeRules = readonly (readonly [upTo: number, size: number])[];

/**
 * One size for all of them. Ask while dealing the questions: a text that is too long then fails the launch, not the
 * picture.
 */
export function fontSizeFor(texts: readonly string[], rules: FontSizeRules) {
  const longest = texts.reduce((a, b) => (b.length > a.length ? b : a), '');
  const rule = rules.find(([upTo]) => longest.length <= upTo);
  if (rule) return rule[1];
  throw new Error(`Max word length for this game is ${rules.at(-1)?.[0]} chars. Word: '${longest}'`);
}
