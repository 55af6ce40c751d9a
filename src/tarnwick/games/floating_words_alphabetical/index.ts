import { chunkEvenly } from '../../core/helpers/arrayUtils';
import { logWarning } from '../../core/logger';
import { generateIntroPopup } from '../../popups';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { createWordChoices, wordChoicePackage } from '../common/word_choice';
import * as art from './assets';
import { characters, largestSizeFor } from './characters';
import { components } from './components';
import { feedback } from './feedback';
import { flight } from './flight';
import { game } from './game';
import { sky } from './sky';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

const WORDS_ON_A_BOARD = { fewest: 3, most: 10 };

type Dealt = ReturnType<typeof frame.shuffledWords>[number];
const keyOf = ({ wordObj }: Dealt) => wordObj.name.trim().toLowerCase();
const byAlphabet = (a: Dealt, b: Dealt) => (keyOf(a) < keyOf(b) ? -1 : keyOf(a) > keyOf(b) ? 1 : 0);

/** Shuffled boards, each in alphabetical order. A word knows the one before it: a prompt may name it. */
function deal(content: Parameters<typeof frame.shuffledWords>[0], seed: number | string) {
  const words = frame.shuffledWords(content, seed);
  largestSizeFor(words.map(({ wordObj }) => wordObj.name.trim()));
  const { fewest, most } = WORDS_ON_A_BOARD;
  const boards = words.length < fewest ? [words] : chunkEvenly(words, fewest, most);
  return frame.onBoards(
    boards.map((board) =>
      [...board].sort(byAlphabet).map((word, index, sorted) => ({ ...word, before: sorted[index - 1] })),
    ),
  );
}
const clips = ({ before, ...word }: ReturnType<typeof deal>[number]) => [
  ...(before ? frame.wordClip(before) : []),
  ...frame.wordClip(word),
];

/** Tells a child who waits what to look for; later words of a board are asked for in two ways by turns. */
function prompt(questions: Components['fwaQuestionData']) {
  const { state } = questions;
  const before = questions.getWordIndex() > 0 ? state.data[state.questionIndex - 1] : undefined;
  if (!before) return [art.PROMPT_FIRST_WORD.key];
  state.promptCount += 1;
  if (state.promptCount % 2 === 1) return [art.PROMPT_NEXT_WORD.key];
  return [art.PROMPT_AFTER_WORD.key, ...frame.wordClip(before)];
}

/** Words sail down on parachutes: which one comes first in the alphabet? */
export default frame.defineActivity({
  prefix: 'fwa',
  packages: [piecesPackage, wordChoicePackage],
  components,
  systems: [
    game,
    frame.createListParser('fwa', { requiredExtras: art.REQUIRED_EXTRAS, deal, clips }),
    frame.createIntroPopup('fwa', generateIntroPopup({ bodyStr: INSTRUCTION })),
    frame.createPrompt('fwa', { seconds: 20, order: 'hearPrompt', countsFromStart: true }),
    sky,
    characters,
    flight,
    createWordChoices('fwa'),
    feedback,
    frame.createVocals('fwa', {
      playlists: { hearWord: (questions) => [questions.getCurrentWordAudioKey()], hearPrompt: prompt },
    }),
    frame.createDriver('fwa', { assets: art.ASSETS, terminateSeconds: 1.5 }),
    frame.createHudLayout('fwa'),
    frame.createDispatch('fwa'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
  setUp({ engine }, { view }) {
    const isKnown = view !== undefined && Object.hasOwn(art.TEAMS, view);
    if (!isKnown) logWarning(`Invalid viewName${view}. Defaulting to crocs`);
    const team = isKnown ? (view as art.Team) : 'fwaCroc';
    engine.getSingleton('fwaQuestionData').state.team = team;
    engine.getSingleton('assets').add(art.TEAMS[team].assets);
  },
});
