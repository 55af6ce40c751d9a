import {
  createAlpha,
  createChild,
  createClick,
  createCustomCursor,
  createDisplay,
  createHitTest,
  createLayer,
  createPosition,
  createScale,
  createTint,
  createTween,
  createVisible,
  type ScaleRequest,
} from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { ComponentRequest } from '../../core/declare';
import { mergeDeep } from '../../core/helpers/objectUtils';
import {
  createUIButton,
  createUIComponent,
  createUIContainer,
  createUIEnterPress,
  createUIPalette,
} from '../uiComponentFactories';
import type { UserData } from '../uiEvents';
import { ACCENT_SWATCH, REGULAR_SWATCH, type Swatch } from '../uiPalettes';
import type { DimensionRecord } from '../uiTypes';

/** What a caller may say of every widget. */
export type PlacedStyle = { x?: number; y?: number; layer?: number; visible?: boolean; alpha?: number };
export type ColouredStyle = PlacedStyle & {
  swatch?: Swatch;
  /** Takes the accent colours, whatever the swatch. */
  accent?: boolean;
  /** Backing and decoration change colours. */
  invertedColours?: boolean;
};
export type ButtonStyle = ColouredStyle & { enterPressEnabled?: boolean };

export type WidgetRequest<Style, Dimensions = DimensionRecord> = {
  tag: string;
  /** The id of the root; the tag where none is given. */
  id?: string | undefined;
  style?: Style | undefined;
  userData?: UserData | undefined;
  components: readonly ComponentRequest[];
  /** The sizes and pictures of a widget that cannot be stretched. */
  hardcodedStyle?: Dimensions | undefined;
};

/** The entities of a widget by part name, in the order in which they are to be made. */
export type Recipe = Record<string, { id: string; components: ComponentRequest[] }>;

/** The caller's style over the recipe's own; what the sizes fix wins over both. */
export const mergeStyles = <Options extends object>(
  defaults: Partial<Options>,
  style: object | undefined,
  dimensions?: object,
): Options => mergeDeep({}, defaults, style, dimensions) as Options;

export const swatchOf = ({ accent, swatch = REGULAR_SWATCH }: ColouredStyle) =>
  accent ? ACCENT_SWATCH : swatch;

/** `primary` is for backings, `secondary` for outlines, icons and texts. */
export function coloursOf(style: ColouredStyle) {
  const { defaultColour, decoratorColour } = swatchOf(style);
  return style.invertedColours
    ? { primary: decoratorColour, secondary: defaultColour }
    : { primary: defaultColour, secondary: decoratorColour };
}

const typeOf = (request: ComponentRequest) => (typeof request === 'string' ? request : request.type);

/** A `child` hangs the widget as a whole under the caller's entity; all else goes to every part. */
export function splitParentAndCommonComps(components: readonly ComponentRequest[]) {
  return {
    parentComps: components.filter((component) => typeOf(component) === 'child'),
    commonComps: components.filter((component) => typeOf(component) !== 'child'),
  };
}

export type Part = ScaleRequest & {
  /** `uiBacking`, `uiStroke`, `uiIcon` or `uiTextField`: by it the colour systems find the part. */
  marker: ComponentRequest;
  tint: string;
  /** Above the root's. */
  layer: number;
  x?: number | undefined;
  y?: number | undefined;
  /** What the part shows. */
  drawable: ComponentRequest;
  own?: readonly ComponentRequest[];
};

export type AddPart = (name: string, part: Part) => void;

/**
 * Begins a widget: a root, which draws nothing, and parts that are its children. Of two components of one type
 * the later stands: a caller's component replaces what all parts share, never a part's own place or picture.
 */
export function composeWidget(
  { tag, id, userData, components }: WidgetRequest<unknown, unknown>,
  style: ColouredStyle,
  rootOwn: readonly ComponentRequest[] = [],
  hasPalette = true,
) {
  const rootID = id ?? tag;
  const { parentComps, commonComps } = splitParentAndCommonComps(components);
  const shared = [
    createDisplay(),
    createScale(),
    createTween(),
    createUIComponent({ tag, userData }),
    ...commonComps,
  ];
  const palette = { swatch: swatchOf(style), invertedColours: style.invertedColours ?? false };
  const recipe: Recipe = {
    container: {
      id: rootID,
      components: [
        createAlpha(style.alpha),
        createVisible(style.visible),
        ...(hasPalette ? [createUIPalette(palette)] : []),
        ...parentComps,
        ...shared,
        createUIContainer(),
        createLayer(style.layer),
        createPosition({ x: style.x, y: style.y }),
        ...rootOwn,
      ],
    },
  };

  const add: AddPart = (name, part) => {
    const isScaled = part.scale !== undefined || part.scaleX !== undefined || part.scaleY !== undefined;
    recipe[name] = {
      id: `${rootID}_${name}`,
      components: [
        createAlpha(),
        createVisible(),
        createChild(rootID),
        ...shared,
        part.marker,
        createTint(part.tint),
        createLayer(part.layer),
        createPosition({ x: part.x, y: part.y }),
        ...(isScaled ? [createScale(part)] : []),
        ...(part.own ?? []),
        part.drawable,
      ],
    };
  };
  return { recipe, add };
}

/** Makes a root clickable, by pointer and by the Enter key. */
export const buttonComponents = (width: number, height: number, style: ButtonStyle): ComponentRequest[] => [
  createClick(),
  createCustomCursor('pointer'),
  createUIButton(),
  createHitTest({ type: TYPE_RECT, width, height }),
  createUIEnterPress({ enabled: style.enterPressEnabled }),
];

/** Where a part of some size begins: at the wished place, else centred in the room it has. */
export const placeWithin = (room: number, size: number, wished?: number | null) =>
  wished ?? (room - size) / 2;
