import { charactersPackage } from '../../characters/common';
import { lavaLandscapePackage } from '../../landscapes';
import { generateIntroPopup, ROCKET, ROCKET_ASSETS } from '../../popups';
import * as frame from '../common/activity';
import {
  createCorrectFeedback,
  createUserInput,
  createWordField,
  createWrongFeedback,
} from '../common/typed_answer';
import { withAvatar } from '../common/withAvatar';
import { REQUIRED_EXTRAS } from './assets';
import { components } from './components';
import { duel } from './duel';
import { game } from './game';
import { rocketPackage } from './rocket';
import { INPUT_TEXT_PROMPT_STR, INSTRUCTION, PRELOADER_MSGS } from './texts';

/** Every word that is spelt right is a point against Rocket: a duel above the lava. */
export default frame.defineActivity(
  withAvatar({
    prefix: 'stw',
    packages: [charactersPackage, rocketPackage, lavaLandscapePackage],
    components,
    systems: [
      game,
      frame.createListParser('stw', { requiredExtras: REQUIRED_EXTRAS, clips: frame.wordAndSentenceClips }),
      frame.createIntroPopup('stw', generateIntroPopup({ bodyStr: INSTRUCTION, character: ROCKET })),
      duel,
      createUserInput('stw'),
      createWordField('stw', { placeholder: INPUT_TEXT_PROMPT_STR }),
      createCorrectFeedback('stw'),
      createWrongFeedback('stw'),
      frame.createVocals('stw', {
        playlists: { hearWordAndSentence: frame.wordAndSentence },
        onSpeaker: 'hearWordAndSentence',
      }),
      frame.createPrompt('stw', { seconds: 10, order: 'hearWordAndSentence' }),
      frame.createDriver('stw', { assets: ROCKET_ASSETS, terminateSeconds: 3 }),
      frame.createDispatch('stw'),
    ],
    preloaderMessages: PRELOADER_MSGS,
    pauseMenuInstruction: INSTRUCTION,
  }),
);
