/** Asset descriptors: what a view puts into the queues of the `assets` singleton. */
import { logError } from '../logger';

export const TYPE_SPRITE = 'TYPE_SPRITE';
export const TYPE_SPRITESHEET_JSON = 'TYPE_SPRITESHEET_JSON';
export const TYPE_SPINE_JSON = 'TYPE_SPINE_JSON';
export const TYPE_INLINE_SVG = 'TYPE_INLINE_SVG';
export const TYPE_VOCAL = 'TYPE_VOCAL';
export const TYPE_SFX = 'TYPE_SFX';
export const TYPE_TXT = 'TYPE_TXT';
export const TYPE_FONT = 'TYPE_FONT';
export const TYPE_BITMAP_FONT = 'TYPE_BITMAP_FONT';

/** Stands in the `sfx` and `vocal` tables for a sound that failed to load. */
export const NON_CRITICAL_FILE_PLACEHOLDER = 'NON_CRITICAL_FILE_PLACEHOLDER';
/** Stands in the `vocal` table for speech that is on its way while the view runs: whoever speaks waits for it. */
export const VOCAL_ON_ITS_WAY = 'VOCAL_ON_ITS_WAY';

type Metadata =
  | { type: typeof TYPE_SPRITE | typeof TYPE_TXT | typeof TYPE_FONT | typeof TYPE_BITMAP_FONT }
  | { type: typeof TYPE_VOCAL | typeof TYPE_SFX; isMP3: true }
  | { type: typeof TYPE_SPRITESHEET_JSON; pngURL: string }
  | { type: typeof TYPE_SPINE_JSON; spritesheets: readonly SkeletonPage[]; atlasURL: string }
  | { type: typeof TYPE_INLINE_SVG; svgString: string };

/** `name` is the asset key, unique within a view. A view does not start without its critical files. */
export type AssetDescriptor<M extends Metadata = Metadata> = {
  name: string;
  url: string;
  metadata: M & { isCriticalFile?: boolean };
};
export type AssetType = Metadata['type'];
export type DescriptorOf<T extends AssetType> = AssetDescriptor<Extract<Metadata, { type: T }>>;

/** A page image under the file name that the atlas text uses. */
export type SkeletonPage = { name: string; url: string };

const critical = { isCriticalFile: true };

export const image = (name: string, url: string): AssetDescriptor => ({
  name,
  url,
  metadata: { type: TYPE_SPRITE, ...critical },
});

export const vocal = (name: string, url: string): AssetDescriptor => ({
  name,
  url,
  metadata: { type: TYPE_VOCAL, isMP3: true, ...critical },
});

export const sfx = (name: string, url: string): AssetDescriptor => ({
  name,
  url,
  metadata: { type: TYPE_SFX, isMP3: true, isCriticalFile: false },
});

export const inlineSVG = (name: string, svgString: string): AssetDescriptor => ({
  name,
  url: 'fakeURL', // never fetched
  metadata: { type: TYPE_INLINE_SVG, svgString },
});

export const spriteSheet = (url: string, pngURL: string, name = url): AssetDescriptor => ({
  name,
  url,
  metadata: { type: TYPE_SPRITESHEET_JSON, pngURL, ...critical },
});

/** The pages may be `image` descriptors. */
export const spine = (
  name: string,
  url: string,
  pages: readonly SkeletonPage[],
  atlasURL: string,
): AssetDescriptor => ({
  name,
  url,
  metadata: { type: TYPE_SPINE_JSON, spritesheets: pages, atlasURL, ...critical },
});

export const txt = (name: string, url: string): AssetDescriptor => ({
  name,
  url,
  metadata: { type: TYPE_TXT, ...critical },
});

/** The key becomes a font family name, which bears neither full stops nor hyphens. */
export function font(name: string, url: string): AssetDescriptor {
  if (/[.-]/.test(name))
    throw new Error(`Name of dynamically loaded font contains invalid characters: ${name}`);
  return { name, url, metadata: { type: TYPE_FONT, ...critical } };
}

export const bitmapFont = (name: string, url: string): AssetDescriptor => ({
  name,
  url,
  metadata: { type: TYPE_BITMAP_FONT, ...critical },
});

export const leftPad = (value: string | number, width: number) => String(value).padStart(width, '0');

/** Frame names as the art tools number them: run0001.png, run0002.png ... */
export function generateFramesAr(name: string, count: number, start = 1, extension = 'png'): string[] {
  if (!(count > 0)) {
    logError(`Invalid num of frames. name: ${name}, count: ${count}`);
    return [];
  }
  return Array.from({ length: count }, (_, i) => `${name}${leftPad(start + i, 4)}.${extension}`);
}
