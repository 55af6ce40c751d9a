import { CLOTHES } from './clothes';
import { FACES } from './faces';
import { BOXES, type ClothesSlot } from './figure';

const ALL: Record<string, () => string> = { ...FACES, ...CLOTHES };

export const TEXTURES = Object.keys(ALL);
export const TEXTURE_BOXES = BOXES;

export function drawingOf(texture: string) {
  const draw = ALL[texture];
  if (!draw) throw new Error(`Nobody has drawn "${texture}": clothes.ts and faces.ts hold what there is`);
  return draw();
}

/** By the end of its name; what has none of these is worn on the head. */
export function slotOf(texture: string): ClothesSlot {
  if (texture in FACES) return 'faceSlot';
  if (texture.endsWith('_torso')) return 'shirtTorsoSlot';
  if (texture.endsWith('_sleeves')) return 'shirtForearmsSlot';
  if (texture.endsWith('_left')) return 'shoeLSlot';
  if (texture.endsWith('_right')) return 'shoeRSlot';
  if (/_legs$|^trousers$|^shorts$|^skirt$/.test(texture)) return 'pantsSlot';
  if (/_back$|^schoolbag$/.test(texture)) return 'backpackSlot';
  return 'headwearSlot';
}
