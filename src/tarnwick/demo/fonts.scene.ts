import { bitmapFont, font } from '../core/assets/assetDescriptors';
import { WHITE_PIXEL } from '../core/assets/coreAssets';
import * as fonts from '../core/assets/fonts';
import { createCoreFactory } from '../core/componentFactories';
import type { Moments, Widget } from '../testing/scene';

const schoolFonts = Object.entries(fonts.SCHOOL_FONT_DICTIONARY).map(([state, { url }]) => ({
  name: `school font ${state}`,
  family: state.replace('_', ''),
  url,
}));
const webFonts = [
  { name: 'mikado', family: fonts.MIKADO_ASSET_KEY, url: fonts.MIKADO_FILE },
  { name: 'quicksand', family: fonts.QUICKSAND_BOLD_ASSET_KEY, url: fonts.QUICKSAND_BOLD_FILE },
  { name: 'house-a-rama', family: fonts.HOUSE_A_RAMA_FILE_ASSET_KEY, url: fonts.HOUSE_A_RAMA_FILE },
  { name: 'museo', family: fonts.MUSEO_SANS_ROUNDED_500_ASSET_KEY, url: fonts.MUSEO_SANS_ROUNDED_500_FILE },
  { name: 'pellwick bold', family: fonts.PELLWICK_SWIS_BOLD_ASSET_KEY, url: fonts.PELLWICK_SWIS_BOLD_FILE },
  {
    name: 'pellwick black',
    family: fonts.PELLWICK_SWIS_BLACK_ASSET_KEY,
    url: fonts.PELLWICK_SWIS_BLACK_FILE,
  },
];
const bitmapFonts = [
  { ...fonts.MIKADO_BITMAP_80, text: "Jumping fox: it's 1234!" },
  { ...fonts.PELLWICK_SWIS_BOLD_DIGITS_BITMAP_100, text: '0123456789' },
];

const ROW = 84;
const INK = '#062c45';

export const widget: Widget = {
  assets: [
    ...[...schoolFonts, ...webFonts].map(({ family, url }) => font(family, fonts.getDynamicFontURL(url))),
    ...bitmapFonts.map(({ name, url }) => bitmapFont(name, url)),
  ],
  build(context) {
    const { createSprite, createText, createBitmapText } = createCoreFactory(context);
    createSprite({ texture: WHITE_PIXEL, scaleX: 1280, scaleY: 768, layer: 0 });
    const place = (row: number, column: number) => ({ x: 24 + 510 * column, y: 8 + ROW * row });
    const label = (text: string, at: { x: number; y: number }) =>
      createText({ ...at, text, tint: '#4b6a7d', style: { fontSize: 14, fontWeight: '400' } });

    for (const [column, list] of [schoolFonts, webFonts].entries())
      for (const [row, { name, family }] of list.entries()) {
        const { x, y } = place(row, column);
        label(name, { x, y });
        const style = { fontFamily: family, fontSize: 38, fontWeight: 'normal', trim: false };
        createText({ x, y: y + 20, text: "Jumping fox: it's 1234!", tint: INK, style });
      }
    for (const [row, { name, text }] of bitmapFonts.entries()) {
      const { x, y } = place(webFonts.length + row, 1);
      label(name, { x, y });
      createBitmapText({ x, y: y + 20, text, tint: INK, style: { fontName: name, fontSize: 38 } });
    }
  },
};
export const moments: Moments = { 'every typeface': [] };
