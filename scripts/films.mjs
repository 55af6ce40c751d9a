// Makes the films anew, into the folder of the repository that holds them: all, or those named after `npm run films --`.
// It needs ffmpeg.
import './install.mjs';

const { buildForNode } = await import('./buildForNode.mjs');
const { makeFilms } = await import(await buildForNode('art/films/main.ts', 'films'));
await makeFilms(process.argv.slice(2));
