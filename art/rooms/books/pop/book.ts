import { POP_STORY } from '../../../../service/seeds/stories/pop';
import { illustrate } from '../illustrate';
import { beeInBed } from './beeInBed';
import { cover } from './cover';
import { eldersBed } from './eldersBed';
import { inTheBeard } from './inTheBeard';
import { inTheSea } from './inTheSea';
import { inTheSnow } from './inTheSnow';
import { newHole } from './newHole';
import { threeGuests } from './threeGuests';
import { threeLumps } from './threeLumps';

/** For five-year-olds. Pictures are 1200 by 800, the cover is 600 by 800. */
export const POP = illustrate(POP_STORY, cover, [
  beeInBed,
  inTheSea,
  inTheSnow,
  inTheBeard,
  threeLumps,
  threeGuests,
  newHole,
  eldersBed,
]);
