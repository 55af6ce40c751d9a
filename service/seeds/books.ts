import { HIC_STORY } from './stories/hic';
import { LETTER_THAT_SAID_NOTHING_STORY } from './stories/letterThatSaidNothing';
import { NOTHING_HAPPENED_STORY } from './stories/nothingHappened';
import { PEAR_OF_WHEELS_STORY } from './stories/pearOfWheels';
import { POP_STORY } from './stories/pop';
import { TOMORROWS_NEWS_STORY } from './stories/tomorrowsNews';
import { TUG_STORY } from './stories/tug';

/** Levels that stand together: for readers up to seven, up to ten, and from eleven on. */
type Shelf = 'A to C' | 'D to F' | 'G to I';

type Book = {
  /** The name of its files, and how exercises call it. */
  id: string;
  /** `written` has signs for slanted words, which the `pages`, as they are read aloud, have not. */
  story: { title: string; pages: readonly string[]; written?: readonly string[] };
  shelf: Shelf;
  level: string;
  sublevel: number;
  readingLevel: number;
};

/** The picture books of the library. Their texts and pictures lie in the workshop. */
export const books: Book[] = [
  { id: 'pop', story: POP_STORY, shelf: 'A to C', level: 'A', sublevel: 1, readingLevel: 100 },
  { id: 'tug', story: TUG_STORY, shelf: 'A to C', level: 'B', sublevel: 1, readingLevel: 200 },
  { id: 'hic', story: HIC_STORY, shelf: 'A to C', level: 'C', sublevel: 1, readingLevel: 400 },
  {
    id: 'nothing_happened',
    story: NOTHING_HAPPENED_STORY,
    shelf: 'D to F',
    level: 'E',
    sublevel: 1,
    readingLevel: 700,
  },
  {
    id: 'pear_of_wheels',
    story: PEAR_OF_WHEELS_STORY,
    shelf: 'D to F',
    level: 'E',
    sublevel: 1,
    readingLevel: 700,
  },
  {
    id: 'tomorrows_news',
    story: TOMORROWS_NEWS_STORY,
    shelf: 'G to I',
    level: 'G',
    sublevel: 1,
    readingLevel: 900,
  },
  {
    id: 'letter_that_said_nothing',
    story: LETTER_THAT_SAID_NOTHING_STORY,
    shelf: 'G to I',
    level: 'H',
    sublevel: 1,
    readingLevel: 1000,
  },
];
