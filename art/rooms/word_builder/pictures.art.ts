import { at } from '../../drawing/paint';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import { CROC_BOY, CROC_CAPTAIN, CROC_MATE, thrown } from './crocodiles';
import { ball, hollow, hollowGlow } from './deck';
import * as effects from './effects';
import { sky } from './ocean';
import { opening } from './opening';

const numbered = (
  name: string,
  count: number,
  width: number,
  height: number,
  draw: (kind: number) => string,
) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i) => [`${name}${i + 1}.png`, picture(width, height, () => draw(i))]),
  );

/** Someone who flies through the air, head first: particles look to the right. */
const flying = (who: Parameters<typeof thrown>[0]) =>
  picture(210, 200, () => at(105, 100, at(-8, 85, thrown(who), 0.34), 1, 90));

export default {
  'wb_establishing_shot.jpg': image(1280, 768, opening, { density: 1.25 }),
  'wb_sky_1.png': image(1, 768, sky),
  balls: sheet(
    {
      'cannon_ball.png': picture(100, 100, ball),
      'cannon_ball_divot.png': picture(100, 58, hollow),
      'cannon_ball_divot_glow.png': picture(100, 58, hollowGlow),
    },
    { density: 2 },
  ),
  effects: sheet(
    {
      'glow.png': picture(64, 64, effects.glow),
      ...numbered('flame', 2, 88, 96, effects.flame),
      ...numbered('dustPuff', 3, 112, 104, effects.dustPuff),
      'splashRing.png': picture(220, 52, effects.splashRing),
      ...numbered('splash', 4, 230, 200, effects.splash),
      ...numbered('foam', 2, 56, 44, effects.foamFleck),
      ...numbered('droplet', 4, 28, 40, effects.droplet),
      ...numbered('woodShard', 4, 52, 52, effects.shard),
      'croc_1_captain.png': flying(CROC_CAPTAIN),
      'croc_2.png': flying(CROC_MATE),
      'croc_3.png': flying(CROC_BOY),
    },
    { density: 1.25 },
  ),
} satisfies Art;
