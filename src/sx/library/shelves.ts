import type { Book } from '../../exercises/books';

type Group = { name: string };

const byCode = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

/** The levels in the order in which the address counts them. */
export const levelNames = (groups: Group[]) => groups.map(({ name }) => name).sort(byCode);

/** "A   2" stands before "A  10", and a book without a level at the end. */
const placeOf = ({ qvLevel, qvSublevel }: Book) => (qvLevel ?? 'z') + String(qvSublevel ?? 0).padStart(4);

/** The books of a level as they stand on its shelves. */
export const booksOfLevel = (books: Book[], level?: string) =>
  books.filter(({ group }) => group.name === level).sort((a, b) => byCode(placeOf(a), placeOf(b)));
