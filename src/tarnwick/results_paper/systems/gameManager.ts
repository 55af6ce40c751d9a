import { type AtStep, type Steps, takeStep } from '../../common/steps';
import { defineSystem } from '../../core/declare';
import { ENABLE_ENTER_PRESS } from '../../ui';
import type { FeedbackStep } from '../components';
import { isHiddenKeySequenceEnabled, SCORE_TYPE_COMPLETE, SCORE_TYPE_PERCENT } from '../resultsConstants';
import { CONTINUE_BTN } from './ui';

type Scene = AtStep<
  Pick<Components, 'respData' | 'dispatch' | 'uiState'> & { game: Components['respGameState'] }
>;

function orderFeedback({ state, respData }: Scene, step: FeedbackStep) {
  const scoreType = respData.getScoreType();
  if (scoreType === SCORE_TYPE_PERCENT) state.percentFeedbackState = step;
  else if (scoreType === SCORE_TYPE_COMPLETE) state.completeFeedbackState = step;
  else throw new Error(`Switch not found - respData.getScoreType() ${scoreType}`);
}

const steps: Steps<Scene> = {
  init({ state, next }) {
    if (isHiddenKeySequenceEnabled()) state.hiddenKeysState = 'init';
    state.backgroundState = 'init';
    state.uiState = 'init';
    next('startGame');
  },
  startGame(scene) {
    scene.dispatch.resultsReady();
    orderFeedback(scene, 'startTimer');
  },
  /** Enter leads on, but not before the score has been seen. */
  handleFeedbackComplete: ({ uiState }) => uiState.notify(CONTINUE_BTN.tag, ENABLE_ENTER_PRESS),
  exit(scene) {
    scene.state.vocalState = 'exit';
    orderFeedback(scene, 'exit');
  },
};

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
    system: (scene) => takeStep(scene, steps),
  });
