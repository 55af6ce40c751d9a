// Installs what is missing, draws missing art, builds the client and serves everything.
import './install.mjs';

await import('./art.mjs');
const { build } = await import('vite');
await build({ logLevel: 'error' });
const { buildForNode } = await import('./buildForNode.mjs');
const { runService } = await import(await buildForNode('service/command.ts', 'service'));
await runService();
