/** Picture books as the service tells them: for exercises one by its id, for the library all of a language. */
import { type DataOf, g } from '../../app/graphql';

const group = g.object('ContentBookGroup', { id: g.string, name: g.string });

export const contentBook = g.object('ContentBook', {
  id: g.string,
  name: g.string,
  thumbnail: g.string,
  lexileLevel: g.int,
  pdf: g.string,
  group,
  /** Counted from 0. */
  pages: g.list(g.object('ContentBookPage', { pageIndex: g.int, audioSrc: g.maybe(g.string) })),
  qvLevel: g.maybe(g.string),
  qvSublevel: g.maybe(g.int),
  width: g.maybe(g.int),
  height: g.maybe(g.int),
});

export const findBookQuery = g.query(
  'BookQuery',
  { locale: 'Locale!', id: 'ID!' },
  { findBookContent: g.field('id: $id, locale: $locale', contentBook) },
);

export const booksQuery = g.query(
  'GetBooks',
  { locale: 'Locale!', visible: 'Boolean!' },
  {
    getBookGroups: g.field('locale: $locale, visible: $visible', g.list(group)),
    getBooks: g.field('locale: $locale', g.list(contentBook)),
  },
);

export type Book = DataOf<typeof findBookQuery>['findBookContent'];

export const narrationOf = ({ pages }: Book, page: number) =>
  pages.find(({ pageIndex }) => pageIndex === page)?.audioSrc || undefined;
