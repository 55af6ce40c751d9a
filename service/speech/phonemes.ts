import corrected from './corrections.tsv?raw';
import sounds from './sounds.tsv?raw';

const rowsOf = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line) => line.split('\t'));

/** A sound, how the voice says it in its own phonemes, and a word in which it is heard. */
const phonemes = new Map(rowsOf(sounds).map(([sound = '', spoken = '']) => [sound, spoken]));

/** What the voice reads wrongly, and the phonemes that are right. "^use$" is the word alone, not in a sentence. */
const corrections = rowsOf(corrected).map(([words = '', spoken = '']) => ({
  words: new RegExp(`(?<![\\w'’])${words.replace("'", "['’]")}(?![\\w'’])`, 'gi'),
  spoken,
}));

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

/** What to ask of the voice for a word or a sentence. */
export function textToSay(text: string) {
  const marked = corrections.reduce(
    (marked, { words, spoken }) =>
      marked.replace(words, (word) => `<phoneme ph="${spoken}">${word}</phoneme>`),
    text.replace(/[<>]/g, ' ').replaceAll('&', ' and '),
  );
  return marked.includes('<') ? ['-ssml', '-t', marked] : ['-t', text];
}
