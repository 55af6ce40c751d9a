import { useEffect, useRef, useState } from 'react';
import { onePress } from '../../app/presses';
import { Spinner } from '../../core_styles/Spinner';
import { type Book, BookPdf, NarrationButton, narrationOf, useWayOn } from '../../exercises/books';
import { ExerciseIcon } from '../../exercises/icons';

const SHARE = 0.98; // of the window, for the page
const SMALLEST_LETTERS = 12; // pixels: on a phone, long texts scroll

const measure = () =>
  innerHeight > innerWidth
    ? { width: Math.trunc(innerWidth * SHARE) }
    : { height: Math.trunc(innerHeight * SHARE) };

function usePageSize() {
  const [size, setSize] = useState(measure);
  useEffect(() => {
    const onResize = () => setSize(measure());
    addEventListener('resize', onResize);
    return () => removeEventListener('resize', onResize);
  }, []);
  return size;
}

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Also on the keyboard, the arrows turn the pages; the last one closes no book, Escape does. */
function useKeys(pageCount: number, setPage: (turn: (page: number) => number) => void, onClose: () => void) {
  useEffect(() => {
    const onKeyDown = ({ key, altKey, repeat }: KeyboardEvent) => {
      if (repeat) return; // a key held down must not run through the book
      if (key === 'Escape') onClose();
      const step = altKey ? 0 : (steps[key] ?? 0); // with Alt they are the browser's
      if (step !== 0) setPage((page) => Math.max(0, Math.min(page + step, pageCount - 1)));
    };
    addEventListener('keydown', onKeyDown);
    return () => removeEventListener('keydown', onKeyDown);
  }, [pageCount, setPage, onClose]);
}

/** A book, page by page. After the last one it goes back to its shelf. */
export function BookViewer({ book, onClickBack }: { book: Book; onClickBack(): void }) {
  const [page, setPage] = useState(0);
  const [pageCount, setPageCount] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const size = usePageSize();
  const place = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins at its top
  useEffect(() => {
    place.current?.scrollTo(0, 0);
  }, [page]);
  const wayOn = useWayOn(page);
  useKeys(pageCount, setPage, onClickBack);
  const narration = narrationOf(book, page);
  const isEnd = page === pageCount - 1;
  return (
    <main className="BookViewer" aria-label={book.name}>
      <button type="button" className="BackButton" aria-label="Back to the library" onClick={onClickBack}>
        <ExerciseIcon icon="arrowLeft" />
        <ExerciseIcon icon="book" />
      </button>
      {page > 0 && (
        <button
          type="button"
          className="ArrowButton LeftArrowButton"
          aria-label="Page before"
          onClick={() => setPage(page - 1)}
        >
          <ExerciseIcon icon="arrowLeft" />
        </button>
      )}
      <div className="BookViewer-page" ref={place}>
        {hasFailed ? (
          <div className="BookViewer-notice" role="alert">
            <p>This book won’t open just now.</p>
            <button type="button" onClick={() => setFailed(false)}>
              Try again
            </button>
          </div>
        ) : (
          <BookPdf
            pdf={book.pdf}
            {...{ page, size }}
            smallestLetters={SMALLEST_LETTERS}
            loading={<Spinner />}
            onLoad={setPageCount}
            onFailed={() => setFailed(true)}
          />
        )}
      </div>
      {pageCount > 0 && !hasFailed && (
        <button
          ref={wayOn}
          type="button"
          className="ArrowButton RightArrowButton"
          aria-label={isEnd ? 'Close the book' : 'Next page'}
          onClick={isEnd ? onePress(onClickBack) : () => setPage(page + 1)} // a double press stops at the last page
        >
          <ExerciseIcon icon={isEnd ? 'bookClosed' : 'arrowRight'} />
        </button>
      )}
      {narration && !hasFailed && <NarrationButton className="AudioButton" src={narration} />}
    </main>
  );
}
