import type { AssetDescriptor } from '../../core/assets/assetDescriptors';
import { toZeroHex } from '../../core/helpers/colourUtils';
import * as slots from './avatarSlots';

/** What the page sends; further fields may be there. */
export type Item = { slot: { name: string }; textures: readonly string[]; tint?: readonly string[] | null };
export type Skin = { tint?: string | null };
export type OutfitRecord = {
  avatarName?: string | undefined;
  items?: readonly Item[] | null;
  skin?: Skin | null;
};
export type OutfitRequest = OutfitRecord & { needsToLoadInBackground?: boolean };

export type Worn = { texture: string; tint?: string | null | undefined; visible: boolean };
const PARTS = ['face', 'head', 'torso', 'backpack', 'forearms', 'leftFoot', 'rightFoot', 'legs'] as const;
type Part = (typeof PARTS)[number];
export type CompleteOutfit = Record<Part, Worn> & { skinColour: string };

/** From recorded over parsed and requested to loaded. */
export type OutfitBit = {
  items: readonly Item[];
  skin: Skin;
  completeOutfit: CompleteOutfit | null;
  imagesToLoad: AssetDescriptor[] | null;
  needsToBeParsed: boolean;
  needsToBeLoaded: boolean;
  needsToLoadInBackground: boolean;
  isWaitingForAssets: boolean;
  hasLoaded: boolean;
};

const NONE = 'NONE';
const NO_ITEM: Worn = { texture: NONE, visible: false };

/** Without a texture there is nothing to wear there. */
const worn = (texture: string | undefined, tint?: string): Worn =>
  texture ? { texture, tint: tint || null, visible: true } : NO_ITEM;

function partsOf({ slot, textures, tint }: Item): Partial<Record<string, Worn>> {
  const [first, second] = textures;
  const [firstTint, secondTint] = tint ?? [];
  switch (slot.name) {
    case 'face':
      return { face: worn(first || slots.DEFAULT_FACE) };
    case 'torso':
      return { torso: worn(first, firstTint), forearms: worn(second, secondTint) };
    case 'feet':
      return { leftFoot: worn(first, firstTint), rightFoot: worn(second, secondTint) };
    case 'back':
      return { backpack: worn(first, firstTint) };
    default:
      return { [slot.name]: worn(first, firstTint) };
  }
}

/** Later items win over earlier ones of the same place; what the avatar has no place for is left out. */
export function completeOutfit(items: readonly Item[], skin: Skin): CompleteOutfit {
  const given = Object.assign({ face: worn(slots.DEFAULT_FACE) }, ...items.map(partsOf));
  const parts = PARTS.map((part) => [part, given[part] ?? NO_ITEM]);
  const skinColour = toZeroHex(skin.tint || slots.DEFAULT_SKIN_COLOUR);
  return { ...(Object.fromEntries(parts) as Record<Part, Worn>), skinColour };
}

export const texturesOf = (outfit: CompleteOutfit) =>
  PARTS.map((part) => outfit[part].texture).filter((texture) => texture !== NONE);

export const SLOT_OF_PART: Record<Part, string> = {
  face: slots.FACE,
  head: slots.HEADWEAR,
  torso: slots.SHIRT_TORSO,
  backpack: slots.BACKPACK,
  forearms: slots.SHIRT_FOREARMS,
  leftFoot: slots.LEFT_SHOE,
  rightFoot: slots.RIGHT_SHOE,
  legs: slots.PANTS,
};
export const wornParts = (outfit: CompleteOutfit) =>
  PARTS.filter((part) => outfit[part].visible).map((part) => ({
    ...outfit[part],
    slotName: SLOT_OF_PART[part],
  }));
