/** Every setting of the product. Each can be given at build time as VITE_<NAME>; the defaults fit the local service. */
const env = (import.meta.env ?? {}) as Record<string, string | undefined>;
const setting = (name: string, fallback: string) => env[`VITE_${name}`] ?? fallback;

/** The asset server's folder; ends with "assets/". */
export const ASSETS_URL = setting('ASSETS_URL', '/assets/');
