import { useSyncExternalStore } from 'react';

const listen = (onChange: () => void) => {
  window.addEventListener('hashchange', onChange);
  return () => window.removeEventListener('hashchange', onChange);
};

/** The part after "#": the kind of page, the name of what it shows, and its settings. */
export function useAddress() {
  const hash = useSyncExternalStore(listen, () => location.hash);
  const [path = '', settings] = hash.slice(2).split('?');
  const [kind = '', ...name] = path.split('/');
  return { kind, name: name.join('/'), settings: new URLSearchParams(settings) };
}

export const addressOf = (kind: string, name: string, settings: Record<string, string> = {}) => {
  const query = new URLSearchParams(settings).toString();
  return `#/${kind}/${name}${query && `?${query}`}`;
};
