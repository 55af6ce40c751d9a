import { type DimensionRecord, type IconDrawing, svgTypes } from '../../ui';

type Shape = DimensionRecord & { svgs: Record<'backing' | 'stroke', { svgKey: string }> };

/** White vector pictures by name: a face and the larger shape behind it that shows as its rim. */
const shape = (sizes: Omit<DimensionRecord, 'svgs'>, name: string, kind: 'CIRCLE' | 'RECTANGLE') =>
  ({
    ...sizes,
    svgs: {
      backing: { svgKey: `${name}Backing`, svgType: svgTypes[`${kind}_BACKING`] },
      stroke: { svgKey: `${name}Stroke`, svgType: svgTypes[`${kind}_STROKE`] },
    },
  }) satisfies Shape;

export const disc = (size: number, strokeThickness: number, name: string) =>
  shape({ width: size, height: size, strokeThickness }, name, 'CIRCLE');

export const panel = (width: number, height: number, strokeThickness: number, radius: number, name: string) =>
  shape({ width, height, strokeThickness, radius }, name, 'RECTANGLE');

export const iconShape = (width: number, height: number, svgKey: string, svgString: IconDrawing) => ({
  width,
  height,
  svgs: { icon: { svgKey, svgType: svgTypes.ICON, svgString } },
});
