/** Questions with a list of answers, one or several of them right. */
import { type MouseEvent, type ReactNode, useId, useState } from 'react';
import { chooseByEnter, onePress } from '../../app/presses';
import type { DataOfKind } from '../document';
import { ExerciseIcon } from '../icons';
import { SINGLE_RESPONSE, useMarker } from '../model';
import { useOption } from '../responses';
import { MarkedQuestionFrame } from './MarkedQuestionFrame';

type QuestionProps = DataOfKind<'MC.ResponseRequired'> & { children: ReactNode };

function MultiChoiceContainer({ children, ...marker }: QuestionProps & { isFuzzy: boolean }) {
  useMarker(marker);
  return (
    <MarkedQuestionFrame questionIndex={marker.questionIndex}>
      <div className="MultiChoiceContainer">{children}</div>
    </MarkedQuestionFrame>
  );
}
/** Holds a question of any kind; capitals don't count in its answers. */
export const ResponseRequired = (props: QuestionProps) => <MultiChoiceContainer {...props} isFuzzy />;
/** The same, where capitals count. */
export const ExactResponseRequired = (props: QuestionProps) => (
  <MultiChoiceContainer {...props} isFuzzy={false} />
);

type OptionProps = DataOfKind<'MC.SingleResponse'> & { children: ReactNode };

/** Only the ring or the box chooses. It pulses for whoever presses the words beside it. */
function Option({ type, ...props }: OptionProps & { type: 'radio' | 'checkbox' }) {
  const group = type === 'radio' ? SINGLE_RESPONSE : undefined;
  const { isSelected, isMarked, choose, className } = useOption(props, group);
  const textId = useId();
  const [isPulsing, setPulsing] = useState(false);
  const showRing = ({ target }: MouseEvent) => setPulsing(!isMarked && !(target instanceof HTMLInputElement));
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard goes to the ring itself
    // biome-ignore lint/a11y/useKeyWithClickEvents: the same
    <div className={`MultiChoiceOption ${className}`} onClick={showRing}>
      <input
        type={type}
        className={isPulsing ? 'isPulsing' : ''}
        onAnimationEnd={() => setPulsing(false)}
        name={`question ${props.questionIndex}`}
        aria-labelledby={textId}
        checked={isSelected}
        disabled={isMarked}
        onClick={onePress(choose)}
        onKeyDown={chooseByEnter}
        onChange={() => {}} // a click on the chosen answer takes it back, and is no change
      />
      <span id={textId}>{props.children}</span>
      <span className="MarkCorrect" role="img" aria-label="Right answer">
        ✓
      </span>
      <span className="MarkWrong" role="img" aria-label="Wrong answer">
        ✗
      </span>
      <span className="MarkShown" role="img" aria-label="The right answer">
        <ExerciseIcon icon="bulb" />
      </span>
    </div>
  );
}
export const SingleResponse = (props: OptionProps) => <Option type="radio" {...props} />;
export const MultipleResponse = (props: OptionProps) => <Option type="checkbox" {...props} />;
