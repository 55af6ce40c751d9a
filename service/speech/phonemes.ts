import corrected from './corrections.tsv?raw';
import sounds from './sounds.tsv?raw';

const rowsOf = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line) => line.split('\t'));

/** A sound, how the voice says it in its own phonemes, and a word in which it is heard. */
const phonemes = new Map(rowsOf(sounds).map(([sound = '', spoken = '']) => [sound, spoken]));

const BEGINS = "(?<![\\w'’])";
const ENDS = "(?![\\w'’]|</)"; // what has been corrected stays

/**
 * What the voice reads wrongly, and the phonemes that are right. "^use$" is the word alone, not in a sentence; "She _read_
 * a" is the word "read", but only between those beside it.
 */
const corrections = rowsOf(corrected).map(([words = '', spoken = '']) => {
  const [start = '', word, end = ''] = words.replaceAll("'", "['’]").split('_');
  const isBetween = word !== undefined;
  const pattern = isBetween ? `(?<=${BEGINS}${start})${word}(?=${end}${ENDS})` : BEGINS + start + ENDS;
  return { words: new RegExp(pattern, 'gi'), spoken, isBetween };
});

export const allSounds = () => [...phonemes.keys()];

/** What children read: "ow-snow" is the ow that is heard in "snow". */
export const lettersOf = (sound: string) => sound.split('-', 1)[0] ?? sound;

/** Alone, a sound is held, or it would be over before anybody knew it. */
const HELD = 2.5; // times as long as within a word

/** What to ask of the voice for one sound alone; nothing for letters without any. */
export function soundToSay(sound: string) {
  const spoken = phonemes.get(sound);
  if (!spoken) return undefined;
  const parts = spoken.split(' ');
  // The short vowel without which nobody hears a "t" stays short: held, it would be a sound of its own.
  const stretch = parts.at(-1) === 'ax' ? 1 : HELD / parts.length;
  return ['--setf', `duration_stretch=${stretch}`, '-p', `pau ${spoken} pau`];
}

/** "read [r eh1 d]": a word as one sentence has it, which alone would be another. */
const AS_THERE = /^(\S+) \[([a-z\d ]+)\]$/;
const correctionsBetween = corrections.filter(({ isBetween }) => isBetween);

/** What to say for each piece of a sentence between blanks, when they are heard one by one. */
export function piecesToSay(sentence: string, pieces: readonly string[]) {
  const said = [...pieces];
  for (const { words, spoken } of correctionsBetween)
    for (const { index } of sentence.matchAll(words)) {
      const place = sentence.slice(0, index).split(' ').length - 1;
      said[place] = `${pieces[place]} [${spoken}]`;
    }
  return said;
}

/** What to ask of the voice for a word or a sentence. */
export function textToSay(text: string) {
  const [, name, asThere] = AS_THERE.exec(text) ?? [];
  if (name) return ['-ssml', '-t', `<phoneme ph="${asThere}">${name}</phoneme>`];
  const marked = corrections.reduce(
    (marked, { words, spoken }) =>
      marked.replace(words, (word) => `<phoneme ph="${spoken}">${word}</phoneme>`),
    text.replace(/[<>]/g, ' ').replaceAll('&', ' and '),
  );
  return marked.includes('<') ? ['-ssml', '-t', marked] : ['-t', text];
}
