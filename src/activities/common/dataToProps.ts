/** From the service's answer to what the players take. What nobody can play fails with the reason. */
import { makeOptionalAvatar } from '../../app/avatar';
import type { GameResponse, ResponseActivity, ResponseStudent } from './gameAnswer';
import type { ContentOf, GameContent } from './gameContent';

type Audio = { source: string | null } | null;
type ContentWord = { id: string; name: string | null; audio: Audio };
type ContentWords = (ContentWord | null)[] | null;
type WordGame = NonNullable<ContentOf<'WordGameData'>['wordGameContent']>;
type GameWord = NonNullable<NonNullable<WordGame['words']>[number]>;
type KitchenWord = ContentOf<'MonsterChefData'>['words'][number];

function need<T>(value: T | null | undefined, what: string): T {
  if (value === null || value === undefined || value === '') throw new Error(`The activity has no ${what}`);
  return value;
}
const present = <T>(list: (T | null)[] | null) => (list ?? []).filter((each) => each !== null);

export const getStudent = ({ currentStudent }: GameResponse) => need(currentStudent, 'student');
export const getMissions = (student: ResponseStudent) => student.incompleteVisibleMissionsNonOptional;
export const getActivityContent = ({ activityContent }: ResponseStudent) => need(activityContent, 'content');
export const getActivityTitle = ({ activity }: ResponseActivity) => activity.title ?? '';

export const makeAudio = (audio: Audio, owner: string) => ({
  source: need(audio?.source, `recording of "${owner}"`),
});

export const makeVocal = ({ id, name, audio }: ContentWord) => ({
  id,
  name: name ?? '',
  audio: makeAudio(audio, name ?? id),
});

const makeExampleSentence = ({ id, text, words }: NonNullable<GameWord['exampleSentence']>) => ({
  id,
  text: text ?? 'N/A',
  words: present(words).map(makeVocal),
});

/** A word without a sentence is heard alone. */
const makeWord = ({ id, name, audio, exampleSentence }: GameWord) => ({
  id,
  name: name ?? 'N/A',
  audio: makeAudio(audio, name ?? id),
  exampleSentence: exampleSentence && makeExampleSentence(exampleSentence),
  phonemes: [],
  distractorPhonemes: [],
});
export const makeWords = (entries: WordGame['words']) => present(entries).map(makeWord);

const makePhoneme = ({ name, audio }: { name: string; audio: Audio }) => ({
  name,
  audio: makeAudio(audio, name),
});
const makeMonsterChefWord = ({ id, name, audio, phonemes, distractorPhonemes }: KitchenWord) => ({
  id,
  name,
  audio: makeAudio(audio, name),
  exampleSentence: { id: '', text: '', words: [] },
  phonemes: phonemes.map(makePhoneme),
  distractorPhonemes: distractorPhonemes.map(makePhoneme),
});

export const makeLocation = (text: string) => text.replace('Beginning', 'begins').replace('Ending', 'ends');

const makeStations = (stations: ContentOf<'SoundTrainData'>['stations']) =>
  stations.map(({ questions }) => ({
    questions: questions.map(({ phoneme, words }) => ({
      phoneme: { ...phoneme, location: makeLocation(phoneme.location) },
      words,
    })),
  }));

export const makeWordGameType = ({ wordGameContent }: ContentOf<'WordGameData'>) => ({
  words: makeWords(wordGameContent?.words ?? []),
  stations: [],
  questions: [],
});

export function makeWordGameContent(content: GameContent) {
  const nothing = { words: [], stations: [], questions: [] };
  switch (content.__typename) {
    case 'WordGameData':
      return makeWordGameType(content);
    case 'SoundTrainData':
      return { ...nothing, stations: makeStations(content.stations) };
    case 'MonsterChefData':
      return { ...nothing, words: content.words.map(makeMonsterChefWord) };
    case 'WhackAMunkData':
      return { ...nothing, questions: content.questions };
    default:
      throw new Error(`${content.__typename} is no game`);
  }
}

/** Instructions without a recording are left out: a game says itself which ones it cannot do without. */
export const makeExtraVocals = (content: GameContent) =>
  'extraVocals' in content
    ? present(content.extraVocals as ContentWords)
        .filter(({ audio }) => audio?.source)
        .map(makeVocal)
    : [];

export const makeVideoSource = (content: GameContent) =>
  need(content.__typename === 'VideoData' ? content.video?.sources[0]?.source : undefined, 'film');

export const makeCurrentStudent = ({ userId, name, avatar }: ResponseStudent) => ({
  id: need(userId, 'student id'),
  name: need(name, 'student name'),
  avatar: makeOptionalAvatar(avatar),
});
export type CurrentStudentProps = ReturnType<typeof makeCurrentStudent>;

/** Games refuse to start without a title. They read nothing else of this. */
export const makeActivityMetadata = (title: string) => ({
  splashInstrStr: 'Listen to each word and spell it.',
  pauseInstrStr: 'Arrange in Alphabetical Order. Greek Number Prefix',
  title: title || 'Activity',
});

export function makeTarnwickActivityProps(
  currentStudent: CurrentStudentProps,
  content: GameContent,
  questionIndex: number,
  numCorrect: number,
  title: string,
) {
  const wordGameContent = makeWordGameContent(content);
  const { words, stations, questions } = wordGameContent;
  if (words.length + stations.length + questions.length === 0)
    throw new Error('The activity has no questions');
  return {
    currentStudent,
    questionIndex,
    numCorrect,
    activityMetadata: makeActivityMetadata(title),
    extraVocals: makeExtraVocals(content),
    wordGameContent,
  };
}
export type TarnwickActivityProps = ReturnType<typeof makeTarnwickActivityProps>;

/** In per cent, rounded up. Divides last: 7 / 25 * 100 is a little more than 28. */
export const calcPercent = (numCorrect: number, numComplete: number) =>
  numComplete === 0 ? 0 : Math.ceil((numCorrect * 100) / numComplete);
