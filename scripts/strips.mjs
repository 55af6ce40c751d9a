// Draws moments of a room's figures into build/strips, to look at: "npm run strips zozirezi".
import './install.mjs';

const { buildForNode } = await import('./buildForNode.mjs');
const { drawStrips } = await import(await buildForNode('art/strips.ts', 'strips'));
const [room = ''] = process.argv.slice(2);
const files = await drawStrips(room);
console.log(files.length ? files.join('\n') : `No figures in the room "${room}"`);
