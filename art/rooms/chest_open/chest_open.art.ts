import { at } from '../../drawing/paint';
import type { Worth } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { chestBox } from './chestBox';

/** The scene shows it at half its size. */
const banner = (worth: Worth) => image(1168, 352, () => at(0, 0, chestBox(worth), 2));

export default {
  commonBox: banner('common'),
  rareBox: banner('rare'),
  mythicBox: banner('mythic'),
  gemBox: banner('gem'),
} satisfies Art;
