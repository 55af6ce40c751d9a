import type { ReactNode } from 'react';
import { lazyComponent } from '../../app/lazyComponent';

/**
 * Begins to play once the results can be shown, whatever the line does meanwhile. Where a browser asks for a script only
 * once, code that comes later may need a new page: that one would begin anew in place of the results.
 */
export const ResultsCode = lazyComponent(async () => {
  await import('../../tarnwick/results_paper');
  return { default: ({ children }: { children: ReactNode }) => children };
});
