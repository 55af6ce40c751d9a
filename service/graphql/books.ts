import type { Addresses } from '../school/content';
import { Refusal } from '../school/refusal';
import { books } from '../seeds/books';
import type { Context } from './context';

const groupOf = (shelf: string) => ({ id: `shelf-${shelf}`, name: shelf });

const bookView = (
  { id, story, shelf, level, sublevel, readingLevel }: (typeof books)[number],
  { asset, spoken }: Addresses,
) => ({
  id,
  name: story.title,
  thumbnail: asset(`books/${id}.png`),
  lexileLevel: readingLevel,
  pdf: asset(`books/${id}.pdf`),
  group: groupOf(shelf),
  pages: story.pages.map((text, pageIndex) => ({ pageIndex, audioSrc: spoken(text) })),
  qvLevel: level,
  qvSublevel: sublevel,
  width: null,
  height: null,
});

export const bookFields = {
  getBookGroups: () => [...new Set(books.map(({ shelf }) => shelf))].map(groupOf),
  getBooks: (_: unknown, { addresses }: Context) => books.map((book) => bookView(book, addresses)),
  findBookContent({ id }: { id: string }, { addresses }: Context) {
    const book = books.find((each) => each.id === id);
    if (!book) throw new Refusal(`There is no book "${id}".`);
    return bookView(book, addresses);
  },
};
