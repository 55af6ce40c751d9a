import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { SLEEP } from '../../common/activity';
import { createGamesFactory, showProgress } from '../../common/hud';

export const uiLayout = ({ engine }: Context) =>
  defineSystem({
    id: 'smc_ui_layout',
    entities: [],
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'questions', component: 'smcQuestionData' },
      { name: 'uiState', component: 'uiState' },
    ],
    system({ game, questions, uiState }) {
      const step = game.state.uiLayoutState;
      game.state.uiLayoutState = SLEEP;
      if (step === 'init') {
        const games = createGamesFactory({ engine });
        games.createToolbar();
        games.createActivityProgressBar();
        games.createSpeakerBtn({ isEnabled: false });
      } else if (step === 'setupNextQuestion') {
        showProgress(uiState, questions);
      }
    },
  });
