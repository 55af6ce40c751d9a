import { WHITE_PIXEL } from '../core/assets/coreAssets';
import { LATO_AR } from '../core/assets/fonts';
import { createCoreFactory } from '../core/componentFactories';
import type { Context } from '../core/context';
import { type Moments, type Widget, wait } from '../testing/scene';
import {
  CORRECT_SWATCH,
  createInlineSVGsForObj,
  createUIFactory,
  EMPTY_INPUT_SWATCH,
  LARGE_TOOLBAR_PAUSE_ICON,
  REGULAR_SWATCH,
  type Swatch,
  svgTypes,
  TOGGLED_OFF_SWATCH,
  UI_ASSETS,
  UPDATE_TEXT,
  uiIcons,
  uiPackage,
  WRONG_SWATCH,
} from '.';
import * as sizes from './uiConstants';

const COLUMN = 156;
const LEFT = 24;

/** How a button looks while it is as its name says. A busy one keeps the colour that it had. */
const states: Record<string, { swatch?: Swatch; alpha?: number; colour?: keyof Swatch; isOff?: boolean }> = {
  rest: {},
  over: { colour: 'rollOverColour' },
  'pressed, busy': { colour: 'mouseDownColour' },
  disabled: { isOff: true },
  'toggled off': { swatch: TOGGLED_OFF_SWATCH },
  faded: { alpha: 0.4 },
  right: { swatch: CORRECT_SWATCH },
  wrong: { swatch: WRONG_SWATCH },
};

const icons = Object.entries(uiIcons).map(([name, svgString]) => ({
  width: 70,
  height: 76,
  svgs: { icon: { svgKey: `scene ${name}`, svgType: svgTypes.ICON, svgString } },
}));

function build(context: Context) {
  const { engine } = context;
  const ui = createUIFactory(context);
  const { createText, createSprite } = createCoreFactory(context);
  createSprite({ texture: WHITE_PIXEL, scaleX: 1280, scaleY: 768, tint: '#bfe8ea', layer: 0 });
  const note = (x: number, y: number, text: string) =>
    createText({
      x,
      y,
      text,
      style: { fontSize: 15, fontWeight: '400', trim: false, textColour: '#062c45', maxWidth: COLUMN },
    });

  Object.entries(states).forEach(([name, { colour, isOff, ...look }], column) => {
    const x = LEFT + column * COLUMN;
    const style = { x, enterPressEnabled: false, ...look };
    note(x, 8, name);
    const buttons = [
      ui.createLargeToolbarButton(`toolbar ${name}`, {
        style: { ...style, y: 34, icon: LARGE_TOOLBAR_PAUSE_ICON },
      }),
      ui.createFloatingSpeakerButton(`speaker ${name}`, {
        style: { ...style, x: x + 62, y: 30, icon: sizes.FLOATING_SPEAKER_ICON },
      }),
      ui.createFixedTextButton(`text ${name}`, { style: { ...style, y: 110, text: 'Skip' } }),
      ui.createAdhocButton(`adhoc ${name}`, {
        style: { ...style, y: 162, width: 128, height: 40, text: 'Go', textStyle: { fontSize: 26 } },
      }),
    ];
    for (const { container } of buttons) {
      const { getComponent } = engine.entityApi;
      if (isOff) getComponent(container, 'uiButton').disable();
      if (!colour) continue;
      getComponent(container, 'uiButton').setToBusy();
      const { state } = getComponent(container, 'uiPalette');
      state.primaryColour = state.swatch[colour];
    }
  });

  const pill = { layer: 1, text: 'Continue', icon: sizes.NAV_CONTINUE_ICON_CUTOUT };
  ui.createFixedIconAndTextButton('pill', { style: { ...pill, x: 24, y: 226 } });
  ui.createFixedIconAndTextButton('pill inverted', {
    style: { ...pill, x: 212, y: 226, invertedColours: true },
  });
  ui.createFixedIconAndTextButton('pill accent', { style: { ...pill, x: 400, y: 226, accent: true } });
  const check = { text: 'Check', icon: sizes.LARGE_ICON_AND_TEXT_CHECK_ICON_CUTOUT };
  ui.createLargeFixedIconAndTextButton('large pill', { style: { ...check, x: 588, y: 216 } });
  ui.createSmallToolbarButton('small', { style: { x: 820, y: 236, icon: sizes.SMALL_TOOLBAR_HELP_ICON } });
  ui.createNounSpeakerButton('noun', { style: { x: 862, y: 232 } });
  ui.createLowResPhoneToolbarButton('phone', {
    style: { x: 920, y: 206, icon: sizes.LOW_RES_PHONE_TOOLBAR_SFX_ON_ICON },
  });
  ui.createInputTextSpeakerButton('field speaker', {
    style: { x: 1040, y: 212, icon: sizes.INPUT_TEXT_SPEAKER_ICON },
  });
  ui.createInputTextContinueButton('field continue', {
    style: { x: 1140, y: 212, icon: sizes.INPUT_TEXT_CONTINUE_ICON, invertedColours: true },
  });

  const fields = {
    empty: EMPTY_INPUT_SWATCH,
    filled: REGULAR_SWATCH,
    right: CORRECT_SWATCH,
    wrong: WRONG_SWATCH,
  };
  Object.entries(fields).forEach(([name, swatch], column) => {
    const style = { x: LEFT + column * 312, y: 372, width: 290, swatch };
    const textStyle = { fontSize: 31, fontWeight: 'bold', alignV: 'center', maxHeight: 86 } as const;
    ui.createInputBacking(`backing ${name}`, { style: { ...style, layer: 5 } });
    if (name === 'empty')
      ui.createInputText('field', {
        style: {
          ...style,
          layer: 6,
          textX: 24,
          textWidth: 240,
          textStyle: { placeholder: 'Write', fontFamily: LATO_AR, fontSize: 31, align: 'left' },
        },
      });
    else
      ui.createDynamicText(`answer ${name}`, {
        style: { ...style, layer: 6, text: 'elephant', textX: 24, textStyle },
      });
    if (name === 'empty' || name === 'filled') return;
    const icon = name === 'right' ? sizes.INPUT_TEXT_CORRECT_ICON : sizes.INPUT_TEXT_WRONG_ICON;
    ui.createIcon(`mark ${name}`, {
      style: { x: style.x + 230, y: 401, icon, swatch, invertedColours: true, layer: 7 },
    });
    ui.createFeedback(`banner ${name}`, {
      style: {
        x: style.x + 30,
        y: 332,
        width: 230,
        swatch,
        layer: 1,
        textY: 6,
        textStyle: { fontSize: 26, alignV: 'top' },
      },
    });
    engine
      .getSingleton('uiState')
      .notify(`banner ${name}`, UPDATE_TEXT, name === 'right' ? 'Well done!' : 'Nearly!');
  });

  [0, 30, 70, 100].forEach((progress, column) => {
    const style = { x: LEFT + column * 312, y: 480, width: 290, height: 30, progress };
    ui.createProgressBar(`progress ${progress}`, {
      style: { ...style, bgColour: '#ceebfa', progressColour: '#0c9ce5' },
    });
  });

  const panel = { width: 180, x: LEFT };
  ui.createRoundedRect('panel head', {
    style: { ...panel, y: 530, height: 50, bgColour: '#0c9ce5', bottomLeft: null, bottomRight: null },
  });
  ui.createRoundedRect('panel foot', {
    style: { ...panel, y: 580, height: 60, bgColour: '#ffffff', topLeft: null, topRight: null },
  });
  ui.createText('words', {
    style: { x: 114, y: 560, layer: 5, text: 'A text', textColour: '#062c45', textStyle: { fontSize: 30 } },
  });
  ui.createIcon('cover', { style: { x: 50, y: 655, icon: sizes.inputCover, invertedColours: true } });

  for (const [i, icon] of icons.entries()) {
    const place = { x: 236 + (i % 12) * 86, y: 530 + Math.floor(i / 12) * 110 };
    ui.createIcon(`icon ${i}`, { style: { ...place, icon, invertedColours: true } });
  }
}

export const widget: Widget = {
  packages: [uiPackage],
  assets: [...UI_ASSETS, ...icons.flatMap(createInlineSVGsForObj)],
  build,
};
export const moments: Moments = { 'every widget in every state': [wait(1)] };
