import { charactersPackage } from '../../characters/common';
import { vaverizaPackage } from '../../characters/vaveriza';
import { generateIntroPopup, TWITCH } from '../../popups';
import * as frame from '../common/activity';
import { createSceneryClouds, sceneryPackage } from '../common/scenery';
import { ASSETS, CLOUD_1, CLOUD_2, REQUIRED_EXTRAS } from './assets';
import { background } from './background';
import { components } from './components';
import { correctFeedback } from './correctFeedback';
import { game } from './game';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { vaveriza } from './vaveriza';
import { vaverizaInteraction } from './vaverizaInteraction';
import { wrongFeedback } from './wrongFeedback';

/** Four Vaverizas climb out of their holes, each with a word: which one was spoken? */
export default frame.defineActivity({
  prefix: 'smc',
  packages: [sceneryPackage, charactersPackage, vaverizaPackage],
  components,
  systems: [
    game,
    frame.createListParser('smc', { requiredExtras: REQUIRED_EXTRAS, deal: frame.wordsWithDistractors }),
    frame.createIntroPopup('smc', generateIntroPopup({ bodyStr: INSTRUCTION, character: TWITCH })),
    frame.createDriver('smc', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 0.8 }),
    background,
    createSceneryClouds('smc', { big: CLOUD_1, small: CLOUD_2, layer: 3, driftInPause: true }),
    frame.createHudLayout('smc', { hasSpeaker: true }),
    vaveriza,
    frame.createVocals('smc', {
      playlists: { playHeroWord: (questions) => [questions.getCurrentWordAudioKey()] },
      onSpeaker: 'playHeroWord',
    }),
    vaverizaInteraction,
    correctFeedback,
    wrongFeedback,
    frame.createPrompt('smc', { seconds: 15, order: 'playHeroWord' }),
    frame.createSpeakerSwitch('smc'),
    frame.createDispatch('smc'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
