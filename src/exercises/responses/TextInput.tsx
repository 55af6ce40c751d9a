import type { KeyboardEvent } from 'react';
import { noTypingAids } from '../../app/typingAids';
import type { DataOfKind } from '../document';
import { findText, findTyped, markOfField, typeText, useQuestion } from '../model';
import { MarkBadge } from './MarkBadge';

const LINE_ENDS = /\s*\n\s*/g;

/** An answer to type: a field that grows with its text inside a sentence, or one with room for several lines. */
export function TextInputContainer({
  questionIndex,
  responseOptionId: id,
  largeField,
  label = '',
}: DataOfKind<'TextInputContainer'>) {
  const { step, isMarked, shownAnswer, respond } = useQuestion(questionIndex);
  const text = shownAnswer ? (findText(shownAnswer, id) ?? '') : findTyped(step.responses, id);
  const outcome = shownAnswer ? 'Shown' : markOfField(step, id);
  const type = (typed: string) => respond(typeText(id, largeField ? typed : typed.replace(LINE_ENDS, ' ')));
  const stayInLine = (event: KeyboardEvent) => event.key === 'Enter' && !largeField && event.preventDefault();
  return (
    // The field is as large as the longer of the two texts: the browser lays them out unseen.
    <label
      className={`TextInput ${largeField ? 'largeField' : ''} ${text ? 'isFilled' : ''} ${outcome}`}
      data-text={`${text} `}
      data-label={label}
    >
      <span className={label ? 'TextInput-label' : 'ExerciseHiddenText'}>{label || 'Missing word'}</span>
      <textarea
        rows={1}
        cols={1}
        value={text}
        readOnly={isMarked}
        {...noTypingAids}
        onChange={({ target }) => type(target.value)}
        onKeyDown={stayInLine}
        onContextMenu={(event) => event.preventDefault()} // it would offer the right spelling
      />
      <MarkBadge outcome={outcome} />
    </label>
  );
}
