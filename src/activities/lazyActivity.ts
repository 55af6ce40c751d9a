import { useEffect } from 'react';
import { fetchAhead, lazyComponent } from '../app/lazyComponent';
import { fetchEngine, fetchTarnwickView } from '../tarnwick/loadTarnwickView';
import { ResultsCode } from './common/ResultsCode';

/** Plays one activity of a student's missions. */
export const ActivityPage = lazyComponent(() => import('./page/ActivityPage'));

/** Fetches what every activity needs. */
export function fetchActivityCode() {
  fetchEngine();
  fetchAhead(ActivityPage, ResultsCode);
}

/** Fetches the code of activities while the student still chooses one. */
export function useEarlyActivities(kinds: readonly string[]) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is made anew, what it holds is the same
  useEffect(() => {
    if (kinds.length > 0) fetchAhead(ActivityPage, ResultsCode);
    for (const kind of kinds) fetchTarnwickView(kind.toLowerCase());
  }, [kinds.join()]);
}
