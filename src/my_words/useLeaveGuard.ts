import { useEffect, useState } from 'react';
import { useRouter } from '../app/router';

/** While there is something to lose, leaving the page asks first: by a link, Back, a button or closing the window. */
export function useLeaveGuard(hasUnsavedEdits: boolean) {
  const router = useRouter();
  const [leave, setLeave] = useState<() => void>();

  useEffect(() => {
    if (!hasUnsavedEdits) return;
    const takeBack = router.setGuard((go) => setLeave(() => go));
    const warn = (event: BeforeUnloadEvent) => event.preventDefault();
    window.addEventListener('beforeunload', warn);
    return () => {
      takeBack();
      setLeave(undefined); // saved in the meantime: nothing is left to ask
      window.removeEventListener('beforeunload', warn);
    };
  }, [hasUnsavedEdits, router]);

  return { isAsking: leave !== undefined, stay: () => setLeave(undefined), leave: () => leave?.() };
}
