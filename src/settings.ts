/** Every setting of the product. Each can be given at build time as VITE_<NAME>; the defaults fit the local service. */
const env = (import.meta.env ?? {}) as Record<string, string | undefined>;
const setting = (name: string, fallback: string) => env[`VITE_${name}`] ?? fallback;

/** The asset server's folder; ends with "assets/". */
export const ASSETS_URL = setting('ASSETS_URL', '/assets/');

/** What the engine prints outside production: error, warn, info, verbose, debug or silly. */
export const TARNWICK_LOG_LEVEL = setting('TARNWICK_LOG_LEVEL', '');
/** Whether its lines name the place in the code that wrote them. */
export const SHOW_TARNWICK_LOG_LINES = setting('SHOW_TARNWICK_LOG_LINES', '') === 'true';
