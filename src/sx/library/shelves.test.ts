import { expect, test } from 'vitest';
import type { Book } from '../../exercises/books';
import { booksOfLevel, levelNames } from './shelves';

const book = (name: string, level: string, qvLevel: string | null, qvSublevel: number | null) =>
  ({ name, group: { id: level, name: level }, qvLevel, qvSublevel }) as Book;

test('books stand by level and number, and those without a level at the end', () => {
  const books = [
    book('none', 'A', null, null),
    book('tenth', 'A', 'A', 10),
    book('elsewhere', 'B', 'A', 1),
    book('second', 'A', 'A', 2),
  ];
  expect(booksOfLevel(books, 'A').map(({ name }) => name)).toEqual(['second', 'tenth', 'none']);
  expect(booksOfLevel(books, undefined)).toEqual([]);
  expect(levelNames(['B', 'a', 'A'].map((name) => ({ name })))).toEqual(['A', 'B', 'a']);
});
