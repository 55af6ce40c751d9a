import type { ReactNode } from 'react';
import { ActivityContext } from '../one_by_one';
import { BookArea } from './BookArea';
import { BookContext } from './BookContext';
import { IconButton } from './IconButton';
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
        <IconButton
          className="BookButton OpenBookButton"
          name="Open the book"
          icon="book"
          onClick={() => onSetQuestionTab(BOOK)}
        />
      )}
      <div className={`QuestionContent ${isBookOpen ? 'isAboveBook' : ''}`}>{children}</div>
      {isBookOpen && (
        <div className="K2BookQuestions-book">
          <IconButton
            className="RoundButton FullScreenButton"
            name="Large book"
            icon="expand"
            onClick={toggleFullscreen}
          />
          <BookArea onFinish={closeBook} />
          <IconButton
            className="BookButton CloseBookButton"
            name="Close the book"
            icon="arrowLeft"
            onClick={closeBook}
          />
        </div>
      )}
    </section>
  );
}

export const StemHeading = ({ children }: { children: ReactNode }) => (
  <div className="StemHeading">{children}</div>
);
