import { createUnderwaterLandscape } from '../../landscapes';
import { generateIntroPopup, ZOZIREZI } from '../../popups';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { createWordChoices, wordChoicePackage } from '../common/word_choice';
import { ASSETS, REQUIRED_EXTRAS, SEA } from './assets';
import { bubbles } from './bubbles';
import { components } from './components';
import { drift } from './drift';
import { feedback } from './feedback';
import { game } from './game';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

/** Bubbles with words drift through the sea: pop the one that was spoken, and its passenger is free. */
export default frame.defineActivity({
  prefix: 'fw',
  packages: [piecesPackage, wordChoicePackage, createUnderwaterLandscape(SEA)],
  components,
  systems: [
    game,
    frame.createListParser('fw', { requiredExtras: REQUIRED_EXTRAS }),
    frame.createIntroPopup('fw', generateIntroPopup({ bodyStr: INSTRUCTION, character: ZOZIREZI })),
    frame.createVocals('fw', {
      playlists: { hearWord: (questions) => [questions.getCurrentWordAudioKey()] },
      onSpeaker: 'hearWord',
      breath: 0.45, // while the last bubble bursts
    }),
    frame.createPrompt('fw', { seconds: 10, order: 'hearWord' }),
    bubbles,
    drift,
    createWordChoices('fw'),
    feedback,
    frame.createDriver('fw', { assets: ASSETS, terminateSeconds: 1.5 }),
    frame.createHudLayout('fw', { hasSpeaker: true }),
    frame.createDispatch('fw'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
