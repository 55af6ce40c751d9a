import { createAmbience } from '../../common/effects';
import { createDictionaryData, dictionaryPackage } from '../../dictionary';
import { FLOATING_ISLAND, generateIntroPopup } from '../../popups';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { AMBIENCE, ASSETS, END_WITH, REQUIRED_EXTRAS, START_WITH, WHAT_DOES } from './assets';
import { cards } from './cards';
import { choosing } from './choosing';
import { components } from './components';
import { feedback } from './feedback';
import { game } from './game';
import { deal } from './halves';
import { sky } from './sky';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

/** Words have been cut in halves, each on half a cloud: which two make the word that is heard? */
export default frame.defineActivity({
  prefix: 'jig',
  packages: [dictionaryPackage, piecesPackage],
  components,
  systems: [
    game,
    frame.createListParser('jig', { requiredExtras: REQUIRED_EXTRAS, deal }),
    frame.createDriver('jig', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 1.5 }),
    sky,
    cards,
    choosing,
    feedback,
    frame.createHudLayout('jig', { hasSpeaker: true }),
    frame.createPrompt('jig', {
      seconds: 10,
      order: 'hearWord',
      detailed: { every: 4, order: 'hearDetailedPrompt' },
    }),
    frame.createIntroPopup('jig', generateIntroPopup({ bodyStr: INSTRUCTION, character: FLOATING_ISLAND })),
    frame.createVocals('jig', {
      playlists: {
        hearWord: (questions) => [questions.getCurrentWordAudioKey()],
        hearDetailedPrompt: (questions) => [
          WHAT_DOES.key,
          questions.getCurrentWordAudioKey(),
          questions.state.entered.start ? END_WITH.key : START_WITH.key,
        ],
      },
      onSpeaker: 'hearWord',
    }),
    frame.createSpeakerSwitch('jig'),
    createAmbience('jig', AMBIENCE),
    frame.createDispatch('jig'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
  setUp({ engine }, { props }) {
    engine.addSingletons(createDictionaryData({ bannedWordsURL: props.bannedWordsURL }));
  },
});
