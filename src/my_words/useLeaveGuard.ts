import { useEffect, useRef, useState } from 'react';
import { useRouter } from '../app/router';
import { hasUnsavedEdits } from './editor';
import type { WordListEditor } from './useWordListEditor';

/**
 * While there is something to lose, leaving the page asks first: by a link, Back, a button, signing out or closing the
 * window.
 */
export function useLeaveGuard({ page, giveUp }: Pick<WordListEditor, 'page' | 'giveUp'>) {
  const router = useRouter();
  const [leave, setLeave] = useState<() => void>();
  const isLeaving = useRef(false);
  const isGuarded = hasUnsavedEdits(page);

  useEffect(() => {
    if (!isGuarded) return;
    const takeBack = router.setGuard((go) => setLeave(() => go));
    // The way out may lead to another site: it has been asked about.
    const warn = (event: BeforeUnloadEvent) => !isLeaving.current && event.preventDefault();
    window.addEventListener('beforeunload', warn);
    return () => {
      takeBack();
      setLeave(undefined); // saved in the meantime: nothing is left to ask
      window.removeEventListener('beforeunload', warn);
    };
  }, [isGuarded, router]);

  return {
    isAsking: leave !== undefined,
    stay: () => setLeave(undefined),
    leave() {
      isLeaving.current = true;
      giveUp();
      leave?.();
    },
  };
}
