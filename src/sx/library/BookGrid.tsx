import { useState } from 'react';
import type { Book } from '../../exercises/books';

type Props = {
  books: Book[];
  /** The one that was just closed gets the focus back. */
  closedBookId?: string;
  onGivenFocus(): void;
  onOpenBook(id: string): void;
};

/** The covers of a level, two on a shelf. */
export const BookGrid = ({ books, closedBookId, onGivenFocus, onOpenBook }: Props) => {
  const giveFocus = (button: HTMLButtonElement | null) => {
    if (!button) return;
    button.focus();
    onGivenFocus();
  };
  return (
    <ul className="BookGrid">
      {books.map((book) => (
        <li key={book.id} className="BookThumb">
          <button
            ref={book.id === closedBookId ? giveFocus : undefined}
            type="button"
            onClick={() => onOpenBook(book.id)}
          >
            <Cover book={book} />
            {book.qvLevel && <span className="BookLevel">{book.qvLevel}</span>}
          </button>
        </li>
      ))}
    </ul>
  );
};

function Cover({ book: { name, thumbnail } }: { book: Book }) {
  const [isMissing, setMissing] = useState(false);
  return isMissing ? (
    <span className="BookThumbnail">{name}</span>
  ) : (
    <img className="BookThumbnail" src={thumbnail} alt={name} onError={() => setMissing(true)} />
  );
}
