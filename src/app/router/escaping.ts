/** An address that somebody mistyped may hold a "%" that begins no character. */
export function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** A page's own state, such as its search, as the query of its address. */
export function dictToQueryString(dictionary: Readonly<Record<string, string>>) {
  const pairs = Object.entries(dictionary).map((pair) => pair.map(encodeURIComponent).join('='));
  return pairs.length === 0 ? '' : `?${pairs.join('&')}`;
}
