// Installs what is missing, draws missing art, builds the client and serves everything.
import './install.mjs';

await import('./art.mjs');
const { build } = await import('vite');
const { compressFolder } = await import('./compress.mjs');
const { buildForNode } = await import('./buildForNode.mjs');
const [service] = await Promise.all([
  buildForNode('service/command.ts', 'service'),
  build({ logLevel: 'error' }).then(() => compressFolder('build/client')),
  compressFolder('build/art'),
]);
const { runService } = await import(service);
await runService();
