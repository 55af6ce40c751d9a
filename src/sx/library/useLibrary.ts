import { ErrorKind } from '../../app/errors';
import { useAnswer } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { type Book, booksQuery } from '../../exercises/books';
import { booksOfLevel, levelNames } from './shelves';

export type BookState =
  | { status: 'loading' }
  | { status: 'openBook'; book: Book }
  | { status: 'bookList'; books: Book[]; levels: string[]; selected: number };

/** An address may name a book or a level that is no longer there: then the list shows, or its first level. */
export function useLibrary(groupIndex: number, bookId?: string): BookState {
  const { locale } = LocaleContext.use();
  const variables = { locale, visible: true };
  const { data: library } = useAnswer(booksQuery, variables, { errorKind: ErrorKind.LibraryError });
  if (!library) return { status: 'loading' };
  const book = bookId === undefined ? undefined : library.getBooks.find(({ id }) => id === bookId);
  if (book) return { status: 'openBook', book };
  const levels = levelNames(library.getBookGroups);
  const selected = groupIndex in levels ? groupIndex : 0;
  return { status: 'bookList', books: booksOfLevel(library.getBooks, levels[selected]), levels, selected };
}
