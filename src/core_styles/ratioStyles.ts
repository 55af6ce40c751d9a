/**
 * Sizes in design pixels of the virtual screen, which always fills the largest rectangle of its shape in the window:
 * `resize({ width: 92, fontSize: 12 })` is a class, `resizeList` the same as rules for a larger style.
 */
import { type CSSObject, css } from './style';
import { getDimensions } from './virtualDimensions';

export const primaryColor = '0C9CE5';
export const dims = getDimensions();
export const maximumWidth = dims.width;

export type SizedProperties = { [property in keyof CSSObject]?: number };
/** A row or column of a grid: a number of design pixels, or a value taken as it is ("1fr"). */
export type Track = number | string;
type Convert = (px: number) => string;

export const toVh: Convert = (px) => `${(px / dims.height) * 100}vh`;
export const toVw: Convert = (px) => `${(px / dims.width) * 100}vw`;

const narrowWindow = `@media (max-aspect-ratio: ${dims.aspectRatioString})`;
const inBoth = (rules: (convert: Convert) => CSSObject): CSSObject => ({
  ...rules(toVh),
  [narrowWindow]: rules(toVw),
});

export const mapProps = (sizes: SizedProperties, convert: Convert): CSSObject =>
  Object.fromEntries(Object.entries(sizes).map(([property, px]) => [property, convert(px as number)]));
export const mapRules = (tracks: Track[], convert: Convert) =>
  tracks.map((track) => (typeof track === 'number' ? convert(track) : track));

export const resizeList = (sizes: SizedProperties) => inBoth((convert) => mapProps(sizes, convert));
export const resize = (sizes: SizedProperties) => css(resizeList(sizes));
export const resizeExtra = (fixed: CSSObject, sizes: SizedProperties) => css(resizeList(sizes), fixed);
export const dimensions = (width: number, height: number) => resize({ width, height });

export const resizeWithMap = (property: 'gridTemplateRows' | 'gridTemplateColumns', tracks: Track[]) =>
  css(inBoth((convert) => ({ [property]: mapRules(tracks, convert).join(' ') })));
export const resizeGridRows = (tracks: Track[]) => resizeWithMap('gridTemplateRows', tracks);
export const resizeGridCols = (tracks: Track[]) => resizeWithMap('gridTemplateColumns', tracks);

/** One design pixel, for the `--unit` of a sheet that is written as text. */
export const designPixel = `min(${toVh(1)}, ${toVw(1)})`;
/** In such a sheet "28u" is 28 units. */
export const inUnits = (sheet: string) => sheet.replace(/(-?\d*\.?\d+)u\b/g, 'calc($1 * var(--unit))');
