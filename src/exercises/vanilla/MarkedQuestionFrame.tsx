import { type ReactNode, useEffect, useRef } from 'react';
import { ExerciseIcon } from '../icons';
import { QuestionsContext } from '../model';
import { DrawerContext } from '../reading';
import { SceneFigures, sceneOf } from './scenes';

const looks = {
  unmarked: { badge: undefined, word: '' },
  correct: { badge: 'tick', word: 'Correct' },
  wrong: { badge: 'cross', word: 'Incorrect' },
} as const;

/** Holds one question. Its edge, its scroll bar and its badge tell the mark together. */
export function MarkedQuestionFrame({
  questionIndex,
  children,
}: {
  questionIndex: number;
  children: ReactNode;
}) {
  const { getStep, isQuestionVisible } = QuestionsContext.use();
  const { isOpen } = DrawerContext.use();
  const isVisible = isQuestionVisible(questionIndex);
  const { mark } = getStep(questionIndex);
  const state = !mark ? 'unmarked' : mark.questionCorrect ? 'correct' : 'wrong';
  const { badge, word } = looks[state];
  const frame = useFocusOnChange(isVisible);
  return (
    <section
      ref={frame}
      className={`question ExerciseScene ${state} ${isOpen ? 'openDrawer' : 'closeDrawer'}`}
      style={sceneOf(questionIndex)}
      hidden={!isVisible}
      tabIndex={-1}
      aria-label={`Question ${questionIndex + 1}`}
    >
      {badge && (
        <div className="question-badge" role="img" aria-label={word}>
          <ExerciseIcon icon={badge} />
        </div>
      )}
      <div className="question-content">{children}</div>
      <SceneFigures questionIndex={questionIndex} />
    </section>
  );
}

/** The keyboard goes on from the question that has come into view. */
function useFocusOnChange(isVisible: boolean) {
  const frame = useRef<HTMLElement>(null);
  const wasVisible = useRef(isVisible);
  useEffect(() => {
    if (isVisible && !wasVisible.current) frame.current?.focus();
    wasVisible.current = isVisible;
  }, [isVisible]);
  return frame;
}
