import { HIC_STORY } from '../../../../service/seeds/stories/hic';
import { illustrate } from '../illustrate';
import { boo } from './boo';
import { cover } from './cover';
import { firstHiccup } from './firstHiccup';
import { goatTrips } from './goatTrips';
import { hotSoap } from './hotSoap';
import { nobodySmiles } from './nobodySmiles';
import { pleaseSing } from './pleaseSing';
import { putRight } from './putRight';
import { soupIsServed } from './soupIsServed';
import { thirtySingers } from './thirtySingers';
import { whereAreTheGoats } from './whereAreTheGoats';

/** For seven-year-olds. Pictures are 1200 by 800, the cover is 600 by 800. */
export const HIC = illustrate(HIC_STORY, cover, [
  firstHiccup,
  goatTrips,
  hotSoap,
  pleaseSing,
  whereAreTheGoats,
  soupIsServed,
  thirtySingers,
  putRight,
  nobodySmiles,
  boo,
]);
