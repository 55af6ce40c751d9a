/** What a developer sets for this browser alone: the locale, and feature flags by name. */
const KEY = 'quorvel.settings';

type Settings = Record<string, string | boolean>;

/** A browser that refuses storage, or holds something else there, has no settings. */
export function getSettings(): Settings {
  try {
    const held: unknown = JSON.parse(localStorage.getItem(KEY) ?? '{}');
    return typeof held === 'object' && held !== null ? (held as Settings) : {};
  } catch {
    return {};
  }
}

export function saveSetting(name: string, value: string | boolean) {
  try {
    localStorage.setItem(KEY, JSON.stringify({ ...getSettings(), [name]: value }));
  } catch {
    // without storage the choice lasts as long as the page
  }
}

/** The settings that switch something on or off. */
export const getFlagOverrides = () =>
  Object.fromEntries(
    Object.entries(getSettings()).filter(
      (entry): entry is [string, boolean] => typeof entry[1] === 'boolean',
    ),
  );
