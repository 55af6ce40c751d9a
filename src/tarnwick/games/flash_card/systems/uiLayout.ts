import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { UPDATE_TEXT } from '../../../ui';
import { SLEEP } from '../../common/activity';
import { createGamesFactory, showProgress } from '../../common/hud';
import {
  createInputTextFactory,
  hideTypedAnswer,
  resetTypedAnswer,
  typedAnswerTags as tags,
} from '../../common/typed_answer';
import { FIELD } from '../constants';
import { INPUT_TEXT_PROMPT_STR } from '../texts';

/** The toolbar, the progress bar and the field in which the word is shown, covered and typed. */
export const uiLayout = ({ engine }: Context) => {
  function build(camera: Components['camera']) {
    const games = createGamesFactory({ engine });
    games.createToolbar();
    games.createActivityProgressBar();
    createInputTextFactory({ engine }).assembleInputTextBundle({
      x: camera.translateX(FIELD.x),
      y: camera.translateY(FIELD.y),
      layer: FIELD.layer,
      showInputText: false,
      textStyle: { placeholder: INPUT_TEXT_PROMPT_STR },
    });
  }

  return defineSystem({
    id: 'fc_ui_layout',
    entities: [],
    singleton: [
      { name: 'game', component: 'fcGameState' },
      { name: 'questions', component: 'fcQuestionData' },
      { name: 'uiState', component: 'uiState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, questions, uiState, camera }) {
      const step = game.state.uiLayoutState;
      game.state.uiLayoutState = SLEEP;
      if (step === 'init') build(camera);
      else if (step === 'setupNextQuestion') {
        showProgress(uiState, questions);
        resetTypedAnswer(uiState);
        uiState.notify(tags.enteredText, UPDATE_TEXT, questions.getCurrentWordStr());
        uiState.show(tags.enteredText);
      } else if (step === 'activityComplete') hideTypedAnswer(uiState);
    },
  });
};
