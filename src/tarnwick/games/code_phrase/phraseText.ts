import { MIKADO_AR } from '../../core/assets/fonts';
import { createChild, createCoreFactory } from '../../core/componentFactories';
import type { Span } from '../../core/components/htmlText';
import type { Context } from '../../core/context';
import { type FontSizeRules, fontSizeFor } from '../common/fontSize';
import { EXPECTED_PICTURE } from './panelPictures';

/** Room for the letters in a white box, and from where it begins in the answer panel. */
export const TEXT_BOX = { x: 18, y: 52, width: 840, height: 118 };
export const TEXT_LAYER = 55;

/** A longer phrase is written smaller, so that it can be read as a whole. */
const FONT_SIZES: FontSizeRules = [
  [120, 35],
  [220, 26],
  [Number.POSITIVE_INFINITY, 20],
];
export const sizeOf = (phrase: string) => fontSizeFor([phrase], FONT_SIZES);
export const LETTERS = { fontFamily: MIKADO_AR, lineHeight: 1.05 };

type Stage = Pick<Context, 'engine'>;
type Phrase = { text: string; colour: string; slips?: readonly Span[] };

const WRITTEN = 'writtenPhrase';
const EXPECTED = 'expectedPhrase';
const textIn = (box: string) => `${box}_text`;

/** What was written stands where it was written; the right phrase lies at the lower edge of the stage. */
export function buildPhraseTexts({ engine }: Stage, panel: string) {
  const { addComponent } = engine.entityApi;
  const factory = createCoreFactory({ engine });
  function addText(box: string, place: { x: number; y: number }) {
    const { width: maxWidth, height: maxHeight } = TEXT_BOX;
    const style = { ...LETTERS, maxWidth, maxHeight, overflowWrap: 'break-word' };
    factory.createHTMLText({ id: textIn(box), ...place, layer: TEXT_LAYER, style });
    addComponent(textIn(box), createChild(box));
    addComponent(box, createChild(panel));
  }
  factory.createContainer({ id: WRITTEN, x: TEXT_BOX.x, y: TEXT_BOX.y, visible: false });
  addText(WRITTEN, { x: 0, y: 0 });
  const expected = { x: 2, y: 608, layer: 10, svgKey: EXPECTED_PICTURE };
  factory.createSvg({ id: EXPECTED, ...expected, visible: false });
  addText(EXPECTED, { x: 16, y: 16 });
}

const show =
  (box: string) =>
  ({ engine }: Stage, { text, colour, slips }: Phrase) => {
    const { getComponent } = engine.entityApi;
    const shown = getComponent(textIn(box), 'htmlText');
    shown.updateStyle({ fontSize: sizeOf(text) });
    shown.updateText(text, slips);
    getComponent(textIn(box), 'tint').setTint(colour);
    getComponent(box, 'visible').state.visible = true;
  };
/** In place of the field, so that slips can be marked in it. */
export const showWritten = show(WRITTEN);
export const showExpected = show(EXPECTED);

export function hidePhraseTexts({ engine }: Stage) {
  for (const box of [WRITTEN, EXPECTED]) engine.entityApi.getComponent(box, 'visible').state.visible = false;
}
