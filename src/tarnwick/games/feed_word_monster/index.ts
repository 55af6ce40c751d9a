import { charactersPackage } from '../../characters/common';
import { generateIntroPopup, WORD_MONSTER } from '../../popups';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { ASSETS, REQUIRED_EXTRAS } from './assets';
import { cards } from './cards';
import { components } from './components';
import { eyes } from './eyes';
import { feedback } from './feedback';
import { feeding } from './feeding';
import { game } from './game';
import { monster } from './monster';
import { table } from './table';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { thought } from './thought';

/** The Word Monster thinks of a word: which of the cards on its table would it like to eat? */
export default frame.defineActivity({
  prefix: 'fwm',
  packages: [charactersPackage, piecesPackage],
  components,
  systems: [
    game,
    frame.createListParser('fwm', { requiredExtras: REQUIRED_EXTRAS, deal: frame.wordsWithDistractors }),
    frame.createIntroPopup('fwm', generateIntroPopup({ bodyStr: INSTRUCTION, character: WORD_MONSTER })),
    frame.createDriver('fwm', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 1.5 }),
    table,
    frame.createHudLayout('fwm', { hasSpeaker: true }),
    monster,
    cards,
    thought,
    frame.createVocals('fwm', {
      playlists: { hearWord: (questions) => [questions.getCurrentWordAudioKey()] },
      onSpeaker: 'hearWord',
    }),
    feeding,
    feedback,
    eyes,
    frame.createSpeakerSwitch('fwm'),
    frame.createPrompt('fwm', { seconds: 10, order: 'hearWord' }),
    frame.createDispatch('fwm'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
