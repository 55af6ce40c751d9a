/** What activities are played with: words, sounds, films, and the addresses where they are spoken. */

import { activityKinds } from '../../src/activityKinds';
import { pressedWords } from '../../src/pressedWords';
import { recordUnder } from '../ids';
import { books } from '../seeds/books';
import { type CurriculumActivity, contentKindOf } from '../seeds/curriculum';
import { kitchen } from '../seeds/kitchen';
import { type TrainStation, train } from '../seeds/train';
import { demoTexts, vocals } from '../seeds/vocals';
import { whack } from '../seeds/whack';
import { type WordList, wordLists } from '../seeds/wordLists';
import { lettersOf, piecesToSay } from '../speech/phonemes';
import { exerciseAudioIds, exerciseContent, exerciseWords } from './exercises';
import { linesOf, type Word, withoutSigns, wordStore, wordsOfList } from './words';

export type Addresses = {
  spoken: (text: string) => string;
  sound: (spelling: string) => string;
  asset: (path: string) => string;
};

const WORD = 'word-';

/** A word carries the same id and recording wherever it appears, unless a sentence has it said otherwise. */
const spokenWord = (name: string, { spoken }: Addresses, said = name) => ({
  id: WORD + said,
  name,
  audio: { source: spoken(said) },
  exampleSentence: null,
});

/**
 * One name for each piece between blanks, the word itself as its list spells it, the others in small letters; and what to
 * say for it there.
 */
function sentenceWords({ name, sentence }: Word) {
  const names = sentence
    .split(' ')
    .map((piece) => withoutSigns(piece).toLowerCase())
    .map((piece) => (piece === name.toLowerCase() ? name : piece));
  const said = piecesToSay(sentence, names);
  return names.map((name, i) => ({ name, said: said[i] ?? name }));
}

/** One recording says a whole sentence as people speak; one for each word lets it be taken apart. */
const contentWord = (word: Word, addresses: Addresses, isSentenceWhole: boolean) => ({
  ...spokenWord(word.name, addresses),
  exampleSentence: {
    id: `sentence-${word.name}`,
    text: word.sentence,
    words: isSentenceWhole
      ? [spokenWord(word.sentence, addresses)]
      : sentenceWords(word).map(({ name, said }) => spokenWord(name, addresses, said)),
  },
});

export const findContentWord = (name: string, addresses: Addresses, isSentenceWhole = false) => {
  const word = wordStore.get(name.toLowerCase());
  if (word) return contentWord(word, addresses, isSentenceWhole);
  return exerciseWords.has(name) || bookWords.has(name) ? spokenWord(name, addresses) : undefined;
};

const demoAudioIds = new Set(demoTexts.map((text) => WORD + text));

/** The recording of a word or of a text in an exercise: the voice says nothing that the school does not hold. */
export function findRecording(id: string, addresses: Addresses) {
  const text = id.startsWith(WORD) ? id.slice(WORD.length) : '';
  const isText = exerciseAudioIds.has(id) || demoAudioIds.has(id);
  return isText ? { source: addresses.spoken(text) } : (findContentWord(text, addresses)?.audio ?? null);
}

export const extraVocals = (kind: string, { spoken }: Addresses) =>
  Object.entries(recordUnder(vocals, kind) ?? {}).map(([name, text]) => ({
    id: `vocal-${kind}-${name}`,
    name,
    audio: { source: spoken(text) },
    exampleSentence: null,
  }));

const wordGame = ({ kind, list }: CurriculumActivity, addresses: Addresses) => ({
  __typename: 'WordGameData',
  kind,
  extraVocals: extraVocals(kind, addresses),
  wordGameContent: {
    words: wordsOfList(list).map((word) =>
      contentWord(word, addresses, !activityKinds[kind].takesSentencesApart),
    ),
  },
});

/** "sun s, map m": each word with its own sound at the place that is asked for. */
const wordsAndSounds = (question: string) =>
  question.split(', ').map((entry) => entry.split(' ') as [word: string, ownSound: string]);

const trainStation = (
  { place, sound, questions }: TrainStation,
  { spoken, sound: say, asset }: Addresses,
) => ({
  questions: questions.map((question) => ({
    phoneme: { location: place, name: lettersOf(sound), audio: { source: say(sound) } },
    words: wordsAndSounds(question).map(([name, ownSound], i) => ({
      name,
      isCorrect: i === 0,
      image: { source: asset(`word_pictures/stickers/${name}.webp`) },
      audio: { source: spoken(name), phonemeSource: say(ownSound) },
    })),
  })),
});

/** A line such as "ship: sh i p / ch e b". */
function kitchenWord(line: string, { spoken, sound }: Addresses) {
  const [name = '', cans = ''] = line.split(': ');
  const [phonemes, distractorPhonemes] = cans
    .split(' / ')
    .map((names) =>
      names.split(' ').map((each) => ({ name: lettersOf(each), audio: { source: sound(each) } })),
    );
  return { id: `kitchen-${name}`, name, audio: { source: spoken(name) }, phonemes, distractorPhonemes };
}

function soundGame({ ref, kind, sounds }: CurriculumActivity, addresses: Addresses) {
  const set: string = sounds ?? '';
  const stations = recordUnder<TrainStation[]>(train, set);
  const cards = recordUnder(whack, set);
  const menu = recordUnder(kitchen, set);
  const common = { id: `content-${ref}`, extraVocals: extraVocals(kind, addresses) };
  if (kind === 'st' && stations)
    return {
      __typename: 'SoundTrainData',
      ...common,
      stations: stations.map((station) => trainStation(station, addresses)),
    };
  if (kind === 'wam' && cards)
    return {
      __typename: 'WhackAMunkData',
      ...common,
      questions: cards.map(({ sound, right, wrong, mirrored }) => ({
        name: right[0],
        audio: { source: addresses.sound(sound) },
        phonemes: [
          ...right.map((name) => ({ name, isCorrect: true, isFlipped: false })),
          ...wrong.map((name) => ({ name, isCorrect: false, isFlipped: false })),
          { name: mirrored, isCorrect: false, isFlipped: true },
        ],
      })),
    };
  if (kind === 'mc' && menu)
    return {
      __typename: 'MonsterChefData',
      ...common,
      words: linesOf(menu).map((line) => kitchenWord(line, addresses)),
    };
  return { __typename: 'UnkownGameType', error: `The activity "${ref}" has no content yet.` };
}

/** Lists of words that have a film of their own; the others show the one for older students. */
const filmsOfLists = new Map<CurriculumActivity['list'], string>([['sh and ch', 'lesson']]);

const film = ({ ref, kind, title, list }: CurriculumActivity, { asset }: Addresses) => ({
  __typename: 'VideoData',
  kind,
  video: {
    id: `film-${ref}`,
    description: title,
    sources: [{ source: asset(`films/${filmsOfLists.get(list) ?? 'one_s_too_many'}.mp4`) }],
  },
});

export function activityContent(activity: CurriculumActivity, addresses: Addresses) {
  if (activity.kind === 'Instructional') return film(activity, addresses);
  if (activity.exercise) return exerciseContent(activity.exercise, addresses.asset);
  return contentKindOf(activity.kind) === 'word_list'
    ? wordGame(activity, addresses)
    : soundGame(activity, addresses);
}

/** Like those of exercises, the words of books are spoken at a click. */
const bookTexts = books.flatMap(({ story }) => story.pages);
const bookWords = new Set(bookTexts.flatMap(pressedWords).map(({ spoken }) => spoken));

/** What the games of the curriculum say, the words themselves first. The rest of the store is spoken when asked for. */
export function textsToSpeak() {
  const words = Object.keys(wordLists).flatMap((list) => wordsOfList(list as WordList));
  return new Set([
    ...words.map(({ name }) => name),
    ...Object.values(kitchen)
      .flatMap(linesOf)
      .map((line) => line.split(':', 1)[0] ?? ''),
    ...Object.values<TrainStation[]>(train)
      .flatMap((stations) => stations.flatMap(({ questions }) => questions))
      .flatMap((question) => wordsAndSounds(question).map(([word]) => word)),
    ...Object.values(vocals).flatMap((texts) => Object.values(texts)),
    ...words.map(({ sentence }) => sentence),
    ...words.flatMap(sentenceWords).map(({ said }) => said),
    ...[...exerciseAudioIds].map((id) => id.slice(WORD.length)),
    ...bookTexts,
  ]);
}
