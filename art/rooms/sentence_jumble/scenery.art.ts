import { at, fill } from '../../drawing/paint';
import { box } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import { skeleton } from '../../making/skeleton';
import { twinkle } from '../jigsaw/particles';
import { glow, puff, smallStar } from '../whack_a_munk/particles';
import { board, pad, ROOM, rings, ropes, SLIP, slipEnd, slipMiddle } from './boards';
import { HANDS, MOLE } from './figure';
import { HAND_MOVES, HEAD_MOVES } from './moves';
import { background } from './scenery';

/** A particle lies round its middle. */
const piece = (size: number, draw: () => string) => picture(size, size, draw, [-size / 2, -size / 2]);

const SCALE = 0.4; // of the mole in the middle; its neighbours are a little smaller

/** Drawn round the game's box, which is 966 wide. */
const roundBox = (height: number, draw: () => string) =>
  image(966 + 2 * ROOM.x, height + ROOM.above + ROOM.below, () => at(ROOM.x, ROOM.above, draw()), {
    density: 2,
  });

const head = (page: string, scale: number) =>
  skeleton(MOLE, { animations: HEAD_MOVES, scale, density: 2 * scale, pages: { [page]: [] } });
const hands = (page: string, scale: number) =>
  skeleton(HANDS, { animations: HAND_MOVES, scale, density: 2 * scale, pages: { [page]: [] } });

export default {
  sj_background: sheet({ 'bg.png': picture(1280, 768, background) }, { density: 2 }),
  sj_vfx: sheet(
    {
      'slipEnd.png': picture(SLIP.end, SLIP.height, slipEnd),
      'slipMiddle.png': picture(SLIP.middle, SLIP.height, slipMiddle),
      'ruledLine.png': picture(8, 3, () => fill(box(0, 0, 8, 3), '#B9D3E6')),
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
  sjSrcTextBoxBacking: roundBox(314, board),
  sjSrcTextBoxStroke: roundBox(314, ropes),
  sjDestTextBoxBacking: roundBox(248, pad),
  sjDestTextBoxStroke: roundBox(248, rings),
  /** Behind the upper box, (0, 0) on its edge; it comes when the box is there and leaves before the box goes. */
  mole: head('mole.png', SCALE),
  /** In front of the box, at the same place and size, with movements of the same names. */
  moleHands: hands('moleHands.png', SCALE),
  /** The small one that looks over a line of writing. */
  scribe: head('scribe.png', SCALE / 2),
  scribeHands: hands('scribeHands.png', SCALE / 2),
} satisfies Art;
