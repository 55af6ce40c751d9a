import { createPartsOf } from '../../common/parts';
import { createChild, createClick, createCoreFactory, createHitTest } from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createBigButton } from '../../hud';
import {
  CHECK_BTN,
  CLEAR_INPUT_TEXT,
  CONTINUE_BTN,
  createUIComponent,
  createUIEnterPress,
  createUIFactory,
  FOCUS_INPUT_TEXT,
  INPUT_TEXT,
  SPEAKER_BTN,
} from '../../ui';
import { SLEEP } from '../common/activity';
import { INK, PANEL_PICTURE } from './panelPictures';
import { buildPhraseTexts, hidePhraseTexts, LETTERS, sizeOf, TEXT_BOX, TEXT_LAYER } from './phraseText';
import { INPUT_TEXT_PROMPT_STR } from './texts';
import { buildTrustLights } from './trustMeter';

const PANEL = 'answerPanel';
/** In the 1024 by 768 layout; all else lies on it. */
const PLACE = { x: 8, y: 16, layer: 35 };
const BUTTONS = { y: 190, layer: 80 };
const BUTTONS_X = { [SPEAKER_BTN]: 300, [CHECK_BTN]: 400, [CONTINUE_BTN]: 400 };
const MAX_CHARS = 400;

/** A click or Enter anywhere, for those who have seen enough. */
export const SKIP_AREA = 'skipArea';
const SKIP_LAYER = 75; // below the buttons

type Stage = Pick<Context, 'engine'>;

function buildField({ engine }: Stage) {
  const { x, y, width, height } = TEXT_BOX;
  createUIFactory({ engine }).createInputText(INPUT_TEXT, {
    components: [createChild(PANEL)],
    style: {
      layer: TEXT_LAYER,
      visible: false,
      width,
      textX: x,
      textY: y,
      textWidth: width,
      textHeight: height,
      textStyle: {
        ...LETTERS,
        placeholder: INPUT_TEXT_PROMPT_STR,
        fontColour: INK,
        align: 'left',
        rows: 2,
        maxChars: MAX_CHARS,
        resize: 'none',
      },
    },
  });
}

function buildSkipArea({ engine }: Stage, { state }: Components['camera']) {
  createCoreFactory({ engine }).createContainer({ id: SKIP_AREA, layer: SKIP_LAYER, visible: false });
  engine.entityApi.addComponent(SKIP_AREA, [
    createUIComponent({ tag: SKIP_AREA }),
    createUIEnterPress({ enabled: true }),
    createClick(),
    createHitTest({ type: TYPE_RECT, width: state.virtualWidth, height: state.virtualHeight }),
  ]);
}

function build({ engine }: Stage, camera: Components['camera']) {
  const place = { ...PLACE, x: camera.translateX(PLACE.x), y: camera.translateY(PLACE.y) };
  createCoreFactory({ engine }).createContainer({ id: PANEL, ...place });
  createPartsOf({ engine }, PANEL).svg('picture', { svgKey: PANEL_PICTURE, x: -3, y: -3 });
  buildTrustLights({ engine }, PANEL);
  buildField({ engine });
  buildPhraseTexts({ engine }, PANEL);
  for (const tag of [SPEAKER_BTN, CHECK_BTN, CONTINUE_BTN] as const)
    createBigButton({ engine }, tag, { ...BUTTONS, x: BUTTONS_X[tag] }, [createChild(PANEL)]);
  buildSkipArea({ engine }, camera);
}

export function setEnabled({ engine }: Stage, button: string, isEnabled: boolean) {
  const { enable, disable } = engine.entityApi.getComponent(button, 'uiButton');
  if (isEnabled) enable();
  else disable();
}

/** Where a phrase is written and marked, and the buttons for it. */
export const panel = (context: Context) => {
  const { getComponent } = context.engine.entityApi;

  function open(uiState: Components['uiState'], phrase: string) {
    getComponent(`${INPUT_TEXT}_text`, 'inputText').state.style.fontSize = sizeOf(phrase);
    for (const tag of [INPUT_TEXT, CHECK_BTN, SPEAKER_BTN]) uiState.show(tag);
    uiState.hide(CONTINUE_BTN);
    uiState.notify(INPUT_TEXT, FOCUS_INPUT_TEXT);
    setEnabled(context, CHECK_BTN, false);
    setEnabled(context, SPEAKER_BTN, true);
  }
  function close(uiState: Components['uiState']) {
    uiState.notify(INPUT_TEXT, CLEAR_INPUT_TEXT);
    uiState.hide(SKIP_AREA);
    hidePhraseTexts(context);
    // Whoever presses them now means the phrase before.
    for (const tag of [CONTINUE_BTN, SPEAKER_BTN]) setEnabled(context, tag, false);
  }

  return defineSystem({
    id: 'cp_panel',
    entities: [],
    singleton: [
      { name: 'game', component: 'cpGameState' },
      { name: 'questions', component: 'cpQuestionData' },
      { name: 'uiState', component: 'uiState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, questions, uiState, camera }) {
      const { state } = game;
      const step = state.panelState;
      state.panelState = SLEEP;
      if (step === 'init') build(context, camera);
      else if (step === 'write') open(uiState, questions.getCurrentPhraseText());
      else if (step !== SLEEP) close(uiState);
      if (step === 'leave') for (const tag of [CHECK_BTN, CONTINUE_BTN, SPEAKER_BTN]) uiState.hide(tag);
    },
  });
};
