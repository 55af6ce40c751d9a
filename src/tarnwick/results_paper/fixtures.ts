import type { Results } from './components/respData';
import type { ResultsProps } from './index';

/** As the page sends them after an activity. */
export const resultsProps = (percentCorrect: number, more: Partial<Results> = {}): ResultsProps => ({
  currentStudent: { id: 'student', name: 'Ada' },
  results: { percentCorrect, needsToShowMissionComplete: false, ...more },
});
