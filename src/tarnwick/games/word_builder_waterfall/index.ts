import { createAmbience } from '../../common/effects';
import { logError } from '../../core/logger';
import { createDictionaryData, dictionaryPackage } from '../../dictionary';
import { generateIntroPopup } from '../../popups';
import type { WordGameContent } from '../../student/activityProps';
import * as frame from '../common/activity';
import { createLetterSlots, letterSlotsPackage, spellableWords } from '../common/letter_slots';
import { piecesPackage } from '../common/pieces';
import { AMBIENCE, ASSETS, REQUIRED_EXTRAS } from './assets';
import { components } from './components';
import { feedback } from './feedback';
import { game } from './game';
import { STONES } from './stones';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { waterfall } from './waterfall';

/** What the school fonts can write on a stone. */
const CARVED = /^[\w'-]+$/;
const deal = (content: WordGameContent, seed: number | string) =>
  spellableWords(content, seed).filter(({ wordObj: { name } }) => {
    const canBeCarved = CARVED.test(name.trim());
    if (!canBeCarved) logError(name, 'has characters that no stone can bear - skipping word');
    return canBeCarved;
  });

/** Hungry stone frogs at the foot of a waterfall eat letters until the word is full. */
export default frame.defineActivity({
  prefix: 'wbw',
  packages: [dictionaryPackage, piecesPackage, letterSlotsPackage],
  components,
  systems: [
    game,
    frame.createListParser('wbw', {
      requiredExtras: REQUIRED_EXTRAS,
      deal,
      clips: frame.wordAndSentenceClips,
    }),
    frame.createDriver('wbw', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 1.5 }),
    frame.createIntroPopup('wbw', generateIntroPopup({ bodyStr: INSTRUCTION })),
    waterfall,
    ...createLetterSlots('wbw', STONES, { buttonLayer: 50, chimes: true }),
    feedback,
    frame.createHudLayout('wbw'),
    frame.createSpeakerRestart('wbw', 'hearWordAndSentence'),
    frame.createVocals('wbw', { playlists: { hearWordAndSentence: frame.wordAndSentence } }),
    createAmbience('wbw', AMBIENCE),
    frame.createDispatch('wbw'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
  setUp: ({ engine }, { props }) =>
    engine.addSingletons(createDictionaryData({ bannedWordsURL: props.bannedWordsURL })),
});
