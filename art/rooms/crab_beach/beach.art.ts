import { fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import { spark } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { beach, footprint, grit } from './beach';

/** Light that fades into nothing; the game shows it eight times as big. */
const glow = () =>
  `<radialGradient id="glow"><stop stop-color="#fff"/><stop offset=".4" stop-color="#fff" stop-opacity=".5"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>${fill(box(0, 0, 40, 40), 'url(#glow)')}`;

const print = (turn: 0 | 1 | 2) => picture(40, 36, () => footprint(turn), [-24, -18]);

export default {
  sw_beach: sheet({ 'swBackground.png': picture(1280, 768, beach) }, { density: 1.5 }),
  sw_vfx: sheet(
    {
      'glow.png': picture(40, 40, glow),
      'starParticle.png': picture(32, 32, () => spark(16, 16.5, 12, 0, C.white)),
      'grit1.png': picture(4, 4, () => grit(0.9), [-2, -2.8]),
      'grit2.png': picture(4, 4, () => grit(0.65), [-2, -2.6]),
      'footprint1.png': print(0),
      'footprint2.png': print(1),
      'footprint3.png': print(2),
    },
    { density: 4 },
  ),
} satisfies Art;
