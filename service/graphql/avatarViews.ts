import { ownsGarment } from '../school/events/rewards';
import type { StudentRecord } from '../school/state';
import { unlockCode } from '../school/tiles';
import { findGarment, type Garment, SLOTS, skins, wardrobe } from '../seeds/wardrobe';
import type { Context } from './context';

const itemView = (garment: Garment) => ({
  id: garment.id,
  name: garment.name,
  description: garment.description,
  thumbnail: garment.id,
  textures: garment.textures,
  tint: garment.tint,
  slot: { id: SLOTS.indexOf(garment.slot) + 1, name: garment.slot },
  gemPrice: garment.gemPrice,
  unlockCode: unlockCode(garment.tilePrice),
});
const skinView = (tint: string) => ({ id: tint, tint });

export const outfitView = ({ userId, skin, wears }: StudentRecord, { hasTexture }: Context) => ({
  id: `outfit-${userId}`,
  skin: skinView(skin),
  items: wears
    .map(findGarment)
    .filter((garment) => garment !== undefined)
    .filter(({ textures }) => textures.every(hasTexture))
    .map(itemView),
});

const playerItemView = (student: StudentRecord, garment: Garment) => ({
  id: `${student.userId}-${garment.id}`,
  owned: ownsGarment(student, garment.id),
  equipped: student.wears.includes(garment.id),
  item: itemView(garment),
});

export const playerItems = (student: StudentRecord) =>
  wardrobe.map((garment) => playerItemView(student, garment));

export const playerItem = (student: StudentRecord, itemId: string) => {
  const garment = findGarment(itemId);
  return garment && playerItemView(student, garment);
};

export const playerSkins = (student: StudentRecord) =>
  skins.map((tint) => ({
    id: `${student.userId}-${tint}`,
    equipped: student.skin === tint,
    skin: skinView(tint),
  }));
