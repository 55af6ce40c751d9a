import type { ReactNode } from 'react';
import { ExerciseIcon } from '../icons';
import { ActivityContext } from '../one_by_one';
import { BookArea } from './BookArea';
import { BookContext } from './BookContext';
import { Leave } from './Leave';

const QUESTIONS = 0;
const BOOK = 1;

/** The question. An open book takes most of its place, and leaves its words in sight. */
export function K2BookQuestions({ children }: { children: ReactNode }) {
  const { stimuliPresent, toggleFullscreen } = BookContext.use();
  const { questionTab, onSetQuestionTab } = ActivityContext.use();
  const closeBook = () => onSetQuestionTab(QUESTIONS);
  const isBookOpen = stimuliPresent && questionTab !== QUESTIONS;
  return (
    <section className="K2BookQuestions" aria-label="Question">
      <Leave />
      {stimuliPresent && !isBookOpen && (
        <button
          type="button"
          className="BookButton OpenBookButton"
          aria-label="Open the book"
          onClick={() => onSetQuestionTab(BOOK)}
        >
          <ExerciseIcon icon="book" />
        </button>
      )}
      <div className={`QuestionContent ${isBookOpen ? 'isAboveBook' : ''}`}>{children}</div>
      {isBookOpen && (
        <div className="K2BookQuestions-book">
          <button
            type="button"
            className="RoundButton FullScreenButton"
            aria-label="Large book"
            onClick={toggleFullscreen}
          >
            <ExerciseIcon icon="expand" />
          </button>
          <BookArea onFinish={closeBook} />
          <button
            type="button"
            className="BookButton CloseBookButton"
            aria-label="Close the book"
            onClick={closeBook}
          >
            <ExerciseIcon icon="arrowLeft" />
          </button>
        </div>
      )}
    </section>
  );
}

export const StemHeading = ({ children }: { children: ReactNode }) => (
  <div className="StemHeading">{children}</div>
);
