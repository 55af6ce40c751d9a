import { cloud } from '../../drawing/clouds';
import { at, fill } from '../../drawing/paint';
import { oval } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import { crate, emptyFill, emptyOutline, standingWagon, wagonSpokes } from './carts';
import { smoke } from './engine';
import { house } from './house';
import { farHill, grassHill, mountainArch, sky } from './landscape';
import { opening } from './opening';
import { soundSign } from './sign';
import { end, hall, wall } from './station';
import { track } from './track';

/** Light that the game adds to what lies under it, and colours. */
const light = (width: number, height: number, core: number) => () =>
  `<radialGradient id="light${core}"><stop stop-color="#fff"/><stop offset="${core}" stop-color="#fff" stop-opacity=".8"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>${fill(oval(width / 2, height / 2, width / 2, height / 2), `url(#light${core})`)}`;

/** Drawn at twice its size on the stage; its coupling reaches over the next cart. */
const underACart = (draw: () => string) => picture(192, 80, () => at(0, 0, draw(), 0.5));

export default {
  'establishingShot.jpg': image(1280, 768, opening),
  soundTrainScenery: sheet(
    {
      'trainTrack.png': picture(1280, 244, track),
      'stationCeiling.png': picture(640, 600, hall),
      'stationRightEnd.png': picture(110, 600, end),
      'mountainArch.png': picture(1180, 590, mountainArch),
      'farHill.png': picture(1320, 550, farHill),
      'grassHill.png': picture(1240, 250, grassHill),
      'house.png': picture(900, 250, house),
      'cloud01.png': picture(340, 180, () => cloud(0)),
      'cloud02.png': picture(340, 180, () => cloud(1)),
      'cloud03.png': picture(340, 180, () => cloud(2)),
    },
    { density: 1.2 }, // for screens that show the stage big
  ),
  // the game stretches these from left to right: every grain would be a streak
  soundTrainColours: sheet(
    {
      'stationBG.png': picture(1, 600, () => wall(1)),
      'landscapeSkyDay.png': picture(1, 768, () => sky('day', 1)),
      'landscapeSkySunset.png': picture(1, 768, () => sky('sunset', 1)),
    },
    { lossless: true },
  ),
  soundTrainThings: sheet(
    {
      'soundHolderDefault.png': picture(190, 190, () => soundSign()),
      'soundHolderCorrect.png': picture(190, 190, () => soundSign('glad')),
      'soundHolderWrong.png': picture(190, 190, () => soundSign('sad')),
      'woodenCrate.png': picture(181, 180, () => at(0, 0, crate(), 0.5)),
      'populatedCart.png': underACart(standingWagon),
      'cartSpokes.png': picture(38, 38, () => at(19, 19, wagonSpokes(), 0.5)),
      'emptyCartFill.png': underACart(emptyFill),
      'emptyCartStroke.png': underACart(emptyOutline),
      'trainSmoke.png': picture(100, 96, smoke, [-50, -48]),
      'trainSpark.png': picture(64, 10, light(64, 10, 0.4)),
      'trainWheelGlow.png': picture(96, 96, light(96, 96, 0.15)),
    },
    { density: 1.5 },
  ),
} satisfies Art;
