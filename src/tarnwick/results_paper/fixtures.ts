import type { ResultsProps } from './index';
import type { Results } from './respData';

/** As the page sends them after an activity. */
export const resultsProps = (percentCorrect: number, more: Partial<Results> = {}): ResultsProps => ({
  currentStudent: { id: 'student', name: 'Ada' },
  results: { percentCorrect, needsToShowMissionComplete: false, ...more },
});
