import { type BLEND_MODES, Container, Matrix, Rectangle, Sprite, Texture } from 'pixi.js';
import type { Region, SkeletonData } from './skeletonData';

/** One picture, or half of one: `fit` leads from its middle to the bone that it follows. */
type Piece = { texture: Texture; bone: number; fit: Matrix };

const place = new Matrix();

/** What a puppet shows in one of its slots. */
export class DrawnSlot extends Container {
  isHidden = false;
  private region: Region | undefined;
  private ownPicture: Texture | null = null;
  private pieces: readonly Piece[] = [];

  constructor(
    private readonly data: SkeletonData,
    private readonly bone: number,
    blend: string,
  ) {
    super({ blendMode: (blend === 'additive' ? 'add' : blend) as BLEND_MODES });
  }

  /** From now on this picture fills the box of the slot's own. */
  replacePicture(picture: Texture) {
    this.ownPicture = picture;
    this.cut();
  }

  show(region: Region | undefined, bones: readonly Matrix[]) {
    if (region !== this.region) {
      this.region = region;
      this.cut();
    }
    this.visible = region !== undefined && !this.isHidden;
    if (!this.visible) return;
    for (const [index, { bone, fit }] of this.pieces.entries())
      this.children[index]?.setFromMatrix(place.copyFrom(fit).prepend(bones[bone] as Matrix));
  }

  private cut() {
    if (!this.region) return;
    this.pieces = cutPieces(this.region, this.ownPicture ?? this.region.texture, this.data, this.bone);
    while (this.children.length < this.pieces.length) this.addChild(new Sprite({ anchor: 0.5 }));
    for (const [index, sprite] of this.children.entries())
      (sprite as Sprite).texture = this.pieces[index]?.texture ?? Texture.EMPTY;
  }
}

function cutPieces(region: Region, texture: Texture, { restPlaces }: SkeletonData, bone: number): Piece[] {
  const stretch = new Matrix(region.width / texture.width, 0, 0, region.height / texture.height);
  const fit = region.place.clone().append(stretch);
  if (!region.halves) return [{ texture, bone, fit }];

  // At rest the halves lie where the whole picture would; from there each goes with its own bone.
  const atRest = fit.prepend(restPlaces[bone] as Matrix);
  return halvesOf(texture).map((half, side) => {
    const follows = region.halves?.[side] as number;
    const middle = new Matrix(1, 0, 0, 1, ((side - 0.5) * texture.width) / 2, 0);
    const toBone = (restPlaces[follows] as Matrix).clone().invert();
    return { texture: half, bone: follows, fit: middle.prepend(atRest).prepend(toBone) };
  });
}

const halves = new WeakMap<Texture, Texture[]>();

/** Kept with the whole picture: a texture is never free of its source while that lives. */
function halvesOf(texture: Texture): Texture[] {
  const known = halves.get(texture) ?? [cutHalf(texture, 0), cutHalf(texture, 1)];
  halves.set(texture, known);
  return known;
}

/** A packed picture has lost its empty margins, and perhaps all of one half. */
function cutHalf({ source, frame, trim, orig }: Texture, side: 0 | 1) {
  const width = orig.width / 2;
  const drawn = trim ?? orig;
  const left = Math.max(drawn.x, side * width);
  const right = Math.max(left, Math.min(drawn.x + drawn.width, (side + 1) * width));
  const perPixel = frame.width / drawn.width;
  return new Texture({
    source,
    frame: new Rectangle(
      frame.x + (left - drawn.x) * perPixel,
      frame.y,
      (right - left) * perPixel,
      frame.height,
    ),
    orig: new Rectangle(0, 0, width, orig.height),
    trim: new Rectangle(left - side * width, drawn.y, right - left, drawn.height),
  });
}
