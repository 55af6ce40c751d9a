import { createChild, createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { entityQueries } from '../entityQueries';
import { BACK_BTN } from '../texts';
import {
  BACK_BTN_CONTAINER,
  BACK_BTN_ICON,
  BACK_BTN_ICON_BACKING,
  BACK_BTN_TEXT_STYLE,
} from '../uiConstants';
import { UI_DEFAULT_BLUE, UI_MOUSE_DOWN_BLUE, UI_ROLL_OVER_BLUE } from '../uiPalettes';

/** Builds the parts of back buttons, and colours them as the pointer goes over them. */
export const create = ({ engine }: Context) => {
  const { createSvg, createText } = createCoreFactory({ engine });

  function build(id: string) {
    const add = engine.entityApi.addComponent;
    const child = createChild(id);
    const disc = { id: `${id}_iconBacking`, svgKey: BACK_BTN_ICON_BACKING.svgs.backing.svgKey };
    const arrow = { id: `${id}_icon`, svgKey: BACK_BTN_ICON.svgs.icon.svgKey };
    const word = { id: `${id}_text`, text: BACK_BTN, style: BACK_BTN_TEXT_STYLE };
    add(createSvg({ id: `${id}_backing`, svgKey: BACK_BTN_CONTAINER.assetKey, layer: 1 }), child);
    add(createSvg({ ...disc, x: 10, y: 6, layer: 2 }), [child, 'uiBackBtnIconBacking']);
    add(createSvg({ ...arrow, x: 18, y: 14, layer: 3 }), child);
    add(createText({ ...word, x: 60, y: 18, layer: 2 }), [child, 'uiBackBtnText']);
  }

  return defineSystem({
    id: 'back_btn_skinner',
    singleton: [{ name: 'pointerInput', component: 'pointerInput' }],
    entities: [
      { name: 'backBtns', components: ['uiBackBtn', 'hitTest'] },
      { name: 'backBtnTexts', components: ['uiBackBtnText', 'child', 'tint'] },
      { name: 'backBtnIconBackings', components: ['uiBackBtnIconBacking', 'child', 'tint'] },
    ],
    system({ pointerInput, backBtns, backBtnTexts, backBtnIconBackings }) {
      for (const { id, uiBackBtn, hitTest } of backBtns) {
        if (!uiBackBtn.state.initialised) build(id);
        uiBackBtn.state.initialised = true;

        const { hit, topMost } = hitTest.state;
        const over = pointerInput.isMouseDown() ? UI_MOUSE_DOWN_BLUE : UI_ROLL_OVER_BLUE;
        const colour = hit && topMost ? over : UI_DEFAULT_BLUE;
        const coloured: EntityView<'child' | 'tint'>[] = [...backBtnTexts, ...backBtnIconBackings];
        for (const { tint } of entityQueries.getAllChildEntitiesForParent(id, coloured)) tint.setTint(colour);
      }
    },
  });
};
