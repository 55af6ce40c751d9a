/**
 * What the workshop's manifest holds for each room. The names of frames, animations and the like are types only:
 * they cost no byte and a name that nobody makes does not compile. Every address is complete: it begins with
 * ASSETS_URL.
 */
import { type AssetDescriptor, bitmapFont, image, sfx, spine, spriteSheet } from './assetDescriptors';

/**
 * One WebP image with many pictures, and their list, in whole pixels of that image:
 *
 *     { "frames": { "run0001.png": {
 *         "frame": { "x": 2, "y": 2, "w": 60, "h": 40 },             // its rectangle in the image; never turned
 *         "trimmed": true,                                           // false: the next two may be left out
 *         "spriteSourceSize": { "x": 10, "y": 4, "w": 60, "h": 40 }, // where it lies in the untrimmed picture
 *         "sourceSize": { "w": 80, "h": 50 } } },
 *       "meta": { "scale": "2" } }                                   // "2": drawn at double size, shown at half
 *
 * Some also say how to put the picture together from its parts: see `sheetOfParts.ts`.
 *
 * A frame's name is its texture key in the view. Frames may share a rectangle. A single image at double size says
 * so in its address: "cloud@2x.webp".
 */
export type Sheet<Frame extends string> = { json: string; image: string; readonly frames?: Frame };

export type Skeleton<
  Animation extends string,
  Skin extends string,
  Slot extends string,
  Event extends string = never,
> = {
  json: string;
  atlas: string;
  pages: readonly { name: string; url: string }[];
  readonly names?: { animation: Animation; skin: Skin; slot: Slot; event: Event };
};

/** Addresses by asset key. */
export type RoomArt = {
  images: Record<string, string>;
  sheets: Record<string, Sheet<string>>;
  skeletons: Record<string, Skeleton<string, string, string, string>>;
  sounds: Record<string, string>;
  bitmapFonts: Record<string, string>;
};

/** Every texture key that a room brings: its single images and the frames of its sheets. */
export type TextureOf<Room extends RoomArt> =
  (keyof Room['images'] & string) | NonNullable<Room['sheets'][keyof Room['sheets']]['frames']>;
export type AnimationOf<S extends Skeleton<string, string, string, string>> = NonNullable<
  S['names']
>['animation'];

export type SkinOf<S extends Skeleton<string, string, string, string>> = NonNullable<S['names']>['skin'];

/** All that the given rooms hold, ready for a queue of the `assets` singleton. Textures keep their keys. */
export const artOf = (...rooms: readonly RoomArt[]): AssetDescriptor[] =>
  rooms.flatMap(({ images, sheets, skeletons, sounds, bitmapFonts }) => [
    ...Object.entries(images).map(([key, url]) => image(key, url)),
    ...Object.values(sheets).map((sheet) => spriteSheet(sheet.json, sheet.image)),
    ...Object.entries(skeletons).map(([key, { json, pages, atlas }]) => spine(key, json, pages, atlas)),
    ...Object.entries(sounds).map(([key, url]) => sfx(key, url)),
    ...Object.entries(bitmapFonts).map(([key, url]) => bitmapFont(key, url)),
  ]);
