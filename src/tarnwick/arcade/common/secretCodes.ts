import { CHECK_BTN_STR } from '../../common/commonGameTexts';
import { LATO_AR, MIKADO_AR, ROBOTO_AR } from '../../core/assets/fonts';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import {
  CLEAR_INPUT_TEXT,
  CLICK,
  createUIFactory,
  ENTER_PRESSED,
  FOCUS_INPUT_TEXT,
  INPUT_TEXT_CHECK_ICON_CUTOUT,
  REGULAR_SWATCH,
  UPDATE_SWATCH,
  UPDATED,
  WRONG_SWATCH,
} from '../../ui';
import { CONTENT_LAYER, type createMenuScreens } from './menuScreens';
import { CODE_PLACEHOLDER, SECRET_CODE, WRONG_CODE } from './texts';

const BACKING = 'arcadeCodeBacking';
const FIELD = 'arcadeCode';
export const CHECK_CODE = 'arcadeCheckCodeBtn';
const ANSWER = 'arcadeCodeAnswer';

const HEADING = { y: 90, style: { fontSize: 44, fontFamily: MIKADO_AR, alignH: 'center' } } as const;
const FIELD_PLACE = { y: 220, width: 545 };
const ANSWER_LINE = { y: 350, style: { fontSize: 28, fontFamily: LATO_AR, alignH: 'center' } } as const;
const CHECK = { width: 158, inset: 5 };
const INK = '#062c45';

type Card = ReturnType<ReturnType<typeof createMenuScreens>['showOtherMenu']>;

export function showSecretCodes(context: Context, card: Card) {
  const { components, y, width } = card;
  const factory = createCoreFactory(context);
  const ui = createUIFactory(context);
  const { entityApi } = context.engine;
  const line = { x: card.x, tint: INK, layer: CONTENT_LAYER };
  const heading = { text: SECRET_CODE, style: { ...HEADING.style, maxWidth: width } };
  entityApi.addComponent(factory.createText({ ...line, ...heading, y: y + HEADING.y }), components);
  const answer = { text: '', style: { ...ANSWER_LINE.style, maxWidth: width } };
  entityApi.addComponent(
    factory.createText({ id: ANSWER, ...line, ...answer, y: y + ANSWER_LINE.y }),
    components,
  );

  const x = card.x + (width - FIELD_PLACE.width) / 2;
  const place = { x, y: y + FIELD_PLACE.y, width: FIELD_PLACE.width, layer: CONTENT_LAYER };
  const textStyle = {
    placeholder: CODE_PLACEHOLDER,
    fontFamily: LATO_AR,
    fontSize: 31,
    fontWeight: 'bold',
    align: 'left',
    maxChars: 20,
  } as const;
  ui.createInputBacking(BACKING, { style: place, components });
  ui.createInputText(FIELD, { style: { ...place, textX: 30, textWidth: 340, textStyle }, components });
  ui.createAdhocButton(CHECK_CODE, {
    style: {
      x: x + FIELD_PLACE.width - CHECK.width - CHECK.inset,
      y: place.y + CHECK.inset,
      width: CHECK.width,
      layer: CONTENT_LAYER + 5,
      requiresStroke: false,
      requiresLeftEnd: false,
      icon: INPUT_TEXT_CHECK_ICON_CUTOUT,
      iconX: 6,
      text: CHECK_BTN_STR,
      textX: 50,
      textStyle: { fontSize: 31, fontFamily: ROBOTO_AR, fontWeight: '400', alignH: 'left' },
    },
    components,
  });
  context.engine.getSingleton('uiState').notify(FIELD, FOCUS_INPUT_TEXT);
}

/** No game has codes yet: whatever is typed is refused, and may be typed anew. */
export const secretCodes = ({ engine }: Context) => {
  const answer = (text: string) => engine.entityApi.getComponent(ANSWER, 'text').updateText(text);

  return defineSystem({
    id: 'arcade_secret_codes',
    entities: [{ name: 'fields', components: ['inputText'] }],
    singleton: [{ name: 'uiState', component: 'uiState' }],
    system({ uiState, fields }) {
      const isEmpty = fields.every(({ inputText }) => inputText.state.value.trim() === '');
      uiState.onEvent(FIELD, UPDATED, () => {
        if (isEmpty) return;
        answer('');
        uiState.notify(BACKING, UPDATE_SWATCH, REGULAR_SWATCH);
      });
      uiState.onEvent(CHECK_CODE, [CLICK, ENTER_PRESSED], () => {
        if (isEmpty) return;
        answer(WRONG_CODE);
        uiState.notify(BACKING, UPDATE_SWATCH, WRONG_SWATCH);
        uiState.notify(FIELD, CLEAR_INPUT_TEXT);
      });
    },
  });
};
