import { ACTIVITY_EXIT } from '../../../core/components/dispatch';
import type { TarnwickMeta } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createGamesFactory, PAUSE_BTN, showProgress } from '../../../hud';
import { UPDATE_TEXT } from '../../../ui';
import { type CreateSystem, gameOf, type Prefix, questionsOf, SLEEP } from '../activity';
import { createInputTextFactory } from './inputTextFactory';
import { hideTypedAnswer, resetTypedAnswer } from './marking';
import { BUNDLE_TEXT_STYLE, INPUT_TEXT_STYLE, DEFAULT_TAGS as tags } from './typedAnswerStyles';

/** In the 1024 by 768 layout. */
const X = 270;
const Y_BELOW_STEPS = 188;
const LAYER = 40;

/** In the middle, but clear of the keyboard that a tablet puts over the stage. */
function middleOf({ isTablet, isIOS }: TarnwickMeta) {
  if (!isTablet) return 326;
  return isIOS ? 202 : 260;
}

const SPARE_LETTERS = 5; // room for a mistake in a long word
/** So many letters of size 1 fill the line. */
const LINE = 500;
const SMALLEST: number = INPUT_TEXT_STYLE.textStyle.fontSize;

/** One size for the whole list, or it would tell how long the word is; only a very long one is written smaller. */
function letterSizeFor(word: string, words: readonly string[]) {
  const longest = Math.max(...words.map(({ length }) => length));
  return Math.min(BUNDLE_TEXT_STYLE.fontSize, Math.max(SMALLEST, LINE / longest), LINE / word.length);
}

type Field = {
  placeholder: string;
  /** The word stands in it at first, to be covered; else it takes letters at once. */
  showsWord?: boolean;
  hasProgressBar?: boolean;
};

/** What stands round a game in which words are typed: toolbar, progress bar and the field. */
export const createWordField =
  (prefix: Prefix, { placeholder, showsWord = false, hasProgressBar = true }: Field): CreateSystem =>
  ({ engine, tarnwick }) => {
    function build(camera: Components['camera'], dispatch: Components['dispatch']) {
      const games = createGamesFactory({ engine });
      games.createToolbar({ btnsToNotCreate: dispatch.hasCallback(ACTIVITY_EXIT) ? [] : [PAUSE_BTN] });
      if (hasProgressBar) games.createActivityProgressBar();
      createInputTextFactory({ engine }).assembleInputTextBundle({
        x: camera.translateX(X),
        y: camera.translateY(showsWord ? Y_BELOW_STEPS : middleOf(tarnwick.meta)),
        layer: LAYER,
        showInputText: false,
        textStyle: { placeholder, placeholderSize: SMALLEST },
      });
    }

    return defineSystem({
      id: `${prefix}_ui_layout`,
      entities: [{ name: 'fields', components: ['inputText'] }],
      singleton: [
        { name: 'uiState', component: 'uiState' },
        { name: 'camera', component: 'camera' },
        { name: 'dispatch', component: 'dispatch' },
      ],
      system({ uiState, camera, dispatch, fields }) {
        const { state } = gameOf(engine, prefix);
        const step = state.uiLayoutState;
        state.uiLayoutState = SLEEP;
        if (step === 'init') build(camera, dispatch);
        else if (step === 'setupNextQuestion') {
          const questions = questionsOf(engine, prefix);
          if (hasProgressBar) showProgress(uiState, questions);
          const word = questions.getCurrentWordStr();
          const words = questions.state.data.map(({ wordObj }) => wordObj.name.trim());
          const fontSize = letterSizeFor(word, words);
          const { maxChars } = BUNDLE_TEXT_STYLE;
          const room = word.length > maxChars ? word.length + SPARE_LETTERS : maxChars;
          for (const { inputText } of fields)
            Object.assign(inputText.state.style, { fontSize, maxChars: room });
          resetTypedAnswer(uiState, !showsWord);
          if (!showsWord) return;
          uiState.notify(tags.enteredText, UPDATE_TEXT, word);
          uiState.show(tags.enteredText);
        } else if (step === 'activityComplete') hideTypedAnswer(uiState);
      },
    });
  };
