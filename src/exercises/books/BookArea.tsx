import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { onePress } from '../../app/presses';
import { BookContext } from './BookContext';
import { BookPdf } from './BookPdf';
import { narrationOf } from './bookQueries';
import { IconButton } from './IconButton';
import { NarrationButton } from './NarrationButton';
import type { PdfPagesProps } from './PdfPages';
import { useWayOn } from './useWayOn';

function useSize() {
  const place = useRef<HTMLDivElement>(null);
  const [size, setSize] = useState({ width: 0, height: 0 });
  useLayoutEffect(() => {
    function measure() {
      const { width = 0, height = 0 } = place.current?.getBoundingClientRect() ?? {};
      setSize({ width: Math.trunc(width), height: Math.trunc(height) });
    }
    measure();
    addEventListener('resize', measure);
    return () => removeEventListener('resize', measure);
  }, []);
  return { place, size };
}

function copyDrawing(from: HTMLCanvasElement, to: HTMLCanvasElement) {
  to.width = from.width;
  to.height = from.height;
  to.getContext('2d')?.drawImage(from, 0, 0);
}

/** A page that is drawn anew in another size is seen meanwhile as it was. */
function useLastSight(place: RefObject<HTMLElement | null>) {
  const { lastSight } = BookContext.use();
  useLayoutEffect(() => {
    const area = place.current;
    return () => {
      const drawn = area?.querySelector<HTMLCanvasElement>('.BookPage:not(.isHidden) canvas');
      if (!drawn?.width) return;
      lastSight.current = document.createElement('canvas');
      copyDrawing(drawn, lastSight.current);
    };
  }, [place, lastSight]);
  return lastSight.current;
}

/** Each place gets a copy of its own: Safari may show a drawing that has moved as a white sheet. */
function Loading({ lastSight }: { lastSight?: HTMLCanvasElement }) {
  if (lastSight)
    return (
      <div className="BookPages-lastSight">
        <canvas
          ref={(place) => {
            if (place) copyDrawing(lastSight, place);
          }}
        />
      </div>
    );
  return (
    <div className="BookPages-notice" role="status">
      <span className="BookSpinner" />
      <span className="ExerciseHiddenText">The book is coming.</span>
    </div>
  );
}

type Props = Pick<PdfPagesProps, 'smallestLetters'> & { onFinish(): void };

/** A page of the exercise's book, with the ways to its neighbours. The last page leads to the questions. */
export function BookArea({ smallestLetters, onFinish }: Props) {
  const { book, hasFailed, onFailed, onTryAgain, page, changePage } = BookContext.use();
  const { place, size } = useSize();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins at its top
  useEffect(() => {
    place.current?.scrollTo(0, 0);
  }, [page]);
  const loading = <Loading lastSight={useLastSight(place)} />;
  const [pageCount, setPageCount] = useState(0);
  const wayOn = useWayOn(page);
  const narration = book && narrationOf(book, page);
  const isEnd = hasFailed || page === pageCount - 1;
  const canScroll = size.width > size.height; // on a phone: elsewhere the place is a square
  return (
    <div className="BookContent">
      <div className="BookContent-page" ref={place}>
        {hasFailed ? (
          <div className="BookPages-notice" role="alert">
            <p>The book won’t open just now. You can go on to the questions.</p>
            <button type="button" className="ExerciseButton" onClick={onTryAgain}>
              Try again
            </button>
          </div>
        ) : book && size.width > 0 ? (
          <BookPdf
            pdf={book.pdf}
            onLoad={setPageCount}
            smallestLetters={canScroll ? smallestLetters : undefined}
            {...{ page, size, loading, onFailed }}
          />
        ) : (
          loading
        )}
      </div>
      <div className="BookContent-controls">
        {page > 0 && !hasFailed ? (
          <IconButton
            className="RoundButton"
            name="Page before"
            icon="arrowLeft"
            onClick={() => changePage(-1)}
          />
        ) : (
          <span />
        )}
        {narration && !hasFailed ? (
          <NarrationButton className="PlayBookAudioButton" src={narration} goesOn />
        ) : (
          <span />
        )}
        {(pageCount > 0 || hasFailed) && (
          <IconButton
            ref={wayOn}
            className="RoundButton"
            name={isEnd ? 'To the questions' : 'Next page'}
            icon={isEnd ? 'bookClosed' : 'arrowRight'}
            onClick={isEnd ? onePress(onFinish) : () => changePage(1)} // a double press stops at the last page
          />
        )}
      </div>
    </div>
  );
}
