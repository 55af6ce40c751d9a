import { generateIntroPopup, ZOZIREZI } from '../../popups';
import type { WordGameContent } from '../../student/activityProps';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { createWordChoices, wordChoicePackage } from '../common/word_choice';
import { ASSETS, REQUIRED_EXTRAS } from './assets';
import { beach, seaside } from './beach';
import { components } from './components';
import { calls, crabs } from './crabs';
import { feedback } from './feedback';
import { footprints } from './footprints';
import { game } from './game';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

const MOST_WORDS = 10;

const deal = (content: WordGameContent, seed: number | string) =>
  frame.onBoards(frame.splitIntoBoards(frame.shuffledWords(content, seed), MOST_WORDS));

/** Crabs walk along the beach with words on their cards: which one was spoken? */
export default frame.defineActivity({
  prefix: 'sw',
  packages: [piecesPackage, wordChoicePackage],
  components,
  systems: [
    game,
    frame.createListParser('sw', { requiredExtras: REQUIRED_EXTRAS, deal }),
    frame.createIntroPopup('sw', generateIntroPopup({ bodyStr: INSTRUCTION, character: ZOZIREZI })),
    beach,
    frame.createVocals('sw', {
      playlists: { hearWord: (questions) => [questions.getCurrentWordAudioKey()] },
      onSpeaker: 'hearWord',
    }),
    seaside,
    calls,
    frame.createPrompt('sw', { seconds: 10, order: 'hearWord' }),
    crabs,
    createWordChoices('sw'),
    feedback,
    footprints,
    frame.createDriver('sw', { assets: ASSETS, terminateSeconds: 1.5 }),
    frame.createHudLayout('sw', { hasSpeaker: true }),
    frame.createSpeakerSwitch('sw'),
    frame.createDispatch('sw'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
