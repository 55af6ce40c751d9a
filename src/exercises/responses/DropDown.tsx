import { useState } from 'react';
import type { DataOfKind } from '../document';
import { ExerciseIcon } from '../icons';
import { chooseOption, isChosen, isRight, markOfChoice, useQuestion } from '../model';
import { MarkBadge } from './MarkBadge';
import { PopupSelect } from './PopupSelect';
import { shuffle } from './shuffle';

type Props = DataOfKind<'DropDownOptionContainer'>;

/** A word of a sentence, to be chosen from a list. */
export function DropDownOptionContainer({
  questionIndex,
  group,
  opts,
  canClear = false,
}: Props & { canClear?: boolean }) {
  const { step, isMarked, shownAnswer, respond } = useQuestion(questionIndex);
  const [options] = useState(() =>
    shuffle(opts).map(({ responseOptionId, value }) => ({ id: responseOptionId, label: value })),
  );
  const chosen = shownAnswer
    ? options.find(({ id }) => isRight(step, shownAnswer, id))
    : options.find(({ id }) => isChosen(step, id));
  const outcome = shownAnswer
    ? 'Shown'
    : markOfChoice(
        step,
        options.map(({ id }) => id),
      );

  if (isMarked)
    return (
      <span className={`DropDown ${outcome}`}>
        {chosen?.label ?? '\u00a0'}
        <MarkBadge outcome={outcome} />
      </span>
    );
  return (
    <PopupSelect
      name="Missing word"
      className="DropDown"
      options={options}
      selectedId={chosen?.id}
      onChange={(id) => (canClear || id !== chosen?.id) && respond(chooseOption(id, group))}
    >
      {chosen?.label ?? <ExerciseIcon icon="down" />}
    </PopupSelect>
  );
}

/** The same; a word that is chosen again is taken back. */
export const DropDownToClear = (props: Props) => <DropDownOptionContainer {...props} canClear />;
