import type { Art } from '../../making/asset';
import { pngFile } from '../../making/file';
import { skeleton } from '../../making/skeleton';
import { CLOTHES } from './clothes';
import { FACES } from './faces';
import { AVATAR, BOXES, type ClothesSlot } from './figure';
import { MOVES } from './moves';

const slotOf = (texture: string): ClothesSlot => {
  if (texture in FACES) return 'faceSlot';
  if (texture.endsWith('_torso')) return 'shirtTorsoSlot';
  if (texture.endsWith('_sleeves')) return 'shirtForearmsSlot';
  if (texture.endsWith('_left')) return 'shoeLSlot';
  if (texture.endsWith('_right')) return 'shoeRSlot';
  if (/_legs$|^trousers$|^shorts$|^skirt$/.test(texture)) return 'pantsSlot';
  if (/_back$|^schoolbag$/.test(texture)) return 'backpackSlot';
  return 'headwearSlot';
};

/** The game stretches each texture over its slot's box. */
const textures = Object.entries({ ...FACES, ...CLOTHES }).map(([name, draw]) => {
  const [x, y, width, height] = BOXES[slotOf(name)];
  return [`textures/${name}.png`, pngFile(() => ({ x, y, width, height, body: draw() }))];
});

export default {
  Avatar: skeleton(AVATAR, {
    animations: MOVES,
    scale: 1.43,
    pages: {
      'secondary_avatar.png': ['headSlot', 'earLSlot', 'earRSlot', 'torsoSlot', 'lidsSlot'],
      'secondary_avatar2.png': [],
    },
  }),
  ...Object.fromEntries(textures),
} satisfies Art;
