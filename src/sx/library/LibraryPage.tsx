import type { PageProps } from '../../app/student/pageProps';
import { Spinner } from '../../core_styles/Spinner';
import { BookGrid } from './BookGrid';
import { BookViewer } from './BookViewer';
import { LevelDropdown } from './LevelDropdown';
import { libraryStyle } from './style';
import { useLibrary } from './useLibrary';

/** The books of one level, or the one that is open. */
export default function LibraryPage(props: PageProps['Library']) {
  libraryStyle.useGlobal();
  const state = useLibrary(props.groupIndex, props.bookId);
  if (state.status === 'loading')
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
        onClickBack={() => props.onChangeGroupIndex(props.groupIndex)}
      />
    );
  return (
    <>
      <LevelDropdown
        key={state.selected}
        levels={state.levels}
        selected={state.selected}
        onSelect={props.onChangeGroupIndex}
      />
      <main className="Library">
        <h1 className="Library-hiddenText">Library</h1>
        <BookGrid books={state.books} onOpenBook={props.onChangeBookId} />
      </main>
    </>
  );
}
