import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { answerCard, bigHeart, heart, lifeBoard, resultBoard } from './boards';
import * as particles from './particles';

/** A particle lies round its middle. */
const piece = (size: number, draw: () => string, height = size) =>
  picture(size, height, draw, [-size / 2, -height / 2]);

const kinds = (name: string, size: number, draw: (kind: number) => string) =>
  Object.fromEntries([0, 1, 2, 3].map((kind) => [`${name}${kind + 1}.png`, piece(size, () => draw(kind))]));

const confetti = (name: string, size: number, draw: (colour: particles.Colour) => string, height?: number) =>
  Object.fromEntries(
    (Object.keys(particles.COLOURS) as particles.Colour[]).map((colour) => [
      `confetti_${name}_${colour}.png`,
      piece(size, () => draw(colour), height),
    ]),
  );

export default {
  things: sheet(
    {
      'uiV2HealthBacking.png': picture(282, 161, lifeBoard),
      'hudLifeFull.png': picture(45, 42, () => heart(true)),
      'hudLifeEmpty.png': picture(45, 42, () => heart(false)),
      'uiExpectedAnswerBacking.png': picture(309, 171, answerCard),
      'uiScoreAndHealthBacking.png': picture(747, 482, resultBoard),
      'hudLifeFullV2.png': picture(137, 127, () => bigHeart(true)),
      'hudLifeEmptyV2.png': picture(137, 127, () => bigHeart(false)),
      'glow.png': piece(48, particles.glow),
      'rectangular_glow.png': piece(48, particles.boardGlow, 36),
      'holeGlow.png': piece(60, particles.holeGlow, 48),
      'starParticle.png': piece(40, particles.smallStar),
      ...kinds('dustPuff', 64, particles.puff),
      ...kinds('cardBits', 48, particles.cardBit),
      ...confetti('small', 24, particles.smallConfetti),
      ...confetti('big', 48, particles.bigConfetti),
      ...confetti('ribbon', 84, particles.ribbon, 36),
    },
    { density: 1.5 },
  ),
} satisfies Art;
