import { mkdirSync, writeFileSync } from 'node:fs';
import { encode, rasterise } from './drawing/raster';
import type { Art } from './making/asset';

const artFiles = import.meta.glob<{ default: Art }>('./rooms/**/*.art.ts');

/** Draws moments of every figure of a room, to look at, and answers where they are. */
export async function drawStrips(room: string) {
  mkdirSync('build/strips', { recursive: true });
  const written: string[] = [];
  for (const [path, load] of Object.entries(artFiles)) {
    if (!path.startsWith(`./rooms/${room}/`) && path !== `./rooms/${room}.art.ts`) continue;
    for (const [key, { strips }] of Object.entries((await load()).default)) {
      if (!strips) continue;
      const file = `build/strips/${room}_${key}.png`;
      writeFileSync(file, await encode(rasterise(strips()), { format: 'png' }));
      written.push(file);
    }
  }
  return written;
}
