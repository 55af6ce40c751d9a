import { HERE, type Place, within } from './place';

// A figure of parts on bones. Lengths are drawing units with y downwards, angles are degrees clockwise.

/** A bone's pivot, seen from its parent's. Parents come first. */
export type Bones = Record<string, readonly [parent: string, x: number, y: number]>;

/** How far a bone is from its place at rest. */
export type BonePose = { rot?: number; x?: number; y?: number; sx?: number; sy?: number };
export type Pose = Readonly<Record<string, BonePose>>;

export type Slot = {
  name: string;
  bone: string;
  /** Drawings round the bone's pivot, by name. */
  pictures: Readonly<Record<string, () => string>>;
  /** The picture at rest; null shows nothing. */
  shown: string | null;
  /** The left and the right half of the pictures each follow a bone of their own. */
  halves?: readonly [string, string];
  /** With halves: the part above this height stays with the slot's own bone. */
  waist?: number;
  /** Takes its colour from another slot, also when the game tints that one. */
  colourOf?: string;
  /** A picture that the game puts in later fills this box: x, y, width, height. */
  box?: readonly [number, number, number, number];
  blend?: 'additive';
};

type SlotOptions = Partial<Omit<Slot, 'name' | 'bone' | 'pictures'>>;

/** A slot with one drawing, or with several by name of which the first shows at rest. */
export function slot(
  name: string,
  bone: string,
  drawing: (() => string) | Record<string, () => string>,
  options: SlotOptions = {},
): Slot {
  const pictures = typeof drawing === 'function' ? { [name]: drawing } : drawing;
  return { name, bone, pictures, shown: Object.keys(pictures)[0] ?? null, ...options };
}

export type Rig = {
  bones: Bones;
  /** Back to front. */
  slots: readonly Slot[];
  /** Other pictures for some slots, by skin, slot and picture. */
  skins?: Readonly<Record<string, Readonly<Record<string, Readonly<Record<string, () => string>>>>>>;
  /** Bones that hang loosely and follow late. */
  trails?: Readonly<Record<string, Trail>>;
};

export type Trail = {
  /** Where the loose end lies from the pivot at rest. */
  end: readonly [number, number];
  /** How firmly it returns: 1 for a stiff ear, 0.3 for a scarf. */
  stiffness?: number;
  /** How much of the movement it takes in. */
  weight?: number;
};

/** Where every bone lies in a pose. */
export function placeBones(bones: Bones, pose: Pose): Record<string, Place> {
  const places: Record<string, Place> = {};
  for (const [name, [parent, left, top]] of Object.entries(bones)) {
    const { rot = 0, x = 0, y = 0, sx = 1, sy = 1 } = pose[name] ?? {};
    const angle = (rot * Math.PI) / 180;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    places[name] = within(places[parent] ?? HERE, [
      cos * sx,
      sin * sx,
      -sin * sy,
      cos * sy,
      left + x,
      top + y,
    ]);
  }
  return places;
}
