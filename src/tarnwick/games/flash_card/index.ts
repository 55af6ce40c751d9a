import { charactersPackage } from '../../characters/common';
import { zozireziPackage } from '../../characters/zozirezi';
import { underwaterLandscapePackage } from '../../landscapes';
import { generateIntroPopup, ZOZIREZI } from '../../popups';
import * as frame from '../common/activity';
import { createStepActor, createStepLabels, lookCoverWriteWaits } from '../common/look_cover_write';
import {
  createCorrectFeedback,
  createUserInput,
  createWordField,
  createWrongFeedback,
} from '../common/typed_answer';
import { ASSETS, REQUIRED_EXTRAS } from './assets';
import { components } from './components';
import { game } from './game';
import { INPUT_TEXT_PROMPT_STR, INSTRUCTION, PRELOADER_MSGS } from './texts';

/** Look at a word, say it, see it covered, write it, check it: in the sea, with Zozirezi. */
export default frame.defineActivity({
  prefix: 'fc',
  packages: [charactersPackage, zozireziPackage, underwaterLandscapePackage],
  components,
  systems: [
    game,
    frame.createListParser('fc', { requiredExtras: REQUIRED_EXTRAS, clips: frame.wordAndSentenceClips }),
    frame.createIntroPopup('fc', generateIntroPopup({ bodyStr: INSTRUCTION, character: ZOZIREZI })),
    createStepActor('fc', { id: 'zozirezi', kind: 'zozirezi', x: 500, y: 550, scale: 0.5 }),
    createStepLabels('fc'),
    createUserInput('fc'),
    createWordField('fc', { placeholder: INPUT_TEXT_PROMPT_STR, showsWord: true }),
    createCorrectFeedback('fc'),
    createWrongFeedback('fc'),
    frame.createVocals('fc', {
      playlists: {
        hearWord: (questions) => [questions.getCurrentWordAudioKey()],
        hearWordAndSentence: frame.wordAndSentence,
      },
      onSpeaker: 'hearWordAndSentence',
    }),
    frame.createPrompt('fc', { seconds: 10, order: 'hearWordAndSentence' }),
    frame.createDriver('fc', { assets: ASSETS, waits: lookCoverWriteWaits, terminateSeconds: 0.5 }),
    frame.createDispatch('fc'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
