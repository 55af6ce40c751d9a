import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { createDictionaryData, dictionaryPackage } from '../../dictionary';
import { generateIntroPopup } from '../../popups';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { ASSETS, PROMPT_WITH_WORD, PROMPTS, REQUIRED_EXTRAS } from './assets';
import { cards } from './cards';
import { choosing } from './choosing';
import { components } from './components';
import { feedback } from './feedback';
import { game } from './game';
import { deal } from './letters';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { theatre } from './theatre';

/** A word hangs face down on a necklace, letter by letter: where does the one on the big card belong? */
export default frame.defineActivity({
  prefix: 'wbc',
  packages: [dictionaryPackage, piecesPackage],
  components,
  systems: [
    game,
    frame.createListParser('wbc', {
      requiredExtras: REQUIRED_EXTRAS,
      deal,
      clips: frame.wordAndSentenceClips,
    }),
    frame.createIntroPopup('wbc', generateIntroPopup({ bodyStr: INSTRUCTION })),
    frame.createDriver('wbc', { assets: ASSETS, terminateSeconds: 1.5 }),
    theatre,
    cards,
    choosing,
    feedback,
    frame.createHudLayout('wbc', { hasSpeaker: true }),
    frame.createVocals('wbc', {
      playlists: {
        hearWordAndSentence: frame.wordAndSentence,
        hearDetailedPrompt: (questions) =>
          chooseRandomElement([
            ...PROMPTS.map(({ key }) => [key]),
            [PROMPT_WITH_WORD.key, questions.getCurrentWordAudioKey()],
          ]),
      },
      onSpeaker: 'hearWordAndSentence',
    }),
    frame.createPrompt('wbc', {
      seconds: 10,
      order: 'hearWordAndSentence',
      detailed: { every: 4, order: 'hearDetailedPrompt' },
    }),
    frame.createDispatch('wbc'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
  setUp: ({ engine }, { props }) =>
    engine.addSingletons(createDictionaryData({ bannedWordsURL: props.bannedWordsURL })),
});
