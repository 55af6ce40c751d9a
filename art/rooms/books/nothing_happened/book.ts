import { NOTHING_HAPPENED_STORY } from '../../../../service/seeds/stories/nothingHappened';
import { illustrate } from '../illustrate';
import { beard } from './beard';
import { bedtime } from './bedtime';
import { breakfast } from './breakfast';
import { onTheCarpet } from './carpet';
import { cover } from './cover';
import { crowd } from './crowd';
import { cupboard } from './cupboard';
import { diary } from './diary';
import { feather } from './feather';
import { roof } from './roof';
import { stairs } from './stairs';
import { tusks } from './tusks';
import { valley } from './valley';

/** For nine-year-olds. Pictures are 1200 by 800, the cover is 600 by 800. */
export const NOTHING_HAPPENED = illustrate(NOTHING_HAPPENED_STORY, cover, [
  diary,
  bedtime,
  beard,
  valley,
  tusks,
  crowd,
  breakfast,
  cupboard,
  onTheCarpet,
  feather,
  stairs,
  roof,
]);
