import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { beach, footprint, grit } from './beach';

const print = (turn: 0 | 1 | 2) => picture(40, 36, () => footprint(turn), [-24, -18]);

export default {
  sw_beach: sheet({ 'swBackground.png': picture(1280, 768, beach) }, { density: 1.5 }),
  sw_vfx: sheet(
    {
      'grit1.png': picture(4, 4, () => grit(0.9), [-2, -2.8]),
      'grit2.png': picture(4, 4, () => grit(0.65), [-2, -2.6]),
      'footprint1.png': print(0),
      'footprint2.png': print(1),
      'footprint3.png': print(2),
    },
    { density: 4 },
  ),
} satisfies Art;
