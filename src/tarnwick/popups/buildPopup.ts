import {
  createChild,
  createCoreFactory,
  createHitTest,
  createTexture,
  createTween,
} from '../core/componentFactories';
import type { Engine } from '../core/registry';
import { createUIFactory } from '../ui';
import { CHARACTER_STYLES, POPUP_BACKING } from './characterStyles';
import { addDarkCover } from './darkCover';
import * as layout from './popupConstants';
import type { PopupButton } from './popupSpec';

const STANDARD_BACKING = {
  texture: POPUP_BACKING,
  backingX: layout.POPUP_BACKING_X,
  backingY: layout.POPUP_BACKING_Y,
};

/** Buttons stand in one row about the middle of the backing. */
export function placeButtons(buttons: readonly PopupButton[], backingWidth: number, buttonY?: number) {
  const widths = buttons.reduce((sum, { width }) => sum + width, 0);
  let x = (backingWidth - widths - layout.SPACE_BETWEEN_BUTTONS * (buttons.length - 1)) / 2;
  return buttons.map((button) => {
    const placed = { ...button, x, y: buttonY || button.y };
    x += button.width + layout.SPACE_BETWEEN_BUTTONS;
    return placed;
  });
}

type PopupEntity = {
  id: string;
  popup: Components['popup'];
  position: Components['position'];
  layer: Components['layer'];
};

export function buildPopup(
  engine: Engine,
  camera: Components['camera'],
  { id, popup, position, layer }: PopupEntity,
) {
  const { state } = popup;
  const factory = createCoreFactory({ engine });
  const { entityApi } = engine;
  const part = [createChild(id)];

  state.darkCoverID = addDarkCover(engine, camera, id, state.fadeDarkCoverIn);

  const { texture, backingX, backingY } = state.customAppearance ?? STANDARD_BACKING;
  state.origX = camera.translateX(backingX);
  state.origY = camera.translateY(backingY);
  position.move({ x: state.origX, y: state.origY });
  layer.state.layer = layout.POPUP_LAYER;
  entityApi.addComponent(id, [createHitTest({}), createTexture(texture), createTween()]);

  if (state.character) {
    const style = Object.hasOwn(CHARACTER_STYLES, state.character) && CHARACTER_STYLES[state.character];
    if (!style) throw new Error(`Unexpected popup character: ${state.character}`);
    const { x, y, artworkRescale } = style;
    const picture = { texture: style.texture, x, y, scale: artworkRescale, layer: layout.PART_LAYER };
    entityApi.addComponent(factory.createSprite({ id: `${id}_character`, ...picture }), part);
  }

  const addText = (name: string, text: string | null, place: { x: number; y: number; style: object }) => {
    if (!text) return;
    const words = { text, ...place, layer: layout.PART_LAYER, isAllowedToBeHiddenByPopups: false };
    entityApi.addComponent(factory.createHTMLText({ id: `${id}_${name}`, ...words }), part);
  };
  addText('headerText', state.headerStr, {
    x: layout.POPUP_HEADER_X,
    y: layout.POPUP_HEADER_Y,
    style: layout.POPUP_HEADER_STYLE,
  });
  addText('bodyText', state.bodyStr, {
    x: layout.POPUP_BODY_X,
    y: layout.POPUP_BODY_Y,
    style: layout.bodyStyleOf(state.bodyStr ?? '', state.buttons.length > 0),
  });

  const ui = createUIFactory({ engine });
  const { backingW, buttonY } = state.customAppearance ?? {};
  // Enter presses a lone button.
  const enterPress = { type: 'uiEnterPress', params: { enabled: true } } as const;
  const components = state.buttons.length === 1 ? [...part, enterPress] : part;
  for (const button of placeButtons(state.buttons, backingW || layout.POPUP_BODY_W, buttonY)) {
    const style = { ...button, isAllowedToBeHiddenByPopups: false };
    const { icon, tag } = button;
    const own = { id: `${id}_${tag}`, components }; // the popup before it may have had the same button
    if (icon) ui.createFixedIconAndTextButton(tag, { ...own, style: { ...style, icon } });
    else ui.createFixedTextButton(tag, { ...own, style });
  }
}
