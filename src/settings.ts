/** Every setting of the product. Each can be given at build time as VITE_<NAME>; the defaults fit the local service. */
const env = (import.meta.env ?? {}) as Record<string, string | undefined>;
const setting = (name: string, fallback: string) => env[`VITE_${name}`] ?? fallback;

/** The asset server's folder; ends with "assets/". */
export const ASSETS_URL = setting('ASSETS_URL', '/assets/');

/** What the engine prints outside production: error, warn, info, verbose, debug or silly. */
export const TARNWICK_LOG_LEVEL = setting('TARNWICK_LOG_LEVEL', '');
/** Whether its lines name the place in the code that wrote them. */
export const SHOW_TARNWICK_LOG_LINES = setting('SHOW_TARNWICK_LOG_LINES', '') === 'true';

/** Schoolmates whose avatars keep the student company on the mission map. */
export const COMPANION_USER_IDS = setting(
  'COMPANION_USER_IDS',
  'a0cc4c6e-d5d1-4d19-84c5-702e0bf7b1b2,b48f7bb5-9d08-4dbf-834c-388cbee4805a,43f62c24-a122-4e7c-b8ed-e0e9d6d970c7',
).split(',');
