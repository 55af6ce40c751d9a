import { roundToTwoDecimals } from '../../common/mathHelpers';

type Score = { numCorrect: number; data: readonly unknown[] };
type Thresholds = { percentToMaster: number; percentToPass: number };

/** How the duel ends for the student; right answers from before a break count, so the whole list is what they are of. */
export function outcomeOf({ numCorrect, data }: Score, { percentToMaster, percentToPass }: Thresholds) {
  const percent = roundToTwoDecimals((numCorrect / data.length) * 100);
  if (percent >= percentToMaster) return 'won';
  return percent >= percentToPass ? 'tied' : 'lost';
}
