import { games } from '../../src/activityKinds';

/** Each game's instruction, as it is written there. */
const instructions = import.meta.glob<string>('../../src/tarnwick/games/*/texts.ts', {
  eager: true,
  import: 'INSTRUCTION',
});

/**
 * What games say besides, matched by exact name. A game that misses one of its clips stops. Many are beginnings or ends
 * of a sentence: the game plays the word or sound beside them.
 */
const shared = {
  'as in': 'as in',
  promptWhatDoes: 'What does',
  promptStartWith: 'start with?',
  promptEndWith: 'end with?',
  promptFirstWord: 'Which word comes first in the alphabet?',
  promptNextWord: 'Which word comes next in the alphabet?',
  promptAfterWord: 'Which word comes after',
  prompt01: 'Where does this letter belong?',
  prompt02: 'Choose the card that hides this letter.',
  prompt03: 'Choose a place for each letter of',
};

const numbered = (name: string, texts: string[], from = 1) =>
  Object.fromEntries(texts.map((text, i) => [`${name}${i + from}`, text]));

/** The games with sounds have lines of their own. */
const ownLines: { [Code in keyof typeof games]?: Record<string, string> } = {
  mc: {
    promptFirst: 'Drag up the first sound in',
    promptNext: 'Drag up the next sound in',
    promptLast: 'Drag up the last sound in',
    feedbackIn: 'in',
    feedbackStartOf: 'does not come at the start of',
    feedbackEndOf: 'does not come at the end of',
    feedbackAfter: 'does not come after',
    expectedStartOf: 'comes at the start of',
    expectedAfter: 'comes after',
    expectedEndOf: 'comes at the end of',
  },
  st: {
    clickToHear: 'Click a cart to hear its word.',
    questionBeginsWith: 'Which word begins with',
    questionContains: 'Which word has the sound',
    questionEndsWith: 'Which word ends with',
    ...numbered('beginsWith0', [
      'Find the word that begins with',
      'Listen for the first sound. Is it',
      'Which cart begins with',
      'Look for the word that starts with',
      'The train needs a word that begins with',
    ]),
    ...numbered('contains0', [
      'Find the word that has the sound',
      'Listen to each word. Which one has',
      'Which cart has the sound',
      'Look for the word with the sound',
      'The train needs a word with the sound',
    ]),
    ...numbered('endsWith0', [
      'Find the word that ends with',
      'Listen for the last sound. Is it',
      'Which cart ends with',
      'Look for the word that finishes with',
      'The train needs a word that ends with',
    ]),
    feedbackStartsWith: 'starts with',
    feedbackFindStartsWith: 'Find the word that starts with',
    feedbackDoesNotContain: 'does not have the sound',
    feedbackFindContains: 'Find the word that has the sound',
    feedbackEndsWith: 'ends with',
    feedbackFindEndsWith: 'Find the word that ends with',
  },
  wam: {
    ...numbered('instruct', ['Find the letters that say', 'Look for the sound', 'Which cards say']),
    // Heard after a wrong card, and after a right one that got away.
    ...numbered('wrong', ['Look out for', 'Try again. Find', 'Listen once more:', 'We need']),
    ...numbered('missed', ['Oh, one got away.', 'That was a right one.', 'Be quick!']),
    ...numbered('streak_', [
      'Great!',
      'Well done!',
      'You found them!',
      'Super!',
      'Good listening!',
      'That is right!',
      'Wonderful!',
      'You are quick!',
      'Excellent!',
      'Amazing!',
    ]),
  },
};

/** Said after the instruction of games in which a tap is no answer: nothing on the stage shows it. */
const gestures: { [Code in keyof typeof games]?: string } = {
  mc: 'Drag the sounds up, one after the other.',
  ss: 'Drag it down to its place.',
};

function linesOf(code: keyof typeof games) {
  const instruction = instructions[`../../src/tarnwick/games/${games[code].folder}/texts.ts`];
  if (!instruction) throw new Error(`The game "${code}" has no INSTRUCTION to say in its texts.ts.`);
  const intro = [instruction, gestures[code]].filter(Boolean).join(' ');
  return { intro, ...(ownLines[code] ?? shared) };
}

export const vocals: Record<string, Record<string, string>> = {
  ...Object.fromEntries(Object.keys(games).map((code) => [code, linesOf(code as keyof typeof games)])),
  spell_test: { intro: 'Listen to each word and spell it.', ...shared },
};

/** The same instructions as files, for the games with a student's own words. */
export const instructionFiles: Record<string, string | undefined> = {
  'as-in.mp3': shared['as in'],
  ...Object.fromEntries(
    Object.entries(games).flatMap(([code, game]) =>
      'instruction' in game ? [[`${game.instruction}.mp3`, vocals[code]?.intro]] : [],
    ),
  ),
};

/** What the demo pages of the exercises read aloud, beside single words. */
export const demoTexts = [
  'Who is this?',
  'Which two can fly?',
  'Can a hen bark?',
  'This answer is a whole sentence, and it is the right one.',
  'Choose the common noun.',
];
