import { ExerciseIcon } from '../icons';
import type { MarkType } from '../model';

/** How an answer looks: by its mark, or as the right answer that the student asked for. */
export type Outcome = MarkType | 'Shown';

const badges = {
  Correct: { icon: 'tick', word: 'Right.' },
  Incorrect: { icon: 'cross', word: 'Wrong.' },
  Shown: { icon: 'bulb', word: 'The right answer.' },
} as const;

/** Says the mark of one answer without its colour. */
export function MarkBadge({ outcome }: { outcome: Outcome }) {
  if (outcome === 'Unmarked') return null;
  const { icon, word } = badges[outcome];
  return (
    <span className={`MarkBadge ${outcome}`}>
      <ExerciseIcon icon={icon} />
      <span className="ExerciseHiddenText">{word}</span>
    </span>
  );
}
