import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import type { StationQuestion, WordGameContent } from '../../student/activityProps';
import { INTRO_VOCAL } from '../common/activity';

const extra = (name: string, key = name) => ({ name, key: `extraVocal_${key}` });
const fivePrompts = (name: string, key: string) =>
  [1, 2, 3, 4, 5].map((i) => extra(`${name}0${i}`, `${key}0${i}`));

/** Beginnings of sentences: the game plays a word before them and a sound after them. */
const LOCATIONS = {
  begins: {
    question: extra('questionBeginsWith'),
    prompts: fivePrompts('beginsWith', 'promptBeginsWith'),
    /** What is said of a wrong word. */
    verdict: extra('feedbackStartsWith'),
    find: extra('feedbackFindStartsWith'),
  },
  contains: {
    question: extra('questionContains', 'contains'),
    prompts: fivePrompts('contains', 'promptContains'),
    verdict: extra('feedbackDoesNotContain'),
    find: extra('feedbackFindContains'),
  },
  ends: {
    question: extra('questionEndsWith'),
    prompts: fivePrompts('endsWith', 'promptEndsWith'),
    verdict: extra('feedbackEndsWith'),
    find: extra('feedbackFindEndsWith'),
  },
};
const CLICK_TO_HEAR = extra('clickToHear', 'promptClickToHear');

type Phoneme = StationQuestion['phoneme'];
const isKnown = (location: string): location is keyof typeof LOCATIONS => Object.hasOwn(LOCATIONS, location);
export function textsFor({ location }: Phoneme) {
  if (!isKnown(location)) throw new Error(`Switch not found - phoneme.location ${location}`);
  return LOCATIONS[location];
}

/** Only those for the places in a word that are asked for. */
export function requiredExtras({ stations = [] }: WordGameContent) {
  const asked = new Set(
    stations.flatMap(({ questions }) => questions.map(({ phoneme }) => phoneme.location)),
  );
  const texts = Object.entries(LOCATIONS).flatMap(([location, { question, prompts, verdict, find }]) =>
    asked.has(location) ? [question, ...prompts, verdict, find] : [],
  );
  return [INTRO_VOCAL, CLICK_TO_HEAR, ...texts];
}

type Questions = Components['stQuestionData'];

const soundOf = (questions: Questions) => questions.getCurrentPhoneme().audio.source;
const soundAndWord = (questions: Questions) => [soundOf(questions), questions.getCurrentWordAudioKey()];

/** "Map" "starts with" "m". "Find the word that starts with" "s". */
function wrongFeedback(questions: Questions) {
  const phoneme = questions.getCurrentPhoneme();
  const { verdict, find } = textsFor(phoneme);
  const { source, phonemeSource } = questions.getEnteredWord().audio;
  const named = phoneme.location === 'contains' ? phoneme.audio.source : phonemeSource;
  const goOn = questions.hasMadeTooManyWrongAttempts() ? [] : [find.key, phoneme.audio.source];
  return [source, verdict.key, named, ...goOn];
}

function detailedPrompt(questions: Questions) {
  const prompts = textsFor(questions.getCurrentPhoneme()).prompts.map(({ key }) => [key, soundOf(questions)]);
  return chooseRandomElement([[CLICK_TO_HEAR.key], ...prompts]);
}

/** What is said, by the order that asks for it. */
export const PLAYLISTS = {
  hearQuestion: (questions: Questions) => [textsFor(questions.getCurrentPhoneme()).question.key],
  hearPhoneme: (questions: Questions) => [soundOf(questions)],
  hearCart: (questions: Questions) => questions.state.cartClips,
  hearDetailedPrompt: detailedPrompt,
  hearCorrectFeedback: soundAndWord,
  hearWrongFeedback: wrongFeedback,
  hearExpectedAnswerFeedback: soundAndWord,
};
