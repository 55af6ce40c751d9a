import { defineSystem } from '../../core/declare';
import { ENABLE_ENTER_PRESS } from '../../ui';
import type { FeedbackStep } from '../components';
import { isHiddenKeySequenceEnabled, SCORE_TYPE_COMPLETE, SCORE_TYPE_PERCENT } from '../resultsConstants';
import { CONTINUE_BTN } from './ui';

type Game = Components['respGameState'];

function orderFeedback({ state }: Game, respData: Components['respData'], step: FeedbackStep) {
  const scoreType = respData.getScoreType();
  if (scoreType === SCORE_TYPE_PERCENT) state.percentFeedbackState = step;
  else if (scoreType === SCORE_TYPE_COMPLETE) state.completeFeedbackState = step;
  else throw new Error(`Switch not found - respData.getScoreType() ${scoreType}`);
}

/** Turns each new state of the scene into orders for the other systems. */
export const gameManager = () =>
  defineSystem({
    id: 'resp_game_manager',
    entities: [],
    singleton: [
      { name: 'game', component: 'respGameState' },
      { name: 'respData', component: 'respData' },
      { name: 'dispatch', component: 'dispatch' },
      { name: 'uiState', component: 'uiState' },
    ],
    system({ game, respData, dispatch, uiState }) {
      const { state } = game;
      if (!state.globalStateUpdated) return;
      state.globalStateUpdated = false;
      if (state.globalState === 'preload') {
        state.parserState = 'preload';
        state.driverState = 'preload';
      } else if (state.globalState === 'init') {
        if (isHiddenKeySequenceEnabled()) state.hiddenKeysState = 'init';
        state.backgroundState = 'init';
        state.uiState = 'init';
        game.setGlobalState('startGame');
      } else if (state.globalState === 'startGame') {
        dispatch.resultsReady();
        orderFeedback(game, respData, 'startTimer');
      } else if (state.globalState === 'handleFeedbackComplete') {
        uiState.notify(CONTINUE_BTN.tag, ENABLE_ENTER_PRESS); // not before the score has been seen
      } else if (state.globalState === 'exit') {
        state.vocalState = 'exit';
        orderFeedback(game, respData, 'exit');
      }
    },
  });
