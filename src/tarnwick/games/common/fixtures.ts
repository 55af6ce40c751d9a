import { charactersPackage } from '../../characters/common';
import { COMMON_GAME_ASSETS } from '../../common/commonGameAssets';
import type { Instance } from '../../core/declare';
import type { Package } from '../../core/definePackage';
import { generateIntroPopup, generateSavingGameScorePopup } from '../../popups';
import { UI_ASSETS } from '../../ui';
import * as frame from './activity';
import { openingState } from './opening';

const showGameState = frame.defineGameState('showGameState', {
  ...openingState,
  backgroundState: frame.SLEEP,
});
const showQuestionData = frame.defineQuestionList('showQuestionData');
declare global {
  interface Components {
    showGameState: Instance<typeof showGameState>;
    showQuestionData: Instance<typeof showQuestionData>;
  }
}

type Show = {
  packages?: readonly Package[];
  systems?: readonly frame.CreateSystem[];
  opening?: (play: frame.Play<'show'>) => void;
  steps: frame.Steps<'show'>;
};

/** A game without questions, on whose stage the kits are tried; its first step after the instruction is "play". */
export const showOf = ({ packages = [], systems = [], opening, steps }: Show): frame.Activity => ({
  prefix: 'show',
  packages: [charactersPackage, ...packages],
  components: [showGameState, showQuestionData],
  preloaderMessages: { loadingMsgsAr: ['Lights...'], loadCompleteMsgsAr: ['Curtain!'] },
  pauseMenuInstruction: 'Watch.',
  systems: [
    frame.createStepMachine('show', {
      scene: ['backgroundState'],
      firstStep: 'play',
      savingPopup: generateSavingGameScorePopup({}),
      ...(opening && { opening }),
      steps,
    }),
    frame.createListParser('show', { requiredExtras: [frame.INTRO_VOCAL] }),
    frame.createIntroPopup('show', generateIntroPopup({ bodyStr: 'Watch.' })),
    frame.createDriver('show', { assets: [...UI_ASSETS, ...COMMON_GAME_ASSETS], terminateSeconds: 0.5 }),
    ...systems,
    frame.createDispatch('show'),
  ],
});
