import { buttonScale, growButton } from '../../common/buttonRow';
import { clamp } from '../../common/mathHelpers';
import { MIKADO_AR } from '../../core/assets/fonts';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { CLICK, createUIFactory, type IconRecord, LARGE_TOOLBAR_BUTTON } from '../../ui';
import { NEXT_ICON, PREVIOUS_ICON } from './icons';
import { CONTENT_LAYER, type createMenuScreens } from './menuScreens';

export type Slide = {
  texture: string;
  /** Where fingers play in another way than a mouse. */
  tabletTexture?: string;
  tabletStr: string;
  desktopStr: string;
};

export const PREVIOUS = 'arcadePreviousBtn';
export const NEXT = 'arcadeNextBtn';
const PICTURE = 'arcadeSlide';
const WORDS = 'arcadeSlideText';
const COUNT = 'arcadeSlideCount';

const SLIDE = { width: 560, height: 300, y: 46 };
const WORDS_Y = 372;
const COUNT_Y = 478;
const ARROW = { middle: SLIDE.y + SLIDE.height / 2, inset: 66 };
const MOST_ARROW_SCALE = 2; // beside the picture
const WORDS_STYLE = { fontSize: 30, fontFamily: MIKADO_AR, alignH: 'center', wordWrap: true } as const;
const COUNT_STYLE = { fontSize: 20, fontFamily: MIKADO_AR, alignH: 'center' } as const;
const INK = '#062c45';

type Card = ReturnType<ReturnType<typeof createMenuScreens>['showOtherMenu']>;

/** Pictures to leaf through, with a line each. */
export const createInstructions = (slides: readonly Slide[]) => {
  const textureOf = ({ tarnwick }: Context, { texture, tabletTexture = texture }: Slide) =>
    tarnwick.meta.isTablet ? tabletTexture : texture;
  const textOf = ({ tarnwick }: Context, { tabletStr, desktopStr }: Slide) =>
    tarnwick.meta.isTablet ? tabletStr : desktopStr;
  const countOf = (index: number) => `${index + 1} / ${slides.length}`;

  return {
    show(context: Context, { x, y, width, components }: Card) {
      const [first] = slides;
      if (!first) return;
      const factory = createCoreFactory(context);
      const ui = createUIFactory(context);
      const add = (id: string) => context.engine.entityApi.addComponent(id, components);
      const middle = { x: x + (width - SLIDE.width) / 2, layer: CONTENT_LAYER };
      add(
        factory.createSprite({ id: PICTURE, texture: textureOf(context, first), ...middle, y: y + SLIDE.y }),
      );
      const line = { tint: INK, x: x + 60, layer: CONTENT_LAYER };
      const maxWidth = width - 120;
      const words = { text: textOf(context, first), style: { ...WORDS_STYLE, maxWidth } };
      add(factory.createText({ id: WORDS, ...line, ...words, y: y + WORDS_Y }));
      const count = { text: countOf(0), style: { ...COUNT_STYLE, maxWidth } };
      add(factory.createText({ id: COUNT, ...line, ...count, y: y + COUNT_Y }));
      const scale = Math.min(buttonScale(context, LARGE_TOOLBAR_BUTTON.height), MOST_ARROW_SCALE);
      const half = (LARGE_TOOLBAR_BUTTON.height * scale) / 2;
      const addArrow = (tag: string, icon: IconRecord, middle: number, visible: boolean) => {
        const place = { x: middle - half, y: y + ARROW.middle - half, layer: CONTENT_LAYER };
        ui.createLargeToolbarButton(tag, { style: { ...place, icon, visible }, components });
        growButton(context, tag, scale);
      };
      addArrow(PREVIOUS, PREVIOUS_ICON, x + ARROW.inset, false);
      addArrow(NEXT, NEXT_ICON, x + width - ARROW.inset, true);
    },

    system: (context: Context) =>
      defineSystem({
        id: 'arcade_instructions',
        entities: [],
        singleton: [{ name: 'uiState', component: 'uiState' }],
        state: { index: 0 },
        system({ uiState, state }) {
          const { hasEntity, getComponent } = context.engine.entityApi;
          if (!hasEntity(PICTURE)) {
            state.index = 0;
            return;
          }
          const turn = (by: number) => {
            state.index = clamp(state.index + by, 0, slides.length - 1);
            const slide = slides[state.index];
            if (!slide) return;
            getComponent(PICTURE, 'texture').updateTexture(textureOf(context, slide));
            getComponent(WORDS, 'text').updateText(textOf(context, slide));
            getComponent(COUNT, 'text').updateText(countOf(state.index));
            uiState[state.index > 0 ? 'show' : 'hide'](PREVIOUS);
            uiState[state.index < slides.length - 1 ? 'show' : 'hide'](NEXT);
          };
          uiState.onEvent(PREVIOUS, CLICK, () => turn(-1));
          uiState.onEvent(NEXT, CLICK, () => turn(1));
        },
      }),
  };
};
