import type { Context } from '../core/context';
import type { ComponentRequest } from '../core/declare';
import {
  generateLargeCheckBtnStyle,
  generateLargeClearBtnStyle,
  generateLargeContinueBtnStyle,
  generateLargeSkipBtnStyle,
  generateLargeSpeakerBtnStyle,
} from '../popups';
import { CHECK_BTN, CLEAR_BTN, CONTINUE_BTN, createUIFactory, SKIP_BTN, SPEAKER_BTN } from '../ui';
import { createSpeakerBtnComponent } from './gamesFactory';

const STYLES = {
  [CHECK_BTN]: generateLargeCheckBtnStyle,
  [CLEAR_BTN]: generateLargeClearBtnStyle,
  [CONTINUE_BTN]: generateLargeContinueBtnStyle,
  [SKIP_BTN]: generateLargeSkipBtnStyle,
};
export type BigButton = keyof typeof STYLES | typeof SPEAKER_BTN;
type Place = { x: number; y: number; layer: number };

/** Hidden until `uiState` shows its tag. The Enter key presses every one that is shown, but for Clear and the speaker. */
export function createBigButton(
  { engine }: Pick<Context, 'engine'>,
  tag: BigButton,
  place: Place,
  components: readonly ComponentRequest[] = [],
) {
  const ui = createUIFactory({ engine });
  if (tag === SPEAKER_BTN)
    return ui.createFloatingSpeakerButton(tag, {
      style: generateLargeSpeakerBtnStyle(place),
      components: [createSpeakerBtnComponent(), ...components],
    });
  return ui.createLargeFixedIconAndTextButton(tag, {
    style: STYLES[tag]({ ...place, enterPressEnabled: tag !== CLEAR_BTN }),
    components,
  });
}

const BOTTOM_Y = 675;
/** From the middle of the stage. Continue and Skip stand where the others have gone. */
const BOTTOM_X = {
  [SPEAKER_BTN]: -261,
  [CHECK_BTN]: -177,
  [CLEAR_BTN]: 46,
  [CONTINUE_BTN]: -107.5,
  [SKIP_BTN]: -107.5,
};

/** The row at the lower edge of the stage. */
export function createBottomButtons(
  { engine }: Pick<Context, 'engine'>,
  tags: readonly BigButton[],
  layer: number,
) {
  const middle = engine.getSingleton('camera').state.virtualWidth / 2;
  for (const tag of tags) createBigButton({ engine }, tag, { x: middle + BOTTOM_X[tag], y: BOTTOM_Y, layer });
}
