import { buttonScale, growButton } from '../common/buttonRow';
import { PLANET } from '../common/commonGameAssets';
import { PAUSE_MENU_HEADER_STR } from '../common/commonGameTexts';
import { createKillOnTweenComplete } from '../common/effects';
import { DOUBLE_CLICK_SECONDS } from '../common/pressTime';
import { createTextEstimator, sizeForAll } from '../common/textEstimator';
import { WHITE_PIXEL } from '../core/assets/coreAssets';
import {
  createChild,
  createClick,
  createCoreFactory,
  createHitTest,
  createTween,
} from '../core/componentFactories';
import type { Context } from '../core/context';
import type { EntityView } from '../core/declare';
import { createUIFactory } from '../ui';
import { TOOLBAR_LAYER } from './gameToolbarStyles';
import * as menu from './pauseMenuStyles';

const COVER_ALPHA = 0.4;
const PLANET_SCALE = 0.5;
const LEAST_MARGIN = 10; // about the menu

/**
 * Builds the menu from the top down: each part stands below the measured height of the texts above it. On a phone, where
 * the stage is small, all of it is larger.
 */
export function createPauseMenu(
  context: Context,
  camera: Components['camera'],
  { title, pauseInstrStr }: Components['pauseMenuData']['state'],
  exitStr: string,
) {
  const { engine } = context;
  const { getComponent } = engine.entityApi;
  const factory = createCoreFactory({ engine });
  const ui = createUIFactory({ engine });
  const estimator = createTextEstimator({ engine });
  const { virtualWidth, virtualHeight } = camera.state;
  const parts = [createChild(menu.CONTAINER), 'pauseMenuDestroyOnExit'] as const;

  const buttons: string[] = [];
  const keep = (id: string) => engine.entityApi.setIsPauseable(id, false);
  const heightOf = (words: string, { style }: typeof menu.TITLE_STYLE) =>
    words ? estimator.estimateInitialDimensions(words, style, 1, camera).height : 0;

  function addText(id: string, words: string | null, style: typeof menu.TITLE_STYLE, y: number) {
    const text = words ?? '';
    factory.createHTMLText({ id, text, ...style, y, isAllowedToBeHiddenByPopups: false });
    engine.entityApi.addComponent(id, [...parts]);
    getComponent(id, 'htmlText').state.needsToInheritAncestorScaleForTextAlignment = true;
    keep(id);
    return y + heightOf(text, style);
  }
  function addButton(tag: string, style: typeof menu.EXIT_BTN_STYLE & { text: string }, y: number) {
    const withPlace = { ...style, y, isAllowedToBeHiddenByPopups: false };
    keep(ui.createFixedIconAndTextButton(tag, { style: withPlace, components: [...parts] }).container);
    buttons.push(tag);
  }

  engine.entityApi.destroy(menu.DARK_COVER); // that of an earlier pause may still fade
  factory.createSprite({
    id: menu.DARK_COVER,
    texture: WHITE_PIXEL,
    scaleX: virtualWidth,
    scaleY: virtualHeight,
    layer: menu.DARK_COVER_LAYER,
    alpha: COVER_ALPHA,
    tint: '#000000',
  });
  const hitTest = createHitTest({ type: 'TypeRect', width: virtualWidth, height: virtualHeight });
  engine.entityApi.addComponent(menu.DARK_COVER, [hitTest, createClick(), 'pauseMenuDestroyOnExit']);
  keep(menu.DARK_COVER);
  factory.createContainer({ id: menu.CONTAINER });
  engine.entityApi.addComponent(menu.CONTAINER, 'pauseMenuDestroyOnExit');
  keep(menu.CONTAINER);

  const buttonsTop =
    addText(menu.HEADER, PAUSE_MENU_HEADER_STR, menu.HEADER_TEXT_STYLE, menu.Y_PADDING) + menu.Y_PADDING;
  addButton(menu.EXIT_BTN, { ...menu.EXIT_BTN_STYLE, text: exitStr }, buttonsTop);
  addButton(menu.CONTINUE_BTN, menu.CONTINUE_BTN_STYLE, buttonsTop);

  const blueHeight = buttonsTop + menu.BTN_HEIGHT + menu.Y_PADDING;
  const { style } = menu.TITLE_STYLE;
  const fontSize = sizeForAll(
    context,
    (title ?? '').split(' '), // a list's own name may be one endless word, which cannot be wrapped
    (size) => ({ ...style, fontSize: size }),
    { widest: style.maxWidth, largest: style.fontSize },
    camera,
  );
  const titleStyle = { ...menu.TITLE_STYLE, style: { ...style, fontSize } };
  const titleBottom = addText(menu.TITLE, title, titleStyle, blueHeight + menu.Y_PADDING);
  const instructionTop = titleBottom + menu.Y_BUFFER_FROM_TITLE_TO_INSTR;
  const planetTop =
    addText(menu.INSTR, pauseInstrStr, menu.INSTR_STYLE, instructionTop) + menu.Y_BUFFER_FROM_INSTR_TO_PLANET;
  const height = planetTop + menu.PLANET_HEIGHT;

  factory.createSprite({
    id: menu.PLANET_ID,
    texture: PLANET,
    x: menu.PLANET_X,
    y: planetTop,
    scale: PLANET_SCALE,
    layer: menu.PLANET_LAYER,
  });
  engine.entityApi.addComponent(menu.PLANET_ID, [...parts]);
  keep(menu.PLANET_ID);

  const addBacking = (
    id: string,
    style: typeof menu.HEADER_BACKING_STYLE | typeof menu.FOOTER_BACKING_STYLE,
    y: number,
    backingHeight: number,
  ) => {
    const placed = { ...style, y, height: backingHeight };
    keep(ui.createRoundedRect(id, { style: placed, components: [...parts] }).container);
  };
  addBacking(menu.HEADER_BACKING, menu.HEADER_BACKING_STYLE, 0, blueHeight);
  addBacking(menu.FOOTER_BACKING, menu.FOOTER_BACKING_STYLE, blueHeight, height - blueHeight);

  const scale = Math.min(
    buttonScale(context),
    (virtualHeight - 2 * LEAST_MARGIN) / height,
    (virtualWidth - 2 * LEAST_MARGIN) / menu.BACKING_TOTAL_WIDTH,
  );
  getComponent(menu.CONTAINER, 'scale').setScale(scale);
  getComponent(menu.CONTAINER, 'position').move({
    x: (virtualWidth - menu.BACKING_TOTAL_WIDTH * scale) / 2,
    y: (virtualHeight - height * scale) / 2,
  });
  for (const tag of buttons) growButton(context, tag, 1, scale);
}

/** The cover fades over the game alone: the second half of a double click on Continue would answer a question behind it. */
export function removePauseMenu({ engine }: Context, parts: readonly EntityView<'pauseMenuDestroyOnExit'>[]) {
  const { addComponent, destroyAllEntitiesInList, getComponent, removeComponent } = engine.entityApi;
  destroyAllEntitiesInList(parts.filter(({ id }) => id !== menu.DARK_COVER));
  removeComponent(menu.DARK_COVER, 'pauseMenuDestroyOnExit');
  addComponent(menu.DARK_COVER, [createTween(), createKillOnTweenComplete()]);
  getComponent(menu.DARK_COVER, 'layer').state.layer = TOOLBAR_LAYER - 1;
  const target = getComponent(menu.DARK_COVER, 'alpha');
  getComponent(menu.DARK_COVER, 'tween').add({
    target,
    duration: DOUBLE_CLICK_SECONDS,
    values: { alpha: 0 },
  });
}
