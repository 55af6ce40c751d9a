import { at } from '../../drawing/paint';
import { horizon } from '../../drawing/planet';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';

export default {
  commongame: sheet({ 'planet.png': picture(1298, 305, () => at(9, 0, horizon(305))) }),
} satisfies Art;
