import type { Drawing } from '../drawing/raster';

export type Group = 'images' | 'sheets' | 'skeletons' | 'sounds' | 'bitmapFonts' | 'files';

/** Writes a file of the room and answers its address as source text. */
export type Save = (file: string, data: string | Uint8Array) => string;

export type Asset = {
  group: Group;
  /** All that the files are made from, as text: unchanged text means unchanged files. */
  recipe: () => string;
  /** Saves the files and answers what the manifest says of them, as source text. */
  make: (key: string, save: Save) => Promise<string>;
  /** Moments of every movement, to look at while it is made. */
  strips?: () => Drawing;
};

/** What an art file exports: assets by key. */
export type Art = Record<string, Asset>;

/** The names of frames, animations and the like exist for the compiler alone. */
export const namesType = (names: readonly string[]) =>
  names.length ? names.map((name) => JSON.stringify(name)).join(' | ') : 'never';

export const withoutEnding = (key: string) => key.replace(/\.\w+$/, '');
