import { createAmbience } from '../../common/effects';
import { generateIntroPopup } from '../../popups';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { travelPackage } from '../common/travel';
import { AMBIENCE, ASSETS, REQUIRED_EXTRAS } from './assets';
import { board } from './board';
import { building } from './building';
import { components } from './components';
import { ending } from './ending';
import { feedback } from './feedback';
import { flights } from './flights';
import { game } from './game';
import { moles } from './moles';
import { scribe } from './scribe';
import { clips, deal } from './sentences';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

const SHORTEST_INTRO = 4.5; // seconds

/** A sentence is heard: its words lie among others and want to be put in order. */
export default frame.defineActivity({
  prefix: 'sj',
  packages: [piecesPackage, travelPackage],
  components,
  systems: [
    game,
    frame.createListParser('sj', { requiredExtras: REQUIRED_EXTRAS, deal, clips }),
    frame.createDriver('sj', { assets: ASSETS, terminateSeconds: 1.5 }),
    frame.createIntroPopup('sj', generateIntroPopup({ bodyStr: INSTRUCTION, minDuration: SHORTEST_INTRO })),
    flights.land,
    board,
    moles,
    scribe,
    feedback,
    building,
    ending,
    createAmbience('sj', AMBIENCE),
    frame.createSpeakerRestart('sj', 'hearSentence'),
    frame.createVocals('sj', {
      playlists: { hearSentence: (questions) => questions.getCurrentSentenceAudioKeys() },
    }),
    frame.createSpeakerSwitch('sj'),
    frame.createPrompt('sj', { seconds: 15, order: 'hearSentence' }),
    frame.createHudLayout('sj'),
    frame.createDispatch('sj'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
