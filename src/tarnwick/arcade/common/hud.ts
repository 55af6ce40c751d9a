import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { MIKADO_AR } from '../../core/assets/fonts';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { createGamesFactory } from '../../hud';
import { UI_DEFAULT_BLUE } from '../../ui';
import { HUD_H } from './hudHeight';

export const HUD_LAYER = 1000;
const ALPHA = 0.8;
const LABEL_Y = 25;
const VALUE_Y = 27;
const BUTTONS_TOP = 9;
const STYLE = { fontSize: 30, fontFamily: MIKADO_AR, trim: true } as const;
export const ARCADE_TEXT_GREY = '#575757';

type Value = { id: string; label: string; x: number; valueXBuffer: number };

/** The strip over a play: its values, and the buttons for sound and pause. */
export function createHUD({ engine }: Pick<Context, 'engine'>, values: readonly Value[]) {
  const factory = createCoreFactory({ engine });
  const { state, translateX } = engine.getSingleton('camera');
  const add = (id: string) => engine.entityApi.addComponent(id, 'arcadeGame');

  add(
    factory.createSprite({
      id: 'hudBacking',
      texture: WHITE_PIXEL,
      scaleX: state.virtualWidth,
      scaleY: HUD_H,
      alpha: ALPHA,
      layer: HUD_LAYER,
    }),
  );
  for (const { id, label, x, valueXBuffer } of values) {
    const text = { style: STYLE, layer: HUD_LAYER + 1 };
    const place = { x: translateX(x), y: LABEL_Y, tint: UI_DEFAULT_BLUE };
    add(factory.createText({ id: `${id}_label`, text: label, ...text, ...place }));
    const valuePlace = { x: translateX(x + valueXBuffer), y: VALUE_Y, tint: ARCADE_TEXT_GREY };
    add(factory.createText({ id, text: '0', ...text, ...valuePlace }));
  }
  add(
    createGamesFactory({ engine }).createToolbar({
      top: BUTTONS_TOP,
      layer: HUD_LAYER + 1,
      components: ['arcadeGame'],
    }),
  );
}
