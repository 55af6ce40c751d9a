// Draws what is missing or changed of the pictures, skeletons and sounds into build/art.
import './install.mjs';

const { buildForNode } = await import('./buildForNode.mjs');
const { makeArt } = await import(await buildForNode('art/main.ts', 'art'));
await makeArt();
