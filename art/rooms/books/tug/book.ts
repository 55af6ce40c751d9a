import { TUG_STORY } from '../../../../service/seeds/stories/tug';
import { illustrate } from '../illustrate';
import { cover } from './cover';
import { elderHelps } from './elderHelps';
import { heap } from './heap';
import { justABelt } from './justABelt';
import { nipDigs } from './nipDigs';
import { nipTugs } from './nipTugs';
import { notMe } from './notMe';
import { penguinsTug } from './penguinsTug';
import { sixArms } from './sixArms';
import { tuftTugs } from './tuftTugs';
import { whatIsIt } from './whatIsIt';

/** For those who have just learnt to read. Pictures are 1200 by 800, the cover is 600 by 800. */
export const TUG = illustrate(TUG_STORY, cover, [
  nipDigs,
  nipTugs,
  tuftTugs,
  penguinsTug,
  whatIsIt,
  sixArms,
  elderHelps,
  heap,
  justABelt,
  notMe,
]);
