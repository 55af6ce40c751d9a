import { TOMORROWS_NEWS_STORY } from '../../../../service/seeds/stories/tomorrowsNews';
import { illustrate } from '../illustrate';
import { cellar } from './cellar';
import { cover } from './cover';
import { firstLetter } from './firstLetter';
import { fourNames } from './fourNames';
import { iWorkAlone } from './iWorkAlone';
import { midnight } from './midnight';
import { mirrorWriting } from './mirrorWriting';
import { narrowHouse } from './narrowHouse';
import { noComment } from './noComment';
import { reporter } from './reporter';
import { sixInTheMorning } from './sixInTheMorning';
import { snow } from './snow';
import { thePictures } from './thePictures';
import { thirteen } from './thirteen';
import { throughTheGlass } from './throughTheGlass';
import { toOrder } from './toOrder';
import { twoCups } from './twoCups';

/** For readers of eleven and more, who look closely. Pictures are 1200 by 800, the cover is 600 by 800. */
export const TOMORROWS_NEWS = illustrate(TOMORROWS_NEWS_STORY, cover, [
  reporter,
  narrowHouse,
  firstLetter,
  thirteen,
  iWorkAlone,
  fourNames,
  throughTheGlass,
  midnight,
  sixInTheMorning,
  toOrder,
  snow,
  cellar,
  noComment,
  mirrorWriting,
  twoCups,
  thePictures,
]);
