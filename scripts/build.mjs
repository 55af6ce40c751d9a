// Draws missing art and builds the client and the service.
await import('./art.mjs');
const { build } = await import('vite');
const { compressFolder, keepPacked } = await import('./compress.mjs');
const { buildForNode } = await import('./buildForNode.mjs');
const layPackedBack = keepPacked('build/client');
await Promise.all([
  buildForNode('service/command.ts', 'service'),
  build({ logLevel: 'error' })
    .then(layPackedBack)
    .then(() => compressFolder('build/client')),
  compressFolder('build/art'),
]);
