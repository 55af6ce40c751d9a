import { defineSystem } from '../../../core/declare';
import { type CreateSystem, gameOf, type Prefix, questionsOf, SLEEP } from '../activity';
import { createGamesFactory } from './gamesFactory';
import { showProgress } from './showProgress';

/** What stands round every game: toolbar, progress bar and, where a word can be heard again, the speaker button. */
export const createHudLayout =
  (prefix: Prefix, { hasSpeaker = false } = {}): CreateSystem =>
  ({ engine }) =>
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
          if (hasSpeaker) games.createSpeakerBtn({ isEnabled: false });
        } else if (step === 'setupNextQuestion') showProgress(uiState, questionsOf(engine, prefix));
      },
    });
