import type { Art } from './artCache';
import {
  type AssetDescriptor,
  type AssetType,
  type DescriptorOf,
  TYPE_BITMAP_FONT,
  TYPE_FONT,
  TYPE_INLINE_SVG,
  TYPE_SFX,
  TYPE_SPINE_JSON,
  TYPE_SPRITE,
  TYPE_SPRITESHEET_JSON,
  TYPE_TXT,
  TYPE_VOCAL,
} from './assetDescriptors';
import { readFile } from './files';
import { loadBitmapFont, loadFont } from './fontFaces';
import { readVectorPicture } from './vectorPictures';

type Tables = Components['assets']['state'];
/** What an asset adds to the tables of the `assets` singleton. */
export type Loaded = {
  [Table in 'vocal' | 'sfx' | 'texture' | 'spine' | 'atlas' | 'svgString' | 'txt']?: Tables[Table];
};

/** The audio player takes data addresses. */
async function readMP3(url: string, signal: AbortSignal) {
  const bytes = await readFile(url, (file) => file.arrayBuffer(), signal);
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(new Blob([bytes], { type: 'audio/mpeg' }));
  });
}

async function loadSkeleton(item: DescriptorOf<typeof TYPE_SPINE_JSON>, art: Art) {
  const { name, url, metadata } = item;
  const pageOf = async (page: { name: string; url: string }) =>
    [page.name, await art.image(page.url)] as const;
  const [json, text, pages] = await Promise.all([
    art.json(url),
    art.text(metadata.atlasURL),
    Promise.all(metadata.spritesheets.map(pageOf)),
  ]);
  const texture = Object.fromEntries(pages);
  return { spine: { [name]: json }, atlas: { [name]: { text, pages: texture } }, texture };
}

type Load<T extends AssetType> = (item: DescriptorOf<T>, art: Art, signal: AbortSignal) => Promise<Loaded>;

const loads: { [T in AssetType]: Load<T> } = {
  [TYPE_SPRITE]: async ({ name, url }, art) => ({ texture: { [name]: await art.image(url) } }),
  [TYPE_SPRITESHEET_JSON]: async ({ url, metadata }, art) => ({
    texture: await art.sheet(url, metadata.pngURL),
  }),
  [TYPE_SPINE_JSON]: loadSkeleton,
  [TYPE_INLINE_SVG]: async ({ name, metadata }) => {
    const encoded = encodeURIComponent(metadata.svgString);
    await readVectorPicture(encoded);
    return { svgString: { [name]: encoded } };
  },
  [TYPE_VOCAL]: async ({ name, url }, _, signal) => ({ vocal: { [name]: await readMP3(url, signal) } }),
  [TYPE_SFX]: async ({ name, url }, _, signal) => ({ sfx: { [name]: await readMP3(url, signal) } }),
  [TYPE_TXT]: async ({ name, url }, _, signal) => ({
    txt: { [name]: await readFile(url, (file) => file.text(), signal) },
  }),
  [TYPE_FONT]: async ({ name, url }, _, signal) => {
    await loadFont(name, url, signal);
    return {};
  },
  [TYPE_BITMAP_FONT]: async ({ name, url }, _, signal) => {
    await loadBitmapFont(name, url, signal);
    return {};
  },
};

export const loadAsset = (item: AssetDescriptor, art: Art, signal: AbortSignal) =>
  (loads[item.metadata.type] as Load<AssetType>)(item, art, signal);
