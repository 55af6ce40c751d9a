import { growButton } from '../../../common/buttonRow';
import { defineSystem } from '../../../core/declare';
import { createGamesFactory, type Progress, showProgress } from '../../../hud';
import { FLOATING_SPEAKER_BTN, LOW_RES_PHONE_TOOLBAR_BUTTON } from '../../../ui';
import { type CreateSystem, gameOf, type Prefix, type QuestionsOf, questionsOf } from './activitySystem';
import { SLEEP } from './gameState';

type Layout<P extends Prefix> = {
  hasSpeaker?: boolean;
  /** For games that count something else than their questions. */
  progress?: (questions: QuestionsOf<P>) => Progress;
};

/** Makes the speaker as large as the toolbar's buttons. */
const PHONE_SCALE = LOW_RES_PHONE_TOOLBAR_BUTTON.width / FLOATING_SPEAKER_BTN.width;

/** What stands round every game: toolbar, progress bar and, where a word can be heard again, the speaker button. */
export const createHudLayout =
  <P extends Prefix>(prefix: P, { hasSpeaker = false, progress }: Layout<P> = {}): CreateSystem =>
  ({ engine, tarnwick }) =>
    defineSystem({
      id: `${prefix}_ui_layout`,
      entities: [],
      singleton: [{ name: 'uiState', component: 'uiState' }],
      system({ uiState }) {
        const { state } = gameOf(engine, prefix);
        const step = state.uiLayoutState;
        state.uiLayoutState = SLEEP;
        if (step === 'init') {
          const games = createGamesFactory({ engine });
          games.createToolbar();
          games.createActivityProgressBar();
          if (!hasSpeaker) return;
          const speaker = games.createSpeakerBtn({ isEnabled: false });
          if (tarnwick.meta.isLowResolutionPhone) growButton({ engine }, speaker, PHONE_SCALE);
        } else if (step === 'setupNextQuestion') {
          const questions = questionsOf(engine, prefix);
          showProgress(uiState, progress?.(questions) ?? questions);
        }
      },
    });
