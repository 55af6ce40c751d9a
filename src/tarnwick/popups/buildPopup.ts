import { buttonScale, growButton } from '../common/buttonRow';
import { DEFAULT_HEIGHT } from '../core/camera/cameraDefaults';
import {
  createChild,
  createCoreFactory,
  createHitTest,
  createTexture,
  createTween,
} from '../core/componentFactories';
import type { Context } from '../core/context';
import { createUIFactory, FIXED_TEXT_BUTTON } from '../ui';
import { CHARACTER_STYLES, POPUP_BACKING } from './characterStyles';
import { addDarkCover } from './darkCover';
import * as layout from './popupConstants';
import type { PopupButton } from './popupSpec';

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

/** Three buttons still stand beside each other. */
const MOST_GROWTH = 1.7;

type PopupEntity = {
  id: string;
  popup: Components['popup'];
  position: Components['position'];
  scale: Components['scale'];
  layer: Components['layer'];
};

/**
 * On a phone, where the stage is small, a popup is as much larger as fingers need its buttons, if it still fits with the
 * character that looks over its top edge.
 */
function placeStandardPopup(fingerScale: number, characterHeight = 0) {
  const scale = Math.min(
    fingerScale,
    layout.MOST_POPUP_W / layout.POPUP_BACKING_W,
    layout.MOST_POPUP_H / (characterHeight + layout.POPUP_H),
  );
  const growth = scale - 1;
  const margin = (DEFAULT_HEIGHT - layout.MOST_POPUP_H) / 2;
  return {
    scale,
    x: layout.POPUP_BACKING_X - (growth * layout.POPUP_BACKING_W) / 2,
    y: Math.max(margin + characterHeight * scale, layout.POPUP_BACKING_Y - (growth * layout.POPUP_H) / 2),
  };
}

export function buildPopup(
  context: Context,
  camera: Components['camera'],
  { id, popup, position, scale, layer }: PopupEntity,
) {
  const { engine } = context;
  const { state } = popup;
  const factory = createCoreFactory({ engine });
  const { entityApi } = engine;
  const part = [createChild(id)];

  state.darkCoverID = addDarkCover(engine, camera, id, state.fadeDarkCoverIn);

  const { character, customAppearance: custom } = state;
  const portrait = character && Object.hasOwn(CHARACTER_STYLES, character) && CHARACTER_STYLES[character];
  if (character && !portrait) throw new Error(`Unexpected popup character: ${character}`);
  const place = custom
    ? { x: custom.backingX, y: custom.backingY, scale: 1 }
    : placeStandardPopup(buttonScale(context, FIXED_TEXT_BUTTON.height), portrait ? -portrait.y : 0);
  state.origX = camera.translateX(place.x);
  state.origY = camera.translateY(place.y);
  position.move({ x: state.origX, y: state.origY });
  scale.setScale(place.scale);
  layer.state.layer = layout.POPUP_LAYER;
  entityApi.addComponent(id, [
    createHitTest({}),
    createTexture(custom?.texture ?? POPUP_BACKING),
    createTween(),
  ]);

  if (portrait) {
    const { texture, x, y, artworkRescale } = portrait;
    const picture = { texture, x, y, scale: artworkRescale, layer: layout.PART_LAYER };
    entityApi.addComponent(factory.createSprite({ id: `${id}_character`, ...picture }), part);
  }

  const addText = (name: string, text: string | null, place: { x: number; y: number; style: object }) => {
    if (!text) return;
    const words = { text, ...place, layer: layout.PART_LAYER, isAllowedToBeHiddenByPopups: false };
    const textId = factory.createHTMLText({ id: `${id}_${name}`, ...words });
    entityApi.addComponent(textId, part);
    entityApi.getComponent(textId, 'htmlText').state.needsToInheritAncestorScaleForTextAlignment = true;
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
  // Games lay out what stands on a backing of their own: there only the buttons grow.
  const growth = custom ? Math.min(MOST_GROWTH, buttonScale(context)) : 1;
  const look = { isAllowedToBeHiddenByPopups: false, enterPressEnabled: state.buttons.length === 1 };
  const buttons = state.buttons.map((button) => ({ ...button, width: button.width * growth }));
  for (const button of placeButtons(buttons, custom?.backingW || layout.POPUP_BODY_W, custom?.buttonY)) {
    const style = { ...button, ...look };
    const { icon, tag } = button;
    const own = { id: `${id}_${tag}`, components: part }; // the popup before it may have had the same button
    if (icon) ui.createFixedIconAndTextButton(tag, { ...own, style: { ...style, icon } });
    else ui.createFixedTextButton(tag, { ...own, style });
    growButton(context, own.id, growth, place.scale);
  }
}
