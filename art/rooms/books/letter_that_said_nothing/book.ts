import { LETTER_THAT_SAID_NOTHING_STORY } from '../../../../service/seeds/stories/letterThatSaidNothing';
import { illustrate } from '../illustrate';
import { teaMap } from './chart';
import { cover } from './cover';
import { found } from './found';
import { hold } from './hold';
import { inn } from './inn';
import { gap, home } from './islands';
import { market } from './market';
import { office } from './office';
import { pond } from './pond';
import { scholars } from './scholars';
import { thames } from './thames';
import { thorn } from './thorn';
import { turkey } from './turkey';
import { webster } from './webster';
import { workshop } from './workshop';

/** For readers of eleven and more. Pictures are 1200 by 800, the cover is 600 by 800. */
export const LETTER_THAT_SAID_NOTHING = illustrate(LETTER_THAT_SAID_NOTHING_STORY, cover, [
  gap,
  scholars,
  inn,
  thames,
  workshop,
  thorn,
  market,
  pond,
  teaMap,
  hold,
  turkey,
  webster,
  office,
  found,
  home,
]);
