import { INSTRUCTION as codePhrase } from '../../src/tarnwick/games/code_phrase/texts';
import { INSTRUCTION as feedWordMonster } from '../../src/tarnwick/games/feed_word_monster/texts';
import { INSTRUCTION as flashCard } from '../../src/tarnwick/games/flash_card/texts';
import { INSTRUCTION as floatingWords } from '../../src/tarnwick/games/floating_words/texts';
import { INSTRUCTION as memoryGame } from '../../src/tarnwick/games/memory_game/texts';
import { INSTRUCTION as monsterChef } from '../../src/tarnwick/games/monster_chef/texts';
import { INSTRUCTION as soundTrain } from '../../src/tarnwick/games/sound_train/texts';
import { INTRO_POPUP_BODY as spellingDiagnostic } from '../../src/tarnwick/games/spelling_diagnostic/texts';
import { INSTRUCTION as spellingRocket } from '../../src/tarnwick/games/spelling_rocket/texts';
import { INSTRUCTION as staticWords } from '../../src/tarnwick/games/static_words/texts';
import { INSTRUCTION as vaverizaMultipleChoice } from '../../src/tarnwick/games/vaveriza_multiple_choice/texts';
import { INSTRUCTION as whackAMunk } from '../../src/tarnwick/games/whack_a_munk/texts';
import { INSTRUCTION as wordBuilder } from '../../src/tarnwick/games/word_builder/texts';
import { INSTRUCTION as wordInSentence } from '../../src/tarnwick/games/word_in_sentence/texts';

/**
 * What the games say, matched by exact name: first of all their instructions, as they are written there. A game that
 * misses one of its clips stops. Many are beginnings or ends of a sentence: the game plays the word or sound beside
 * them.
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

const game = (intro: string) => ({ intro, ...shared });

export const vocals: Record<string, Record<string, string>> = {
  fc: game(flashCard),
  smc: game(vaverizaMultipleChoice),
  stw: game(spellingRocket),
  fw: game(floatingWords),
  ss: game(wordInSentence),
  cp: game(codePhrase),
  mem: game(memoryGame),
  fwm: game(feedWordMonster),
  sw: game(staticWords),
  wb: game(wordBuilder),
  sd: game(spellingDiagnostic),
  spell_test: game('Listen to each word and spell it.'),
  mc: {
    intro: monsterChef,
    promptFirst: 'What is the first sound in',
    promptNext: 'What is the next sound in',
    promptLast: 'What is the last sound in',
    feedbackIn: 'in',
    feedbackStartOf: 'does not come at the start of',
    feedbackEndOf: 'does not come at the end of',
    feedbackAfter: 'does not come after',
    expectedStartOf: 'comes at the start of',
    expectedAfter: 'comes after',
    expectedEndOf: 'comes at the end of',
  },
  st: {
    intro: soundTrain,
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
    intro: whackAMunk,
    ...numbered('instruct', ['Find the letters that say', 'Look for the sound', 'Which cards say']),
    ...numbered('wrong', [
      'Not that one. Look for',
      'Try again. Find',
      'Listen once more:',
      'Nearly! We need',
    ]),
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

/** The same instructions as files, for the games with a student's own words. */
export const instructionFiles: Record<string, string | undefined> = {
  'as-in.mp3': shared['as in'],
  'flash-card-instruction.mp3': vocals.fc?.intro,
  'spell-this-word-instruction.mp3': vocals.stw?.intro,
  'vaveriza-sentence-instruction.mp3': vocals.ss?.intro,
  'feed-word-monster-instruction.mp3': vocals.fwm?.intro,
  'vaveriza-multiple-choice-instruction.mp3': vocals.smc?.intro,
  'code-phrase-instruction-2.mp3': vocals.cp?.intro,
  'word-builder-instruction.mp3': vocals.wb?.intro,
  'fw-instruction.mp3': vocals.fw?.intro,
  'sw-instruction.mp3': vocals.sw?.intro,
  'mem-instruction.mp3': vocals.mem?.intro,
};

/** What the demo pages of the exercises read aloud, beside single words. */
export const demoTexts = [
  'Who is this?',
  'Which two can fly?',
  'Can a hen bark?',
  'This answer is a whole sentence, and it is the right one.',
  'Choose the common noun.',
];
