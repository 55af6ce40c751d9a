import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ErrorKind, errorReporting, stringify } from '../../app/errors';
import { useAnswer } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import type { DataOfKind } from '../document';
import { useExerciseStore } from '../model';
import { BookArea } from './BookArea';
import { BookContext } from './BookContext';
import { type Book, findBookQuery } from './bookQueries';
import { IconButton } from './IconButton';
import { Leave } from './Leave';

const SMALLEST_LETTERS = 12; // pixels: on a phone, long texts scroll

type Props = Pick<DataOfKind<'PieceOfCakeLayoutContainer'>, 'stimulusId' | 'stimulusType'> & {
  children: ReactNode;
};

/** The questions, the children; first comes their book, if they have one. */
export const Stimulus = ({ stimulusId, stimulusType, children }: Props) =>
  stimulusId !== undefined && stimulusType === 'Book' ? (
    <BookFirst bookId={stimulusId}>{children}</BookFirst>
  ) : (
    children
  );

/** Once the book has been read to its end, its reader goes to and fro between book and questions. */
function BookFirst({ bookId, children }: { bookId: string; children: ReactNode }) {
  const { state } = useExerciseStore();
  const [book, setBook] = useState<Book>();
  const [hasFailed, setFailed] = useState(false);
  const [tries, setTries] = useState(0);
  const [page, setPage] = useState(0);
  const [isFullscreen, setFullscreen] = useState(true);
  // Who has answered already has read it.
  const [hasRead, setHasRead] = useState(state.questionStates.length > 0);
  const lastSight = useRef<HTMLCanvasElement>(undefined);
  const toggleFullscreen = () => setFullscreen(!isFullscreen);

  const value = {
    stimuliPresent: true,
    ...{ book, hasFailed, page, toggleFullscreen, lastSight },
    onFailed: () => setFailed(true),
    onTryAgain() {
      setFailed(false);
      setTries(tries + 1);
    },
    changePage: (delta: number) => setPage(page + delta),
  };
  function finish() {
    setHasRead(true);
    setFullscreen(false);
  }
  return (
    <BookContext.Provider value={value}>
      {!book && <BookLookup key={tries} {...{ bookId, setBook }} onFailed={value.onFailed} />}
      {isFullscreen ? (
        <main className="FullPageBook">
          <Leave />
          <BookArea smallestLetters={SMALLEST_LETTERS} onFinish={finish} />
          {hasRead && (
            <IconButton
              className="RoundButton FullPageBook-minimize"
              name="To the questions"
              icon="shrink"
              onClick={toggleFullscreen}
            />
          )}
        </main>
      ) : (
        children
      )}
    </BookContext.Provider>
  );
}

type LookupProps = { bookId: string; setBook(book: Book): void; onFailed(): void };

function BookLookup({ bookId, setBook, onFailed }: LookupProps) {
  const { locale } = LocaleContext.use();
  const { data, error } = useAnswer(findBookQuery, { locale, id: bookId });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one answer, told once
  useEffect(() => {
    if (data) return setBook(data.findBookContent);
    if (!error) return;
    errorReporting.send(stringify(ErrorKind.BookError)); // the questions can be answered without it
    onFailed();
  }, [data, error]);
  return null;
}
