import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import * as hic from './answers/hic';
import * as pearOfWheels from './answers/pearOfWheels';
import { guests, places } from './answers/pop';
import * as tug from './answers/tug';

const images = (drawings: Record<string, () => string>, width: number, height: number): Art =>
  Object.fromEntries(
    Object.entries(drawings).map(([name, draw]) => [`answers/${name}.png`, image(width, height, draw)]),
  );

/** What the questions about the books show, at addresses of their own. */
export default {
  ...images(places, 450, 315),
  ...images({ ...guests, ...hic.answers, ...tug.finds, ...pearOfWheels.finds }, 300, 300),
} as Art;
