import { type ReactNode, useEffect, useRef } from 'react';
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
  const { currentQuestionIndex, questionTab, onSetQuestionTab } = ActivityContext.use();
  const question = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the button that led to a question has gone; the keyboard goes on from there
  useEffect(() => {
    if (document.activeElement === document.body) question.current?.focus();
  }, [currentQuestionIndex]);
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
      <div ref={question} className={`QuestionContent ${isBookOpen ? 'isAboveBook' : ''}`} tabIndex={-1}>
        {children}
      </div>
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
