import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';

/** Builds a TypeScript entry for plain Node and answers the address of the built module. */
export async function buildForNode(entry, name, plugins = []) {
  await build({
    configFile: false,
    plugins,
    logLevel: 'error',
    publicDir: false,
    build: {
      ssr: entry,
      outDir: `build/node/${name}`,
      emptyOutDir: true,
      rolldownOptions: { output: { entryFileNames: `${name}.js` } },
    },
  });
  return pathToFileURL(join(process.cwd(), 'build/node', name, `${name}.js`)).href;
}
