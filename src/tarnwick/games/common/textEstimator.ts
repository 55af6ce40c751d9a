import type { Engine } from '../../core/registry';
import { measureText, type TextStyle } from '../../core/render/textStyle';

const TEMPORARY_ID = 'tempTextID';

/** Measures a text before it is placed, in stage pixels, as the text renderer will draw it. */
export const createTextEstimator = ({ engine }: { engine: Engine }) => ({
  estimateInitialDimensions(
    text: string,
    style: Partial<TextStyle>,
    scale: number,
    camera: Components['camera'],
  ) {
    // The component fills in what the style leaves out.
    engine.entityApi.create({ id: TEMPORARY_ID, components: { type: 'text', init: { text, style } } });
    const full = engine.entityApi.getComponent(TEMPORARY_ID, 'text').state.style;
    engine.entityApi.destroy(TEMPORARY_ID);
    return measureText(text, full, scale, camera.state.yScale);
  },
});
