import { at } from '../drawing/paint';
import { littlePlanet } from '../drawing/planet';
import type { Art } from '../making/asset';
import { image } from '../making/image';

export default {
  'preloaderPlanetLoading.png': image(229, 227, () => at(114.5, 113.5, littlePlanet()), { density: 2 }),
  'preloaderPlanetLoaded.png': image(229, 227, () => at(114.5, 113.5, littlePlanet({ isAwake: true })), {
    density: 2,
  }),
} satisfies Art;
