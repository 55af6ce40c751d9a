import { chooseOption, isChosen, isRight, markOfOption, useQuestion } from '../model';

const classes = {
  Correct: { chosen: 'selected correct', left: 'correct' },
  Incorrect: { chosen: 'selected wrong', left: 'unselected wrong' },
  Unmarked: { chosen: 'selected', left: 'unselected' },
};

type Option = { questionIndex: number; responseOptionId: string };

/** One of several answers: whether it is chosen, and the classes that tell its mark. */
export function useOption({ questionIndex, responseOptionId: id }: Option, group?: string) {
  const { step, isMarked, shownAnswer, respond } = useQuestion(questionIndex);
  const choose = () => respond(chooseOption(id, group));
  if (shownAnswer) {
    const isSelected = isRight(step, shownAnswer, id);
    return { isSelected, isMarked, choose, className: isSelected ? 'selected shown' : 'unselected' };
  }
  const isSelected = isChosen(step, id);
  const className = classes[markOfOption(step, id)][isSelected ? 'chosen' : 'left'];
  return { isSelected, isMarked, choose, className };
}
