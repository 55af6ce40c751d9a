import { preloaderPackage } from '../../core/loading_screen';
import { generateIntroPopup } from '../../popups';
import { uiPackage } from '../../ui';
import * as frame from '../common/activity';
import { createAmbience, effectsPackage } from '../common/effects';
import { createHudLayout, createSpeakerRestart, createSpeakerSwitch, gameHudPackage } from '../common/hud';
import { piecesPackage } from '../common/pieces';
import { studentDataPackage } from '../common/student';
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
  packages: [
    effectsPackage,
    preloaderPackage,
    uiPackage,
    gameHudPackage,
    studentDataPackage,
    piecesPackage,
    travelPackage,
  ],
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
    createSpeakerRestart('sj', 'hearSentence'),
    frame.createVocals('sj', {
      playlists: { hearSentence: (questions) => questions.getCurrentSentenceAudioKeys() },
    }),
    createSpeakerSwitch('sj'),
    frame.createPrompt('sj', { seconds: 15, order: 'hearSentence' }),
    createHudLayout('sj'),
    frame.createDispatch('sj'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
