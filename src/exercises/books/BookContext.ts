import { createContextModule } from '../../app/contextModule';
import type { Book } from './bookQueries';

const doNothing = () => {};

/** The book of an exercise. It has one place in it, wherever it shows. */
export const BookContext = createContextModule({
  /** The exercise has a book, which may still be on its way. */
  stimuliPresent: false,
  book: undefined as Book | undefined,
  /** Nobody could read the book just now. */
  hasFailed: false,
  onFailed: doNothing,
  onTryAgain: doNothing,
  page: 0,
  changePage: (_delta: number): void => {},
  toggleFullscreen: doNothing,
  /** The page as it was drawn last. */
  lastSight: {} as { current?: HTMLCanvasElement },
});
