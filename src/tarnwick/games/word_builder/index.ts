import { charactersPackage } from '../../characters/common';
import { cubicEasing } from '../../common/easing';
import { createAmbience } from '../../common/effects';
import { createDictionaryData, dictionaryPackage } from '../../dictionary';
import { generateIntroPopup, RERIDE } from '../../popups';
import type { WordGameContent } from '../../student/activityProps';
import * as frame from '../common/activity';
import { createLetterSlots, letterSlotsPackage, spellableWords } from '../common/letter_slots';
import { createOpening, createSkip } from '../common/opening';
import { piecesPackage } from '../common/pieces';
import { AMBIENCE, ASSETS, picture, REQUIRED_EXTRAS } from './assets';
import { BALLS, rolling } from './balls';
import { battle } from './battle';
import { scene } from './cast';
import { components } from './components';
import { effects } from './effects';
import { enemyFire } from './enemyFire';
import { game } from './game';
import { impacts } from './shots';
import { sounds } from './sounds';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

/** Short words come first. */
const deal = (content: WordGameContent, seed: number | string) =>
  spellableWords(content, seed).sort((a, b) => a.wordObj.name.length - b.wordObj.name.length);

/** A battle in a bath tub: the letters of a word are cannon balls, and as many shots hit as letters are right. */
export default frame.defineActivity({
  prefix: 'wb',
  packages: [dictionaryPackage, charactersPackage, piecesPackage, letterSlotsPackage],
  components,
  systems: [
    game,
    frame.createListParser('wb', {
      requiredExtras: REQUIRED_EXTRAS,
      deal,
      clips: frame.wordAndSentenceClips,
      mayBeEmpty: true,
    }),
    frame.createDriver('wb', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 1.5 }),
    frame.createHudLayout('wb'),
    frame.createIntroPopup(
      'wb',
      generateIntroPopup({ bodyStr: INSTRUCTION, character: RERIDE }),
      'setupNextQuestion',
    ),
    scene,
    createOpening('wb', {
      picture: picture('wb_establishing_shot.jpg'),
      from: { x: -608, y: -288, scale: 1.5 },
      seconds: 3,
      ease: cubicEasing.easeOut,
      black: { before: 1 },
      next: 'showIntroSequence',
    }),
    battle,
    impacts,
    enemyFire,
    createSkip('wb', { fromBlack: ['skipIntroSequence', 'skipFiring'] }),
    frame.createVocals('wb', {
      playlists: {
        hearWord: (questions) => [questions.getCurrentWordAudioKey()],
        hearWordAndSentence: frame.wordAndSentence,
      },
      onSpeaker: 'hearWordAndSentence',
    }),
    frame.createPrompt('wb', {
      seconds: 15,
      order: 'hearWord',
      detailed: { every: 3, order: 'hearWordAndSentence' },
    }),
    ...createLetterSlots('wb', BALLS, { buttonLayer: 35 }),
    rolling,
    sounds,
    effects,
    createAmbience('wb', AMBIENCE),
    frame.createDispatch('wb'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
  setUp: ({ engine }, { props }) =>
    engine.addSingletons(createDictionaryData({ bannedWordsURL: props.bannedWordsURL })),
});
