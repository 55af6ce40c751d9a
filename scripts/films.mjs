// Makes the intro films anew, into the folder of the repository that holds them. It needs ffmpeg.
import './install.mjs';

const { buildForNode } = await import('./buildForNode.mjs');
const { makeFilms } = await import(await buildForNode('art/films/main.ts', 'films'));
await makeFilms();
