import { fill, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import { skeleton } from '../../making/skeleton';
import { twinkle } from '../jigsaw/particles';
import { glow, puff, smallStar } from '../phoneme_whack/particles';
import { HANDS, MOLE } from './figure';
import { HAND_MOVES, HEAD_MOVES } from './moves';
import { background } from './scenery';

/** A particle lies round its middle. */
const piece = (size: number, draw: () => string) => picture(size, size, draw, [-size / 2, -size / 2]);

const SCALE = 0.4; // of the mole in the middle; its neighbours are a little smaller

/** A white box for words and its outline, which the game tints. */
const textBox = (name: string, height: number) => ({
  [`${name}Backing`]: image(966, height, () => fill(box(3, 3, 960, height - 6, 21), C.white), { density: 2 }),
  [`${name}Stroke`]: image(966, height, () => stroke(box(2, 2, 962, height - 4, 22), C.white, 4), {
    density: 2,
  }),
});

export default {
  sj_background: sheet({ 'bg.png': picture(1280, 768, background) }, { density: 2 }),
  sj_vfx: sheet(
    {
      'starParticle.png': piece(40, smallStar),
      'flash.png': picture(8, 8, () => `<g transform="scale(.1667)">${glow()}</g>`, [-4, -4]),
      'twinkle1.png': piece(32, () => twinkle(0)),
      'twinkle2.png': piece(32, () => twinkle(1)),
      'dustPuff1.png': piece(64, () => puff(0)),
      'dustPuff2.png': piece(64, () => puff(1)),
      'dustPuff3.png': piece(64, () => puff(2)),
    },
    { density: 4 },
  ),
  ...textBox('sjSrcTextBox', 314),
  ...textBox('sjDestTextBox', 248),
  /** Behind the upper box, (0, 0) on its edge; it comes when the box is there and leaves before the box goes. */
  mole: skeleton(MOLE, { animations: HEAD_MOVES, scale: SCALE, density: 0.8, pages: { 'mole.png': [] } }),
  /** In front of the box, at the same place and size, with movements of the same names. */
  moleHands: skeleton(HANDS, {
    animations: HAND_MOVES,
    scale: SCALE,
    density: 0.8,
    pages: { 'moleHands.png': [] },
  }),
} satisfies Art;
