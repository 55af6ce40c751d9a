import { font } from '../core/assets/assetDescriptors';
import {
  DYNAMICALLY_LOADED_SCHOOL_FONT,
  getDynamicFontURL,
  SCHOOL_FONT_DICTIONARY,
} from '../core/assets/fonts';

type SchoolFont = { url?: string; yOffset?: Record<string, number> };

const schoolFontOf = (key: string): SchoolFont | undefined =>
  Object.hasOwn(SCHOOL_FONT_DICTIONARY, key)
    ? SCHOOL_FONT_DICTIONARY[key as keyof typeof SCHOOL_FONT_DICTIONARY]
    : undefined;

export function addSchoolFontToPreloader(assets: Components['assets'], key: string) {
  const url = schoolFontOf(key)?.url;
  if (!url) throw new Error(`No school font for the state: ${key}`);
  assets.add(font(DYNAMICALLY_LOADED_SCHOOL_FONT, getDynamicFontURL(url)));
}

/**
 * How far a word must move so that words in different school fonts sit at one height; for single words only. What no
 * table knows stays where it is.
 */
export function getHTMLTextYOffset(text: string, { fontSize }: { fontSize: number }, key: string) {
  const offsets = [...text].map((letter) => schoolFontOf(key)?.yOffset?.[letter] ?? 0);
  return (Math.max(0, ...offsets) + Math.min(0, ...offsets)) * (fontSize / 100);
}
