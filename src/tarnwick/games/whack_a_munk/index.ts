import { charactersPackage } from '../../characters/common';
import { vaverizaPackage } from '../../characters/vaveriza';
import { cubicEasing } from '../../common/easing';
import { createAmbience } from '../../common/effects';
import { randomiseWithSeed } from '../../core/helpers/arrayUtils';
import { logWarning } from '../../core/logger';
import { generateIntroPopup, TWITCH } from '../../popups';
import type { WordGameContent } from '../../student/activityProps';
import * as frame from '../common/activity';
import { createOpening } from '../common/opening';
import { sceneryPackage } from '../common/scenery';
import { answerCard } from './answerCard';
import { ASSETS, FOREST_AMBIENCE, OPENING, REQUIRED_EXTRAS } from './assets';
import { background } from './background';
import { components } from './components';
import { game } from './game';
import { lifeBoard } from './lifeBoard';
import { results } from './results';
import { isDealable } from './rules';
import { spawning } from './spawning';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { vaverizas } from './vaverizas';
import { vocals } from './vocals';
import { whacking } from './whacking';

/** Each sound is a level. */
const deal = ({ questions = [] }: WordGameContent, seed: number | string) =>
  randomiseWithSeed(questions, seed).flatMap(({ name, audio, phonemes }) => {
    if (isDealable({ phonemes })) return { wordObj: { id: name, name, audio }, phonemes };
    logWarning('Left out, for it has no right card', name);
    return [];
  });

/** Vaverizas pop out of their holes with sounds on their cards: whack those that match what is heard. */
export default frame.defineActivity({
  prefix: 'wam',
  packages: [sceneryPackage, charactersPackage, vaverizaPackage],
  components,
  systems: [
    game,
    frame.createListParser('wam', { requiredExtras: REQUIRED_EXTRAS, deal }),
    frame.createDriver('wam', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 1 }),
    frame.createHudLayout('wam'),
    frame.createIntroPopup(
      'wam',
      generateIntroPopup({ bodyStr: INSTRUCTION, character: TWITCH, minDuration: 7 }),
      'showExpectedAnswer',
    ),
    createOpening('wam', {
      picture: OPENING,
      from: { x: -500, y: -200, scale: 1.5 },
      seconds: 2.5,
      ease: cubicEasing.easeOut,
      next: 'startActivity',
      leavesWithScenery: true,
    }),
    background,
    spawning,
    vaverizas,
    whacking,
    lifeBoard,
    answerCard,
    createAmbience('wam', { loops: [{ assetKey: FOREST_AMBIENCE, volume: 0.25 }] }),
    vocals,
    results,
    frame.createDispatch('wam'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
