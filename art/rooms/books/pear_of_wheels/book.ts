import { PEAR_OF_WHEELS_STORY } from '../../../../service/seeds/stories/pearOfWheels';
import { illustrate } from '../illustrate';
import { aBullAndADoor } from './aBullAndADoor';
import { aDeepBreath } from './aDeepBreath';
import { aPearOfWheels } from './aPearOfWheels';
import { cover } from './cover';
import { elevenSlices } from './elevenSlices';
import { everybodyTurned } from './everybodyTurned';
import { insideTheCoat } from './insideTheCoat';
import { lovelyHair } from './lovelyHair';
import { oneSpy } from './oneSpy';
import { theList } from './theList';
import { tishoo } from './tishoo';

/** For children of seven to nine. Pictures are 1200 by 800, the cover is 600 by 800. */
export const PEAR_OF_WHEELS = illustrate(PEAR_OF_WHEELS_STORY, cover, [
  oneSpy,
  aBullAndADoor,
  insideTheCoat,
  theList,
  aPearOfWheels,
  lovelyHair,
  aDeepBreath,
  tishoo,
  everybodyTurned,
  elevenSlices,
]);
