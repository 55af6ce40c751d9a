// Installs what is missing, draws missing art, builds the client and serves everything.
import './install.mjs';

await import('./art.mjs');
const { build } = await import('vite');
await build({ logLevel: 'error' });
const { compressFolder } = await import('./compress.mjs');
await Promise.all(['build/client', 'build/art'].map(compressFolder));
const { buildForNode } = await import('./buildForNode.mjs');
const { runService } = await import(await buildForNode('service/command.ts', 'service'));
await runService();
