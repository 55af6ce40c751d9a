/** What a question is made of in the layouts that show one after the other. */
import { type MouseEvent, type ReactNode, useEffect } from 'react';
import { chooseByEnter, isRestOfDoubleClick } from '../../app/presses';
import type { DataOfKind } from '../document';
import { QuestionsContext, useMarker } from '../model';
import { useOption } from '../responses';
import { AudioQueryComponent } from '../sound';
import { ActivityContext } from './ActivityContext';

type Inside = { children: ReactNode };

/** Stands in the page all the time, and shows with its question. */
export function QuestionVisible({ questionIndex, children }: DataOfKind<'SkilfulQuestionVisible'> & Inside) {
  const isVisible = QuestionsContext.use().isQuestionVisible(questionIndex);
  return (
    <div className={isVisible ? 'Show' : 'Hide'} hidden={!isVisible}>
      {children}
    </div>
  );
}

type QuestionProps = DataOfKind<'SkilfulMultiChoiceContainer'> & Inside;

/** Tells how its question is marked, and whether the student may look at the right answer. */
export function MarkCallbackContainer(props: QuestionProps) {
  const { questionIndex, correctAnswer, fuzzyMark = false, showCorrectAnswerBehaviour, children } = props;
  const { offerAnswer } = QuestionsContext.use();
  useMarker({ questionIndex, correctAnswer, isFuzzy: fuzzyMark });
  useEffect(() => {
    if (showCorrectAnswerBehaviour) offerAnswer(questionIndex);
  }, [offerAnswer, questionIndex, showCorrectAnswerBehaviour]);
  return children;
}
export const MultiChoiceQuestion = (props: QuestionProps) => (
  <MarkCallbackContainer {...props}>
    <QuestionVisible questionIndex={props.questionIndex}>{props.children}</QuestionVisible>
  </MarkCallbackContainer>
);

type OptionProps = DataOfKind<'SkilfulMultiChoiceSingleResponseContainer'> & Inside;

/** An answer that is chosen by a click anywhere on it. With a group, only one of its answers is. */
export function MultiChoiceOption({ group, children, ...option }: OptionProps & { group?: string }) {
  const { isSelected, isMarked, choose, className } = useOption(option, group);
  /** The label is asked: Safari does not count the clicks that it passes on to its answer. */
  function skipRest(click: MouseEvent) {
    if (!(click.target instanceof HTMLInputElement) && isRestOfDoubleClick(click)) click.preventDefault();
  }
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard goes to the answer itself
    <label className={className} onClick={skipRest}>
      <input
        type={group === undefined ? 'checkbox' : 'radio'}
        className="ExerciseHiddenText"
        name={`question ${option.questionIndex}`}
        checked={isSelected}
        disabled={isMarked}
        onClick={choose}
        onKeyDown={chooseByEnter}
        onChange={() => {}} // a click on the chosen answer takes it back, and is no change
      />
      {children}
    </label>
  );
}

/** Lets what stands in it show how the current question came out. */
export function QuestionMarkClass({ children }: Inside) {
  const { currentQuestionStep, isCorrectAnswerVisible } = ActivityContext.use();
  const { mark } = currentQuestionStep;
  const isRight = isCorrectAnswerVisible || mark?.questionCorrect;
  return <div className={isRight ? 'correct' : mark ? 'wrong' : ''}>{children}</div>;
}

/** Reads the question aloud when it comes into view. */
export function AudioQuestionContainer({ questionIndex, audioId }: DataOfKind<'AudioQuestionContainer'>) {
  const { currentQuestionIndex } = ActivityContext.use();
  return questionIndex === currentQuestionIndex && <AudioQueryComponent audioId={audioId} autoPlay />;
}

export function ExitButton({ className, children }: { className?: string } & Inside) {
  const { onExit } = ActivityContext.use();
  return (
    <button type="button" className={className} onClick={onExit}>
      {children}
    </button>
  );
}
