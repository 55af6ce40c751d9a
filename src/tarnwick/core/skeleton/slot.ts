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

  /** From now on this picture fills the box of the slot's own; none gives the slot's own back. */
  replacePicture(picture: Texture | null) {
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
    this.pieces.forEach(({ bone, fit }, index) => {
      this.children[index]?.setFromMatrix(place.copyFrom(fit).prepend(bones[bone] as Matrix));
    });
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

  // At rest the pieces lie where the whole picture would; from there each goes with its own bone.
  const atRest = fit.prepend(restPlaces[bone] as Matrix);
  const waist = Math.round((region.waist / region.height) * texture.height);
  return cutInThree(texture, waist).map((piece, index) => {
    const follows = region.halves?.[index] ?? bone;
    const isHalf = index < 2;
    const x = isHalf ? ((index - 0.5) * texture.width) / 2 : 0;
    const y = isHalf ? 0 : (waist - texture.height) / 2;
    const toBone = (restPlaces[follows] as Matrix).clone().invert();
    return {
      texture: piece,
      bone: follows,
      fit: new Matrix(1, 0, 0, 1, x, y).prepend(atRest).prepend(toBone),
    };
  });
}

const cuts = new WeakMap<Texture, Texture[]>();

/** Left half, right half and, over the seam of both, the waist. Kept with the whole picture, whose source they share. */
function cutInThree(texture: Texture, waist: number): Texture[] {
  const known = cuts.get(texture);
  if (known) return known;
  const { width, height } = texture.orig;
  const pieces = [new Rectangle(0, 0, width / 2, height), new Rectangle(width / 2, 0, width / 2, height)];
  if (waist > 0) pieces.push(new Rectangle(0, 0, width, waist));
  const made = pieces.map((piece) => cutPiece(texture, piece));
  cuts.set(texture, made);
  return made;
}

/** A packed picture has lost its empty margins, and perhaps all of the piece. */
function cutPiece({ source, frame, trim, orig }: Texture, piece: Rectangle) {
  const drawn = trim ?? orig;
  const left = Math.max(drawn.x, piece.left);
  const top = Math.max(drawn.y, piece.top);
  const width = Math.max(0, Math.min(drawn.x + drawn.width, piece.right) - left);
  const height = Math.max(0, Math.min(drawn.y + drawn.height, piece.bottom) - top);
  const perPixel = frame.width / drawn.width;
  return new Texture({
    source,
    frame: new Rectangle(
      frame.x + (left - drawn.x) * perPixel,
      frame.y + (top - drawn.y) * perPixel,
      width * perPixel,
      height * perPixel,
    ),
    orig: new Rectangle(0, 0, piece.width, piece.height),
    trim: new Rectangle(left - piece.x, top - piece.y, width, height),
  });
}
