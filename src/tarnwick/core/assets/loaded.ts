/** What the loaders leave in the `assets` singleton for the skeletal renderer. */
import type { Texture } from 'pixi.js';

/** The skeleton's description as loaded: the same file is the same object in every view. */
export type SkeletonJson = object;

/** The atlas text with the picture of each page, by the page name that the text uses. */
export type Atlas = { text: string; pages: Readonly<Record<string, Texture>> };
