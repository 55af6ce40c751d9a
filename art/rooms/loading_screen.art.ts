import { at } from '../drawing/paint';
import { littlePlanet } from '../drawing/planet';
import type { Art } from '../making/asset';
import { image } from '../making/image';

const planet = (isAwake: boolean) =>
  image(229, 227, () => at(114.5, 113.5, littlePlanet({ isAwake, isTurning: true })), { density: 1.5 });

export default {
  'preloaderPlanetLoading.png': planet(false),
  'preloaderPlanetLoaded.png': planet(true),
} satisfies Art;
