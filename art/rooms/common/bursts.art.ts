import { fill, stroke } from '../../drawing/paint';
import { twinkle } from '../../drawing/planet';
import { oval, star } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';

// White, which the engine tints; a gold star gets an amber edge.
const STAR = star(22, 23, 17);
const EDGE = '#b18ca0';

/** A little cloud of balls: middle and radius of each. */
const puff = (balls: string) => () => {
  const parts = balls.split(' ').map((ball) => ball.split(',').map(Number));
  const d = (grow: number) => parts.map(([x = 0, y = 0, r = 0]) => oval(x, y, r + grow)).join('');
  return fill(d(4), '#fff', 0.35) + fill(d(0), '#fff');
};
const glow = () =>
  `<radialGradient id="glow"><stop stop-color="#fff"/><stop offset=".35" stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>${fill(oval(64, 64, 64), 'url(#glow)')}`;

export default {
  bursts: sheet({
    'dustPuff1.png': picture(48, 48, puff('18,27,13 31,28,12 25,17,12')),
    'dustPuff2.png': picture(48, 48, puff('16,24,11 30,21,14 27,33,10')),
    'dustPuff3.png': picture(48, 48, puff('24,24,15 13,31,8 36,32,8')),
    'twinkle1.png': picture(32, 32, () => twinkle(16, 16, 15)),
    'twinkle2.png': picture(32, 32, () => twinkle(16, 16, 10)),
    'twinkle3.png': picture(32, 32, () => fill(oval(16, 16, 5), '#fff')),
    'starParticle.png': picture(44, 44, () => stroke(STAR, EDGE, 6) + fill(STAR, '#fff')),
    'glow.png': picture(128, 128, glow),
  }),
} satisfies Art;
