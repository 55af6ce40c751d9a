import { cloud } from '../../drawing/clouds';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import type { Kind } from './figure';
import { idle, ripped, type Team, wrong } from './parachutes';
import { cloudBank, sky } from './scenery';

const MOVES = { Idle: idle, Correct: ripped, Wrong: wrong };

/** Two pictures of each movement for three of a kind: "fwaCrocIdle0001.png", "fwaCroc2Idle0001.png". */
const team = (name: string, who: Team) =>
  Object.fromEntries(
    ([0, 1, 2] as const).flatMap((kind: Kind) =>
      Object.entries(MOVES).flatMap(([move, draw]) =>
        ([0, 1] as const).map((frame) => [
          `${name}${kind ? kind + 1 : ''}${move}000${frame + 1}.png`,
          picture(233, 183, () => draw(who, frame, kind)),
        ]),
      ),
    ),
  );

export default {
  'game-8bit': sheet({ 'fwaSkyGradient.png': picture(1, 768, sky) }, { lossless: true }),
  'game-32bit': sheet(
    {
      'fwaStaticCloud.png': picture(1280, 188, cloudBank),
      'fwaCloud01.png': picture(340, 160, () => cloud(0)),
      'fwaCloud02.png': picture(340, 160, () => cloud(1)),
      'fwaCloud03.png': picture(340, 160, () => cloud(2)),
    },
    { density: 1.5 },
  ),
  'croc-32bit': sheet(team('fwaCroc', 'crocodile'), { density: 2, inParts: true }),
  'penguin-32bit': sheet(team('fwaPenguin', 'penguin'), { density: 2, inParts: true }),
} satisfies Art;
