const TOKEN_KEYS = ['id_token', 'access_token', 'token_type', 'expires_in', 'session_state', 'scope'];

/** Pages live in the hash, so "/auth/callback?state=1" becomes "/#/auth/callback?state=1". */
export function toHashRoute({ pathname, search, hash }: Pick<Location, 'pathname' | 'search' | 'hash'>) {
  if (pathname === '/') return `/${search}${hash}`;
  return hash.startsWith('#/') ? `/${hash}` : `/#${pathname.replace(/\/+$/, '')}${search}`;
}

/**
 * The app's shell may open the client with a user's tokens in the address. They are taken out of it for good:
 * a second visit must not find them, nor the browser's history.
 */
export function takeTokens({ pathname, search, hash }: Pick<Location, 'pathname' | 'search' | 'hash'>) {
  const query = new URLSearchParams(search);
  const isSignInAnswer = pathname.startsWith('/auth/'); // read by its own page, with the state of our question
  if (isSignInAnswer || !query.get('id_token')) return { tokens: null, rest: { pathname, search, hash } };
  const tokens = new URLSearchParams(query);
  for (const key of TOKEN_KEYS) query.delete(key);
  const left = query.toString();
  return { tokens, rest: { pathname, search: left && `?${left}`, hash } };
}
