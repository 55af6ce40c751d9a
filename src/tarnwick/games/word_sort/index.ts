import { createAmbience } from '../../common/effects';
import { generateIntroPopup } from '../../popups';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { travelPackage } from '../common/travel';
import { AMBIENCE, ASSETS, REQUIRED_EXTRAS } from './assets';
import { board } from './board';
import { components } from './components';
import { feedback } from './feedback';
import { flights } from './flights';
import { game } from './game';
import { clips, deal } from './questions';
import { scenery } from './scenery';
import { sorting } from './sorting';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { walrus } from './walrus';

/** In an ice cave words are put into alphabetical order, one card at a time. */
export default frame.defineActivity({
  prefix: 'ws',
  packages: [piecesPackage, travelPackage],
  components,
  systems: [
    game,
    frame.createListParser('ws', { requiredExtras: REQUIRED_EXTRAS, deal, clips }),
    frame.createDriver('ws', { assets: ASSETS, terminateSeconds: 1.5 }),
    scenery,
    frame.createIntroPopup('ws', generateIntroPopup({ bodyStr: INSTRUCTION })),
    flights.land,
    board,
    walrus,
    feedback,
    sorting,
    frame.createHudLayout('ws'),
    frame.createPrompt('ws', { seconds: 20, order: 'hearPrompt', countsFromStart: true }),
    frame.createVocals('ws', { playlists: { hearPrompt: (questions) => questions.getPrompt() } }),
    createAmbience('ws', AMBIENCE),
    frame.createDispatch('ws'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
