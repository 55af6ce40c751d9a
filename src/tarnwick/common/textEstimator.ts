import type { Engine } from '../core/registry';
import { measureText, type TextStyle } from '../core/render/textStyle';

const TEMPORARY_ID = 'tempTextID';

type Camera = Components['camera'];

/** Measures a text before it is placed, in stage pixels, as the text renderer will draw it. */
export const createTextEstimator = ({ engine }: { engine: Engine }) => ({
  estimateInitialDimensions(text: string, style: Partial<TextStyle>, scale: number, camera: Camera) {
    // The component fills in what the style leaves out.
    engine.entityApi.create({ id: TEMPORARY_ID, components: { type: 'text', init: { text, style } } });
    const full = engine.entityApi.getComponent(TEMPORARY_ID, 'text').state.style;
    engine.entityApi.destroy(TEMPORARY_ID);
    return measureText(text, full, scale, camera.state.yScale);
  },
});

/** Writes a text smaller that would be wider than its place. */
export function fitStyle<Style extends Partial<TextStyle> & { fontSize: number }>(
  context: { engine: Engine },
  text: string,
  style: Style,
  widest: number,
  camera: Camera,
) {
  const { width } = createTextEstimator(context).estimateInitialDimensions(text, style, 1, camera);
  return { ...style, fontSize: style.fontSize * Math.min(1, widest / width) };
}

const MEASURED_AT = 100;

/** The largest size in which each of these texts fits its place: they look alike, and none is smaller than it must be. */
export function sizeForAll(
  context: { engine: Engine },
  texts: readonly string[],
  styleAt: (fontSize: number) => Partial<TextStyle>,
  { widest, largest }: { widest: number; largest: number },
  camera: Camera,
) {
  const { estimateInitialDimensions } = createTextEstimator(context);
  const style = styleAt(MEASURED_AT);
  const widths = texts.map((text) => estimateInitialDimensions(text, style, 1, camera).width);
  return Math.min(largest, (MEASURED_AT * widest) / Math.max(1, ...widths));
}
