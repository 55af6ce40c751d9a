/**
 * Decoded pictures and skeletons are kept page-wide by address, so a view that opens again, or beside another,
 * fetches nothing twice. Names never meet here: two views may use one name for two pictures.
 */
import { getResolutionOfUrl, ImageSource, Spritesheet, type SpritesheetData, Texture } from 'pixi.js';
import { readFile } from './files';
import { type Build, putTogether } from './sheetOfParts';

type Kept<T = unknown> = { content: Promise<T>; free?(content: T): void; usedBy: Set<string> };

/** How many closed views keep their art. */
const REMEMBERED_VIEWS = 2;

const kept = new Map<string, Kept>();
const openViews: string[] = [];
let closedViews: string[] = [];

function keep<T>(view: string, url: string, load: () => Promise<T>, free?: (content: T) => void): Promise<T> {
  let entry = kept.get(url) as Kept<T> | undefined;
  if (!entry) {
    entry = { content: load(), free, usedBy: new Set() };
    kept.set(url, entry as Kept);
    entry.content.catch(() => kept.delete(url)); // the next view may have more luck
  }
  entry.usedBy.add(view);
  return entry.content;
}

/** What two different views have used is shared art and stays; the rest goes with the last view that used it. */
function clearOut() {
  const remembered = new Set([...openViews, ...closedViews]);
  for (const [url, entry] of kept) {
    if (entry.usedBy.size > 1 || [...entry.usedBy].some((view) => remembered.has(view))) continue;
    kept.delete(url);
    entry.content.then(entry.free, () => {});
  }
}

const textureOf = (resource: ImageBitmap, url: string) =>
  new Texture({
    source: new ImageSource({ resource, resolution: getResolutionOfUrl(url), label: url }),
    label: url,
  });

export const readTexture = async (url: string) =>
  textureOf(await readFile(url, async (file) => createImageBitmap(await file.blob())), url);

function freeTexture(texture: Texture) {
  const bitmap = texture.source.resource as ImageBitmap;
  texture.destroy(true);
  bitmap.close();
}

/** The frames of a sheet, and its own picture if it had to be put together. */
type Sheet = { frames: Record<string, Texture>; picture?: Texture };

async function readSheet(url: string, image: Promise<Texture>): Promise<Sheet> {
  const [texture, data] = await Promise.all([
    image,
    readFile(url, (file) => file.json() as Promise<SpritesheetData & { build?: Build }>),
  ]);
  const framesOf = (picture: Texture) => new Spritesheet(picture, data).parse();
  if (!data.build) return { frames: await framesOf(texture) };
  const picture = textureOf(await putTogether(texture.source.resource, data.build), url);
  return { frames: await framesOf(picture), picture };
}

/** Stands out here, as `freeTexture` does: what the cache keeps must not hold on to the view that loaded it. */
function freeSheet({ frames, picture }: Sheet) {
  for (const texture of Object.values(frames)) texture.destroy();
  if (picture) freeTexture(picture);
}

/** One view's way to the art; closing it lets go of what no other view needs. */
export function openArt(view: string) {
  openViews.push(view);
  const image = (url: string) => keep(view, url, () => readTexture(url), freeTexture);
  return {
    image,
    /** Textures by frame name. */
    async sheet(url: string, imageURL: string): Promise<Record<string, Texture>> {
      const picture = image(imageURL); // whoever uses a known sheet uses its picture too
      return (await keep(view, url, () => readSheet(url, picture), freeSheet)).frames;
    },
    json: (url: string): Promise<object> => keep(view, url, () => readFile(url, (file) => file.json())),
    text: (url: string): Promise<string> => keep(view, url, () => readFile(url, (file) => file.text())),
    close() {
      openViews.splice(openViews.indexOf(view), 1);
      closedViews = [view, ...closedViews.filter((other) => other !== view)].slice(0, REMEMBERED_VIEWS);
      clearOut();
    },
  };
}
export type Art = ReturnType<typeof openArt>;
