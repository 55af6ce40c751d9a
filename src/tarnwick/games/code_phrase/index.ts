import { charactersPackage } from '../../characters/common';
import { cubicEasing } from '../../common/easing';
import { generateIntroPopup } from '../../popups';
import * as frame from '../common/activity';
import { createOpening } from '../common/opening';
import { ASSETS, EFFECTS_VOLUME, picture, REQUIRED_EXTRAS, sound } from './assets';
import { cast } from './cast';
import { components } from './components';
import { dialogue } from './dialogue';
import { feedback } from './feedback';
import { guardPackage, spyPackage, vanPackage } from './figures';
import { game } from './game';
import { panel } from './panel';
import { clipsOf, deal } from './phrases';
import { FADE_SECONDS, places } from './places';
import { radio } from './radio';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { trustMeter } from './trustMeter';
import { writing } from './writing';

/** Whoever writes the phrase that the van says is trusted by the guard, and gets into the next place. */
export default frame.defineActivity({
  prefix: 'cp',
  packages: [charactersPackage, spyPackage, vanPackage, guardPackage],
  components,
  systems: [
    game,
    frame.createListParser('cp', { requiredExtras: REQUIRED_EXTRAS, deal, clips: clipsOf }),
    frame.createDriver('cp', {
      assets: ASSETS,
      waits: { waitForStage: { seconds: 1.25, next: 'showIntro' } },
      terminateSeconds: 1.5,
    }),
    places,
    frame.createHudLayout('cp'),
    panel,
    trustMeter,
    writing,
    frame.createIntroPopup(
      'cp',
      generateIntroPopup({ bodyStr: INSTRUCTION, minDuration: 8 }),
      'actorTransition',
    ),
    createOpening('cp', {
      picture: picture('cp_establishing_shot_background.jpg'),
      from: { x: -768, y: -384, scale: 2 }, // its middle half
      seconds: 3,
      ease: cubicEasing.easeOut,
      black: { before: FADE_SECONDS, after: FADE_SECONDS },
      sound: { assetKey: sound('sfxIntro'), volume: EFFECTS_VOLUME },
      next: 'startActivity',
    }),
    cast,
    dialogue,
    feedback,
    frame.createPrompt('cp', { seconds: 15, order: 'hearPhrase' }),
    radio,
    frame.createVocals('cp', {
      playlists: { hearPhrase: (questions) => questions.getCurrentSentenceAudioKeys() },
      onSpeaker: 'hearPhrase',
    }),
    frame.createDispatch('cp'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
