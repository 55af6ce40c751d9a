import { useEffect } from 'react';

const FIXED = ', maximum-scale=1, user-scalable=no';

/** On a stage two fingers play. Elsewhere they enlarge the page, which gets its size back here. */
export function useFixedSize() {
  useEffect(() => {
    const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
    if (!viewport) return;
    viewport.content += FIXED;
    return () => {
      viewport.content = viewport.content.replace(FIXED, '');
    };
  }, []);
}
