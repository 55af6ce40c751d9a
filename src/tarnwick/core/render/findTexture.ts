import { Texture } from 'pixi.js';
import { logError } from '../logger';

type Textures = Record<string, Texture | undefined>;

/**
 * Finds a texture by its asset key. One that is on its way is drawn empty; so is a missing one, which never stops a view
 * but is told in the log.
 */
export function findTexture(textures: Textures, key: string, entityID: string, what = 'Texture'): Texture {
  const texture = textures[key];
  if (texture) return texture;
  if (Object.hasOwn(textures, key)) return Texture.EMPTY;
  logError(`${what} not found: '${key}'`, hintFor(textures, key), 'Needed for entity id:', entityID);
  const loaded = Object.keys(textures).sort();
  logError(`Currently loaded textures are:${loaded.map((name) => `\n${name}`).join('')}`);
  return Texture.EMPTY;
}

function hintFor(textures: Textures, key: string) {
  const withEnding = [`${key}.png`, `${key}.jpg`].find((name) => textures[name]);
  const hasEnding = key.includes('.png') || key.includes('.jpg');
  if (!withEnding || hasEnding) return '\nCheck the spelling of your asset.\n';
  return `\n'${withEnding}' has been loaded. Did you mean this instead?\n`;
}
