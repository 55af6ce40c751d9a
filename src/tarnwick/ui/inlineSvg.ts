import { type AssetDescriptor, inlineSVG } from '../core/assets/assetDescriptors';
import { type DimensionRecord, type SvgPart, type SvgType, svgTypes } from './uiTypes';

type Sizes = Omit<DimensionRecord, 'svgs'>;

function check(sizes: Partial<Sizes>, name: keyof Sizes): number {
  const value = sizes[name];
  if (typeof value !== 'number' || !(value >= 0)) throw new Error(`${name} must be zero or greater`);
  return value;
}

const markup = (width: number, height: number, content: string, viewBox?: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"${viewBox ? ` viewBox="${viewBox}"` : ''}>${content}</svg>`;

function circle(width: number, inset: number) {
  const middle = width / 2;
  const radius = Math.max(0, middle - inset);
  return markup(width, width, `<circle cx="${middle}" cy="${middle}" r="${radius}" fill="#fff"/>`);
}

type RoundedRectangle = Record<
  'totalWidth' | 'totalHeight' | 'width' | 'height' | 'x' | 'y' | 'radius',
  number
>;
export const buildRoundedRectangle = (box: RoundedRectangle) =>
  markup(
    box.totalWidth,
    box.totalHeight,
    `<rect x="${box.x}" y="${box.y}" width="${box.width}" height="${box.height}" rx="${box.radius}" ry="${box.radius}" fill="#fff"/>`,
  );

function rectangle(totalWidth: number, totalHeight: number, radius: number, inset: number) {
  const inner = { width: totalWidth - 2 * inset, height: totalHeight - 2 * inset, x: inset, y: inset };
  return buildRoundedRectangle({ totalWidth, totalHeight, ...inner, radius: Math.max(0, radius - inset) });
}

function pill(sizes: Sizes, needsThickness: boolean) {
  const [width, height] = [check(sizes, 'width'), check(sizes, 'height')];
  const inset = needsThickness ? check(sizes, 'strokeThickness') : 0;
  if (height > width) throw new Error('height must be less than width');
  return rectangle(width, height, height / 2, inset);
}

function icon(sizes: Sizes, { svgString }: SvgPart) {
  if (!svgString?.defs) throw new Error('icon svg requires a .defs prop to know what to draw');
  return markup(check(sizes, 'width'), check(sizes, 'height'), svgString.defs, svgString.viewBox);
}

const build: Record<SvgType, (sizes: Sizes, part: SvgPart) => string> = {
  [svgTypes.CIRCLE_BACKING]: (sizes) => circle(check(sizes, 'width'), check(sizes, 'strokeThickness')),
  [svgTypes.CIRCLE_STROKE]: (sizes) => circle(check(sizes, 'width'), 0),
  [svgTypes.PILL_BACKING]: (sizes) => pill(sizes, true),
  [svgTypes.PILL_STROKE]: (sizes) => pill(sizes, false),
  [svgTypes.RECTANGLE_BACKING](sizes) {
    const [width, height] = [check(sizes, 'width'), check(sizes, 'height')];
    const inset = check(sizes, 'strokeThickness');
    return rectangle(width, height, check(sizes, 'radius'), inset);
  },
  [svgTypes.RECTANGLE_STROKE](sizes) {
    const [width, height] = [check(sizes, 'width'), check(sizes, 'height')];
    check(sizes, 'strokeThickness');
    return rectangle(width, height, check(sizes, 'radius'), 0);
  },
  [svgTypes.ICON]: icon,
};

/** Draws the vector pictures of a size record, in white: the tint gives them their colour. */
export const createInlineSVGsForObj = ({ svgs, ...sizes }: DimensionRecord): AssetDescriptor[] =>
  Object.values(svgs).map((part) => {
    if (!build[part.svgType]) throw new Error(`Unexpected SVG type ${part.svgType}`);
    return inlineSVG(part.svgKey, build[part.svgType](sizes, part));
  });

/** For a drawing that is ready. */
export const createInlineSVG = ({ assetKey, svg }: { assetKey: string; svg: string }) =>
  inlineSVG(assetKey, svg);
