import { useEffect } from 'react';
import { KeyValueContext } from '../../app/session';
import { Spinner } from '../../core_styles/Spinner';
import { BookGrid } from './BookGrid';
import { BookViewer } from './BookViewer';
import { LevelDropdown } from './LevelDropdown';
import { libraryStyle } from './style';
import { useLibrary } from './useLibrary';

/** An open book has a frame of its own: this page begins anew when it closes. */
const CLOSED_BOOK = 'closedBook';

/** The books of one level, or the one that is open. */
type Props = {
  bookId?: string;
  groupIndex: number;
  onChangeBookId: (bookId: string) => void;
  onChangeGroupIndex: (groupIndex: number, how?: 'replace') => void;
};

export default function LibraryPage(props: Props) {
  libraryStyle.useGlobal();
  const state = useLibrary(props.groupIndex, props.bookId);
  const leaveWord = KeyValueContext.useSetter();
  const closedBookId = KeyValueContext.useGetter(CLOSED_BOOK);
  const isBookGone = props.bookId !== undefined && state.status === 'bookList';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the shelf has a frame of its own, under its own address
  useEffect(() => {
    if (isBookGone) props.onChangeGroupIndex(state.selected, 'replace');
  }, [isBookGone]);
  if (state.status === 'loading' || isBookGone)
    return (
      <div className="Library-loading">
        <Spinner />
      </div>
    );
  if (state.status === 'openBook')
    return (
      <BookViewer
        key={state.book.id}
        book={state.book}
        onClickBack={() => {
          leaveWord(CLOSED_BOOK, state.book.id);
          props.onChangeGroupIndex(props.groupIndex);
        }}
      />
    );
  return (
    <>
      <LevelDropdown levels={state.levels} selected={state.selected} onSelect={props.onChangeGroupIndex} />
      <main className="Library">
        <h1 className="Library-hiddenText">Library</h1>
        <BookGrid
          books={state.books}
          closedBookId={closedBookId}
          onGivenFocus={() => leaveWord(CLOSED_BOOK, '')}
          onOpenBook={props.onChangeBookId}
        />
      </main>
    </>
  );
}
