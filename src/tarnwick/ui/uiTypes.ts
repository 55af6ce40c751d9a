/** The widgets that the factory can build; each has a recipe of its own. */
export const UIType = {
  ADHOC_BUTTON: 'UIType.ADHOC_BUTTON',
  FIXED_ICON_BUTTON: 'UIType.FIXED_ICON_BUTTON',
  FIXED_ICON_AND_TEXT_BUTTON: 'UIType.FIXED_ICON_AND_TEXT_BUTTON',
  FIXED_TEXT_BUTTON: 'UIType.FIXED_TEXT_BUTTON',
  ICON: 'UIType.ICON',
  IMAGE: 'UIType.IMAGE',
  INPUT_TEXT: 'UIType.INPUT_TEXT',
  DYNAMIC_TEXT: 'UIType.DYNAMIC_TEXT',
  INPUT_BACKING: 'UIType.INPUT_BACKING',
  PROGRESS_BAR: 'UIType.PROGRESS_BAR',
  ROUNDED_RECT: 'UIType.ROUNDED_RECT',
  TEXT: 'UIType.TEXT',
  FEEDBACK: 'UIType.FEEDBACK',
} as const;
export type UIType = (typeof UIType)[keyof typeof UIType];

/** The shapes that the vector builders draw. A backing is inset by the outline's thickness. */
export const svgTypes = {
  CIRCLE_BACKING: 'circleBacking',
  CIRCLE_STROKE: 'circleStroke',
  PILL_BACKING: 'pillBacking',
  PILL_STROKE: 'pillStroke',
  RECTANGLE_BACKING: 'rectangleBacking',
  RECTANGLE_STROKE: 'rectangleStroke',
  ICON: 'icon',
} as const;
export type SvgType = (typeof svgTypes)[keyof typeof svgTypes];

/** White art inside its view box; without one it is drawn in pixels. */
export type IconDrawing = { viewBox?: string; defs: string };

export type SvgPart = { svgKey: string; svgType: SvgType; svgString?: IconDrawing };

/** The size of a widget or icon, and the vector pictures it is made of. */
export type DimensionRecord = {
  width: number;
  height: number;
  strokeThickness?: number;
  radius?: number;
  svgs: { backing?: SvgPart; stroke?: SvgPart; icon?: SvgPart };
};

/** What widgets show as their icon: vector art, or a frame of a sheet. */
export type IconRecord = DimensionRecord | { texture: string; width: number; height: number };
