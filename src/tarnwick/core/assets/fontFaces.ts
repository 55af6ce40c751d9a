import { BitmapFont, bitmapFontTextParser, Cache, CanvasTextMetrics } from 'pixi.js';
import { logWarning } from '../logger';
import { readTexture } from './artCache';
import { readFile } from './files';

// Fonts belong to the page, not to a view: once there, they stay.
const faces = new Map<string, { url: string; face: FontFace }>();

/** Makes a web font known under the family name `name`. */
export async function loadFont(name: string, url: string, signal?: AbortSignal) {
  const known = faces.get(name);
  if (known?.url === url) return;
  const bytes = await readFile(url, (file) => file.arrayBuffer(), signal);
  try {
    const face = await new FontFace(name, bytes).load();
    if (known) document.fonts.delete(known.face); // another student's school font
    document.fonts.add(face);
    faces.set(name, { url, face });
    CanvasTextMetrics.clearMetrics(); // sizes measured with the family that stood in
  } catch (error) {
    logWarning(`${url} is no font that this browser reads: the next family of the list is shown`, error);
  }
}

const bitmapFonts = new Map<string, string>();

/** Makes a text-form ".fnt" file known under the family name `name`; its pages lie beside it. */
export async function loadBitmapFont(name: string, url: string, signal?: AbortSignal) {
  if (bitmapFonts.get(name) === url) return;
  const data = await readFile(url, async (file) => bitmapFontTextParser.parse(await file.text()), signal);
  const address = new URL(url, document.baseURI);
  const pages = data.pages.map(({ file }) => readTexture(new URL(file, address).href));
  Cache.set(`${name}-bitmap`, new BitmapFont({ data, textures: await Promise.all(pages) }, url));
  bitmapFonts.set(name, url);
}
