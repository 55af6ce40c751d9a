import { at } from '../../drawing/paint';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import { skeleton } from '../../making/skeleton';
import * as clouds from './clouds';
import { puff, twinkle } from './particles';
import * as scenery from './scenery';
import { STAR, TWINKLES } from './starSparkle';

const sharp = { density: 2 } as const;

const { EDGE } = clouds;
const sizeOf = (halves: number) =>
  [halves * clouds.HALF.width + 2 * EDGE.x, clouds.HALF.height + EDGE.y + EDGE.below] as const;
const HALF = sizeOf(1);
const CORNER = [-EDGE.x, -EDGE.y] as const;
const cloud = (halves: number, draw: () => string) =>
  image(...sizeOf(halves), () => at(EDGE.x, EDGE.y, draw()), sharp);

const kinds = (name: string, size: number, draw: (kind: number) => string) =>
  Object.fromEntries(
    [0, 1, 2].map((kind) => [
      `${name}${kind + 1}.png`,
      picture(size, size, () => draw(kind), [-size / 2, -size / 2]),
    ]),
  );

/** Each picture of the scenery begins where its view puts it on a stage of 1280 by 768. */
export default {
  night: sheet({ 'jigsawBG.png': picture(1280, 768, scenery.sky) }, { density: 1.5 }),
  islands: sheet(
    {
      'moon.png': picture(152, 230, scenery.moon, [868, -8]),
      'meteor.png': picture(212, 20, scenery.meteor, [-1, -10]),
      'cloudFront.png': picture(660, 512, scenery.cloudFront, [628.25, 287.6]),
      'cloudRear.png': picture(220, 104, scenery.cloudRear, [391.9, 0]),
      'floatingRockFront.png': picture(560, 340, scenery.floatingRockFront, [681.65, 420.65]),
      'frontRock.png': picture(124, 120, scenery.frontRock, [536.15, 16.05]),
      'frontRockRight.png': picture(200, 232, scenery.frontRockRight, [1108.95, -7.95]),
      'leftRock01.png': picture(156, 260, scenery.leftRock01, [-3.5, 0]),
      'leftRock02.png': picture(160, 164, scenery.leftRock02, [239.15, 46.95]),
      'middleRock.png': picture(288, 128, scenery.middleRock, [440.3, 110.65]),
      'tinyRockLeft.png': picture(72, 88, scenery.tinyRockLeft, [149.75, 58.9]),
      'tinyRockRear.png': picture(64, 96, scenery.tinyRockRear, [1100.15, 66.9]),
      'startDropZoneBox.png': picture(...HALF, clouds.startPlace, CORNER),
      'endDropZoneBox.png': picture(...HALF, clouds.endPlace, CORNER),
      'wordPlace.png': picture(...sizeOf(2), clouds.wordPlace, CORNER),
      ...kinds('dustPuff', 64, puff),
      ...kinds('twinkle', 32, twinkle),
    },
    sharp,
  ),
  jigStartCardBacking: cloud(1, clouds.startCloud),
  jigEndCardBacking: cloud(1, clouds.endCloud),
  jigMergedWordBacking: cloud(2, clouds.wholeCloud),
  starSparkle: skeleton(STAR, {
    animations: TWINKLES,
    scale: 5.2, // the sky shows it at a twentieth of that and less
    density: 0.5,
    pages: { 'starburst.png': [] },
  }),
} satisfies Art;
