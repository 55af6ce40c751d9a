import { CONTINUE_BTN_STR } from '../../common/commonGameTexts';
import { createHyperlink } from '../../common/effects/effectFactories';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import {
  createChild,
  createClick,
  createCoreFactory,
  createHitTest,
  createMaskableBySprite,
  createTexture,
  createTween,
} from '../../core/componentFactories';
import type { EntityView } from '../../core/declare';
import type { Engine } from '../../core/registry';
import { createUIFactory } from '../../ui';
import { addDarkCover } from '../darkCover';
import { PART_LAYER, POPUP_LAYER } from '../popupConstants';
import * as styles from './styles';

export function buildHelpModal(
  engine: Engine,
  camera: Components['camera'],
  { id, helpModal: { state }, position, layer }: EntityView<'helpModal' | 'position' | 'layer'>,
) {
  const factory = createCoreFactory({ engine });
  const ui = createUIFactory({ engine });
  const { addComponent } = engine.entityApi;
  const part = [createChild(id)];

  state.darkCoverID = addDarkCover(engine, camera, id);
  state.origX = camera.translateX(styles.BACKING.x);
  state.origY = camera.translateY(styles.BACKING.y);
  position.move({ x: state.origX, y: state.origY });
  layer.state.layer = POPUP_LAYER;
  addComponent(id, [createTexture(styles.HELP_MODAL_BACKING)]);

  const character = { texture: styles.RADARO, ...styles.CHARACTER, layer: PART_LAYER };
  addComponent(factory.createSprite({ id: `${id}_character`, ...character }), part);
  const header = { text: styles.HELP_MODAL_HEADER, ...styles.HEADER, layer: PART_LAYER };
  addComponent(
    factory.createHTMLText({ id: `${id}_headerText`, ...header, isAllowedToBeHiddenByPopups: false }),
    part,
  );

  const own = (tag: string) => ({ id: `${id}_${tag}`, components: part });
  if (state.slideContentAr.length > 1) {
    const arrow = (tag: string, style: typeof styles.PREV_BTN_STYLE) =>
      ui.createFixedIconButton(tag, { ...own(tag), style }, styles.HELP_MODAL_BUTTON);
    arrow(styles.PREV_BTN, styles.PREV_BTN_STYLE);
    arrow(styles.NEXT_BTN, styles.NEXT_BTN_STYLE);
  }
  ui.createFixedTextButton(styles.CONTINUE_BTN, {
    id: `${id}_${styles.CONTINUE_BTN}`,
    style: { ...styles.CONTINUE_BTN_STYLE, text: CONTINUE_BTN_STR },
    components: [...part, { type: 'uiEnterPress', params: { enabled: true } }],
  });

  const { x, y, width, height } = styles.MASK;
  const mask = factory.createSprite({
    id: `${id}_mask`,
    texture: WHITE_PIXEL,
    x,
    y,
    scaleX: width,
    scaleY: height,
  });
  addComponent(mask, part);
  for (const [index, { texture, linkURL }] of state.slideContentAr.entries()) {
    const slide = factory.createSprite({
      id: `${id}_slide_${index}`,
      texture,
      x: styles.SLIDE.x,
      y: styles.SLIDE.y,
      visible: index === 0,
      layer: PART_LAYER,
    });
    addComponent(slide, [
      ...part,
      { type: 'carouselSlide', params: { index } },
      createTween(),
      createMaskableBySprite(mask),
    ]);
    if (linkURL) addComponent(slide, [createHitTest({}), createClick(), createHyperlink(linkURL)]);
  }
}
