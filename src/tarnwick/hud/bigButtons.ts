import { CHECK_BTN_STR, CLEAR_BTN_STR, CONTINUE_BTN_STR, SKIP_BTN_STR } from '../common/commonGameTexts';
import type { Context } from '../core/context';
import type { ComponentRequest } from '../core/declare';
import {
  CHECK_BTN,
  CLEAR_BTN,
  CONTINUE_BTN,
  createUIFactory,
  FLOATING_SPEAKER_ICON,
  LARGE_ICON_AND_TEXT_CHECK_ICON_CUTOUT,
  LARGE_ICON_AND_TEXT_CLEAR_ICON_CUTOUT,
  LARGE_ICON_AND_TEXT_CONTINUE_ICON_CUTOUT,
  LARGE_ICON_AND_TEXT_SKIP_ICON_CUTOUT,
  SKIP_BTN,
  SPEAKER_BTN,
} from '../ui';
import { createSpeakerBtnComponent } from './gamesFactory';

const LOOKS = {
  [CHECK_BTN]: { text: CHECK_BTN_STR, icon: LARGE_ICON_AND_TEXT_CHECK_ICON_CUTOUT },
  [CLEAR_BTN]: { text: CLEAR_BTN_STR, icon: LARGE_ICON_AND_TEXT_CLEAR_ICON_CUTOUT },
  [CONTINUE_BTN]: { text: CONTINUE_BTN_STR, icon: LARGE_ICON_AND_TEXT_CONTINUE_ICON_CUTOUT },
  [SKIP_BTN]: { text: SKIP_BTN_STR, icon: LARGE_ICON_AND_TEXT_SKIP_ICON_CUTOUT },
};
export type BigButton = keyof typeof LOOKS | typeof SPEAKER_BTN;
type Place = { x: number; y: number; layer: number };

/** Hidden until `uiState` shows its tag. The Enter key presses every one that is shown, but for Clear and the speaker. */
export function createBigButton(
  { engine }: Pick<Context, 'engine'>,
  tag: BigButton,
  place: Place,
  components: readonly ComponentRequest[] = [],
) {
  const ui = createUIFactory({ engine });
  const style = { ...place, visible: false };
  if (tag === SPEAKER_BTN)
    return ui.createFloatingSpeakerButton(tag, {
      style: { ...style, icon: FLOATING_SPEAKER_ICON },
      components: [createSpeakerBtnComponent(), ...components],
    });
  return ui.createLargeFixedIconAndTextButton(tag, {
    style: { ...style, ...LOOKS[tag], enterPressEnabled: tag !== CLEAR_BTN },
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
