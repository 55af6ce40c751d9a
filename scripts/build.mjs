// Draws missing art and builds the client and the service.
await import('./art.mjs');
const { build } = await import('vite');
const { compressFolder } = await import('./compress.mjs');
const { buildForNode } = await import('./buildForNode.mjs');
await Promise.all([
  buildForNode('service/command.ts', 'service'),
  build({ logLevel: 'error' }).then(() => compressFolder('build/client')),
  compressFolder('build/art'),
]);
