import type { Art } from '../../making/asset';
import { flatPngFile } from '../../making/file';
import { skeleton } from '../../making/skeleton';
import { AVATAR } from './figure';
import { MOVES } from './moves';
import { drawingOf, slotOf, TEXTURE_BOXES, TEXTURES } from './textures';

/** The game stretches each texture over its slot's box. */
const textures = TEXTURES.map((name) => {
  const [x, y, width, height] = TEXTURE_BOXES[slotOf(name)];
  return [`textures/${name}.png`, flatPngFile(() => ({ x, y, width, height, body: drawingOf(name) }))];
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
