import { ignoreHeldKey, onePress } from '../../app/presses';
import { useMediaQuery } from '../../core_styles/breakpoints';
import { ExerciseIcon } from '../icons';
import { isAnswered, type Step, useSubmit } from '../model';
import { DrawerContext } from '../reading';

type Props = {
  questionIndex: number;
  questionCount: number;
  step: Step;
  onChangeQuestion(questionIndex: number): void;
  /** Marks the question; in an assessment that waits for the end. */
  onSubmit?: () => void;
  /** Only where there is a right answer to look at. */
  onToggleAnswer?: () => void;
  isAnswerVisible: boolean;
};

const words = { NotMarked: '', Correct: 'Correct', Incorrect: 'Incorrect' };

/** The bar at the bottom: the same step stands at the same place on every question. */
export function ExerciseNavigation(props: Props) {
  const { questionIndex, questionCount, step, onChangeQuestion, onSubmit, onToggleAnswer } = props;
  const { isOpen, tab, onSetOpen } = DrawerContext.use();
  const isCovered = useMediaQuery('(max-width: 640px)') && isOpen && Boolean(tab);
  const { submit, next } = useSubmit(() => onSubmit?.());
  const markWord = !step.mark ? 'NotMarked' : step.mark.questionCorrect ? 'Correct' : 'Incorrect';
  /** On a phone held upright the reading lies over the question: it gives way before another one comes. */
  const goTo = (index: number) => onePress(() => (isCovered ? onSetOpen(false) : onChangeQuestion(index)));

  return (
    <nav className={`ExerciseLayoutContainer-navigation ${markWord}`} aria-label="Questions">
      <button
        type="button"
        className="ExerciseButton ExerciseLayoutContainer-back"
        disabled={questionIndex === 0}
        onClick={goTo(questionIndex - 1)}
      >
        <ExerciseIcon icon="chevronLeft" />
        Back
      </button>
      <div id="ExerciseLayoutContainerShowAnswerButton">
        <span role="status" className="ExerciseHiddenText">
          {words[markWord]}
        </span>
        {onSubmit && !step.mark && (
          <button
            type="button"
            className="ExerciseButton ExerciseButton--main"
            disabled={!isAnswered(step)}
            onClick={submit}
          >
            Submit
          </button>
        )}
        {onToggleAnswer && ( // it stands where "Submit" was
          <button type="button" className="ExerciseButton" onClick={onToggleAnswer} onKeyDown={ignoreHeldKey}>
            {props.isAnswerVisible ? 'Show My Answer' : 'Show Correct Answer'}
          </button>
        )}
      </div>
      <button
        {...next}
        type="button"
        className="ExerciseButton ExerciseLayoutContainer-next"
        disabled={questionIndex === questionCount}
        onClick={goTo(questionIndex + 1)}
      >
        Next
        <ExerciseIcon icon="chevronRight" />
      </button>
    </nav>
  );
}
