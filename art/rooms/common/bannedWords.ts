import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { cuss } from 'cuss';

const require = createRequire(import.meta.url);
const naughtyWords: string[] = require('naughty-words/en.json');

/** How sure the second list is that a word is meant badly, from 0: "banana" is there, too. */
const surely = Object.keys(cuss).filter((word) => (cuss[word] ?? 0) > 0);

/** What neither list knows. */
const more = 'bellend bum damned fanny hell knob minge paedo pissy prat sod slag spaz tosspot wanky'.split(
  ' ',
);

/** Smoking, drinking, drugs. */
const vices = [
  'baccy cig cigar cigarette ciggie ciggy durry hookah nicotine shisha smoke smoker smoking snuff tobacco vape',
  'vaped vaper vaping ale alcohol alcoholic beer booze boozer boozing boozy brandy champagne cider drunkard gin',
  'grog hangover hungover lager pub rum sherry tequila tipsy vodka whiskey whisky wine wino cannabis codeine coke',
  'doped doping drugged druggie ecstasy ganja hash hashish hemp junkie junky ketamine mdma morphine opiate',
  'opium overdose pothead spliff stoned stoner toke toking weed',
].flatMap((line) => line.split(' '));

/** These are also done, and to somebody. */
const deeds = 'bitch bonk bugger crap fart fuck hump molest piss poop screw shag shit spank suck toss wank';

const isSingleWord = (word: string) => /^[a-z]+$/.test(word);

function plural(word: string) {
  if (/[^aeiou]y$/.test(word)) return word.replace(/y$/, 'ies');
  return /(s|x|z|ch|sh)$/.test(word) ? `${word}es` : `${word}s`;
}

/** "shag" makes "shagged", "suck" makes "sucked". */
const deedForms = (deed: string) =>
  ['ed', 'er', 'ers', 'ing'].map((ending) => deed.replace(/([^aeiou][aeiou])([gpt])$/, '$1$2$2') + ending);

/** What letters and tiles side by side must never spell to a child. No word that children learn is among them. */
export function bannedWords(learnt: readonly string[]) {
  const innocent = new Set(learnt);
  const stems = [...naughtyWords, ...surely, ...more, ...vices].filter(isSingleWord);
  const all = new Set([...stems, ...stems.map(plural), ...deeds.split(' ').flatMap(deedForms)]);
  return [...all].filter((word) => !innocent.has(word));
}

/** What the makers of both lists ask of whoever passes them on. */
export const listLicences = () =>
  [
    'Made from two lists, of which only single words were taken, and their plurals added:',
    'the "List of Dirty, Naughty, Obscene, and Otherwise Bad Words" (naughty-words),',
    'under the Creative Commons licence Attribution 4.0, https://creativecommons.org/licenses/by/4.0/,',
    'and "cuss", under this licence:',
    '',
    readFileSync(require.resolve('cuss').replace(/index\.js$/, 'license'), 'utf8'),
  ].join('\n');
