import type { Context } from '../core/context';
import type { ComponentRequest } from '../core/declare';
import { createEntityRecipes, type StyleOf } from './recipes';
import {
  FIXED_TEXT_BUTTON,
  FLOATING_SPEAKER_BTN,
  ICON_AND_TEXT_BUTTON,
  INPUT_TEXT_CONTINUE_BTN,
  INPUT_TEXT_SPEAKER_BTN,
  LARGE_ICON_AND_TEXT_BUTTON,
  LARGE_TOOLBAR_BUTTON,
  LOW_RES_PHONE_TOOLBAR_BUTTON,
  NOUN_SPEAKER_BUTTON,
  NOUN_SPEAKER_ICON,
  SMALL_TOOLBAR_BUTTON,
} from './uiConstants';
import type { UserData } from './uiEvents';
import { type DimensionRecord, UIType } from './uiTypes';

export type WidgetOptions<Type extends UIType> = {
  style?: StyleOf<Type>;
  /** Comes back with every event of the widget. */
  userData?: UserData;
  /** A `child` goes to the root, all else to every part. */
  components?: readonly ComponentRequest[];
  /** Of the root; the tag where none is given. */
  id?: string;
};

/** Ids of the new entities by part name. */
export type PartIds<Root extends string = 'container'> = Record<Root, string> &
  Record<string, string | undefined>;

/** Makes widgets. Game logic then talks to them through `uiState`, by the tag. */
export function createUIFactory({ engine }: Pick<Context, 'engine'>) {
  const create =
    <Type extends UIType, Root extends string = 'container'>(type: Type, dimensions?: DimensionRecord) =>
    (tag: string, { components = [], ...options }: WidgetOptions<Type> = {}) => {
      const recipe = createEntityRecipes({ type, tag, components, hardcodedStyle: dimensions, ...options });
      const ids = Object.entries(recipe).map(([part, entity]) => [part, engine.entityApi.create(entity)]);
      return Object.fromEntries(ids) as PartIds<Root>;
    };
  const iconButton = (dimensions: DimensionRecord) => create(UIType.FIXED_ICON_BUTTON, dimensions);
  const nounSpeakerButton = iconButton(NOUN_SPEAKER_BUTTON);

  return {
    createAdhocButton: create(UIType.ADHOC_BUTTON),
    createFixedIconButton: (
      tag: string,
      options: WidgetOptions<typeof UIType.FIXED_ICON_BUTTON>,
      dimensions: DimensionRecord,
    ) => iconButton(dimensions)(tag, options),
    createInputTextSpeakerButton: iconButton(INPUT_TEXT_SPEAKER_BTN),
    createInputTextContinueButton: iconButton(INPUT_TEXT_CONTINUE_BTN),
    createFloatingSpeakerButton: iconButton(FLOATING_SPEAKER_BTN),
    createSmallToolbarButton: iconButton(SMALL_TOOLBAR_BUTTON),
    createLargeToolbarButton: iconButton(LARGE_TOOLBAR_BUTTON),
    createLowResPhoneToolbarButton: iconButton(LOW_RES_PHONE_TOOLBAR_BUTTON),
    /** Has an icon of its own. */
    createNounSpeakerButton: (
      tag: string,
      options: Omit<WidgetOptions<typeof UIType.FIXED_ICON_BUTTON>, 'style'> & {
        style?: Partial<StyleOf<typeof UIType.FIXED_ICON_BUTTON>>;
      } = {},
    ) => nounSpeakerButton(tag, { ...options, style: { ...options.style, icon: NOUN_SPEAKER_ICON } }),
    createFixedIconAndTextButton: create(UIType.FIXED_ICON_AND_TEXT_BUTTON, ICON_AND_TEXT_BUTTON),
    createLargeFixedIconAndTextButton: create(UIType.FIXED_ICON_AND_TEXT_BUTTON, LARGE_ICON_AND_TEXT_BUTTON),
    createFixedTextButton: create(UIType.FIXED_TEXT_BUTTON, FIXED_TEXT_BUTTON),
    createInputText: create(UIType.INPUT_TEXT),
    createDynamicText: create(UIType.DYNAMIC_TEXT),
    createInputBacking: create(UIType.INPUT_BACKING),
    /** Gives the part `text`; nothing is made without a text. */
    createText: create<typeof UIType.TEXT, 'text'>(UIType.TEXT),
    createProgressBar: create(UIType.PROGRESS_BAR),
    createRoundedRect: create(UIType.ROUNDED_RECT),
    createFeedback: create(UIType.FEEDBACK),
    createIcon: create(UIType.ICON),
    /** Gives the part `image`. */
    createImage: create<typeof UIType.IMAGE, 'image'>(UIType.IMAGE),
  };
}
