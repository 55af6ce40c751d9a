import react from '@vitejs/plugin-react';
import { defaultClientConditions, defineConfig, type Plugin } from 'vite';
import { KEPT_ASSETS } from './build/art/address.ts';

/** The page itself is asked for each time: its own links may lead to what browsers keep. */
const keptAssets: Plugin = {
  name: 'kept-assets',
  transformIndexHtml: { order: 'post', handler: (page) => page.replaceAll('"/assets/', `"${KEPT_ASSETS}`) },
};

export default defineConfig({
  plugins: [react(), keptAssets],
  resolve: {
    conditions: ['es2015', ...defaultClientConditions], // else rxjs comes written for browsers of 2012
    // Tablets of 2022 read books, too: its other build is for the browsers of the day.
    alias: [{ find: /^pdfjs-dist$/, replacement: 'pdfjs-dist/legacy/build/pdf.mjs' }],
  },
  build: {
    outDir: 'build/client',
    assetsDir: 'static',
    emptyOutDir: true,
    // Without the names of their modules: ad blockers refuse scripts that speak of events or tracking.
    // In hexadecimal, since a hash of all letters may begin with "ad_", which they refuse as well;
    // twelve digits, since browsers keep scripts for good: none may ever have the name of another release's.
    rolldownOptions: { output: { chunkFileNames: 'static/[hash:12].js', hashCharacters: 'hex' } },
    license: { fileName: 'licences.txt' }, // the packages in it ask for that
  },
});
