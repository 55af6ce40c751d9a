/**
 * What the workshop's manifest holds for each room. The names of frames, animations and the like are types only:
 * they cost no byte and a name that nobody makes does not compile.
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
