import { fileURLToPath } from 'node:url';
import { mergeConfig } from 'vite';
import product from '../../vite.config.ts';

/** The product's own entry and core, with the small pages of this folder in place of the real ones. */
export default mergeConfig(product, {
  resolve: { alias: { './app/routes': fileURLToPath(new URL('routes.tsx', import.meta.url)) } },
});
