import { charactersPackage } from '../../characters/common';
import { underwaterLandscapePackage } from '../../landscapes';
import { generateIntroPopup } from '../../popups';
import * as frame from '../common/activity';
import { createStepActor, createStepLabels, lookCoverWriteWaits } from '../common/look_cover_write';
import {
  createCorrectFeedback,
  createUserInput,
  createWordField,
  createWrongFeedback,
} from '../common/typed_answer';
import { ASSETS, REQUIRED_EXTRAS } from './assets';
import { bedtime } from './bedtime';
import { components } from './components';
import { game } from './game';
import { lampFishPackage } from './lampFish';
import { INPUT_TEXT_PROMPT_STR, INSTRUCTION, PRELOADER_MSGS } from './texts';

/** Look at a word, say it, see it covered, write it, check it: at bedtime, by the light of a lantern fish. */
export default frame.defineActivity({
  prefix: 'fcu',
  packages: [charactersPackage, lampFishPackage, underwaterLandscapePackage],
  components,
  systems: [
    game,
    frame.createListParser('fcu', { requiredExtras: REQUIRED_EXTRAS, clips: frame.wordAndSentenceClips }),
    frame.createIntroPopup('fcu', generateIntroPopup({ bodyStr: INSTRUCTION })),
    bedtime,
    createStepActor('fcu', { id: 'lampFish', kind: 'lampFish', x: 512, y: 716 }),
    createStepLabels('fcu'),
    createUserInput('fcu'),
    createWordField('fcu', { placeholder: INPUT_TEXT_PROMPT_STR, showsWord: true }),
    createCorrectFeedback('fcu'),
    createWrongFeedback('fcu'),
    frame.createVocals('fcu', {
      playlists: {
        hearWord: (questions) => [questions.getCurrentWordAudioKey()],
        hearWordAndSentence: frame.wordAndSentence,
      },
      onSpeaker: 'hearWordAndSentence',
    }),
    frame.createPrompt('fcu', { seconds: 10, order: 'hearWordAndSentence' }),
    frame.createDriver('fcu', { assets: ASSETS, waits: lookCoverWriteWaits, terminateSeconds: 0.5 }),
    frame.createDispatch('fcu'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
