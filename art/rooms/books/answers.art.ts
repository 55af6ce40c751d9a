import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { answers } from './answers/hic';
import { finds } from './answers/pearOfWheels';
import { guests, places } from './answers/pop';
import { finds } from './answers/tug';

const images = (drawings: Record<string, () => string>, width: number, height: number): Art =>
  Object.fromEntries(
    Object.entries(drawings).map(([name, draw]) => [`answers/${name}.png`, image(width, height, draw)]),
  );

/** What the questions about the books show, at addresses of their own. */
export default {
  ...images(places, 450, 315),
  ...images({ ...guests, ...answers, ...finds }, 300, 300),
} as Art;
